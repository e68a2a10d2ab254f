import { StyleSheet } from 'react-native';

import { TaggedGoodsCell } from '../../components/goods/TaggedGoodsCell';
import { fitPx, width } from '../../components/kit/sizes';
import { PagedList, type PagedListProps } from '../../components/lists/PagedList';
import type { GoodsListItem } from './goodsListItem';

type Props = Omit<PagedListProps<GoodsListItem>, 'renderRow' | 'columns' | 'gap'>;

/** Goods in two columns, page by page. */
export function GoodsGrid({ contentContainerStyle, ...list }: Props) {
  const inset = fitPx(24);
  const cell = (width - inset * 3) / 2;
  return (
    <PagedList
      {...list}
      columns={2}
      gap={inset}
      columnWrapperStyle={{ paddingHorizontal: inset }}
      renderRow={(goods) => <TaggedGoodsCell width={cell} data={goods} />}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 12 } });
