import type { GoodsListItem } from '../shared/goodsListItem';
import type { FlashGoods, FlashSale } from './FlashSale';

export type HomeRow =
  | { kind: 'sale'; key: string; goods: FlashGoods }
  /** Keeps the place of a sale's goods, so that what follows does not jump. */
  | { kind: 'wait'; key: string }
  | { kind: 'failed'; key: string }
  | { kind: 'title'; key: string }
  | { kind: 'liked'; key: string; goods: GoodsListItem[] };

/** What follows the header: the selected sale, and goods in pairs. */
export function homeRows(sale: Pick<FlashSale, 'goods' | 'isChanging' | 'state'>, liked: readonly GoodsListItem[]): HomeRow[] {
  const rows: HomeRow[] = sale.goods.map((goods, index) => {
    const key = `sale-${index}`;
    return sale.isChanging ? { kind: 'wait', key } : { kind: 'sale', key, goods };
  });
  if (sale.state === 'failed') rows.push({ kind: 'failed', key: 'failed' });
  if (rows.length > 0) rows.push({ kind: 'title', key: 'title' });
  for (let index = 0; index < liked.length; index += 2) {
    rows.push({ kind: 'liked', key: `liked-${index}`, goods: liked.slice(index, index + 2) });
  }
  return rows;
}
