import { StyleSheet } from 'react-native';

import { tileGap } from '../../components/goods/GoodsTile';
import { TaggedGoodsCell } from '../../components/goods/TaggedGoodsCell';
import { room } from '../../components/kit/theme';
import { PagedList, type PagedListProps } from '../../components/lists/PagedList';
import type { GoodsListItem } from './goodsListItem';

type Props = Omit<PagedListProps<GoodsListItem>, 'renderRow' | 'columns' | 'gap'>;

/** Goods in two columns, page by page. */
export function GoodsGrid({ contentContainerStyle, ...list }: Props) {
  return (
    <PagedList
      {...list}
      columns={2}
      gap={tileGap}
      columnWrapperStyle={styles.line}
      renderRow={(goods) => <TaggedGoodsCell data={goods} />}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({ line: { paddingHorizontal: room.m }, content: { paddingBottom: room.m } });
