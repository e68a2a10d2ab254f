import type { Navigator } from '../../core/navigation/navigator';
import type { SkuDetail } from '../shared/skuRecord';

/** The goods of the same category, on the page of the channel that sells them. */
export function openSimilarGoods(navigator: Navigator, { channelId, categoryArr, topCategoryName }: SkuDetail): void {
  const { first, second } = categoryArr;
  const category = { goodTypeId: first, goodTypeName: topCategoryName };
  if (channelId === 0) navigator.push('SikuPage', { redirectType: 24, ...category });
  if (channelId === 1) navigator.push('SikuPage', { redirectType: 0, ...category, goodsSubId: second });
  if (channelId === 2) navigator.push('SikuPage', { redirectType: 6, ...category, goodsSubId: second });
  if (channelId === 3) {
    navigator.push('JingDongPage', { goodsTypeId: first, goodsTypeName: topCategoryName, goodsSubId: second });
  }
}
