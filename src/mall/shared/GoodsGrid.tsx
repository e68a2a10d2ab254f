import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { GoodsTags } from '../../components/goods/GoodsTags';
import { GoodsTile, tileGap } from '../../components/goods/GoodsTile';
import { room } from '../../components/kit/theme';
import { PagedList, type PagedListProps } from '../../components/lists/PagedList';
import { useNavigator } from '../../core/screen/contexts';
import { goodsTarget, type GoodsListItem } from './goodsListItem';

type Props = Omit<PagedListProps<GoodsListItem>, 'renderRow' | 'columns' | 'gap'>;

/** Goods in two columns, page by page. */
export const GoodsGrid = observer(function GoodsGrid({ contentContainerStyle, ...list }: Props) {
  const navigator = useNavigator();
  return (
    <PagedList
      {...list}
      columns={2}
      gap={tileGap}
      columnWrapperStyle={styles.line}
      renderRow={(goods) => (
        <GoodsTile
          picture={goods.picture}
          name={goods.name}
          amount={goods.price}
          amountName="会员价"
          was={goods.was}
          wasName={goods.wasName}
          tags={<GoodsTags deduc={goods.deduc} shareMoney={goods.shareMoney} labels={goods.labels} />}
          onPress={() => navigator.push('NewGoodsDetail', goodsTarget(goods))}
        />
      )}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
});

const styles = StyleSheet.create({ line: { paddingHorizontal: room.m }, content: { paddingBottom: room.m } });
