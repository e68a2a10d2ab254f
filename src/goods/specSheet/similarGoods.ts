/*
 * Maps a sku's channel to a list page and pushes it with the sku's first category and its name.
 */
import type { Navigator } from '../../core/navigation/navigator';
import { ChannelId, ChannelPage } from '../../mall/shared/channelId';
import type { SkuDetail } from '../shared/skuRecord';

/** The goods of the same category, on the page of the channel that sells them. */
export function openSimilarGoods(navigator: Navigator, { channelId, categoryArr, topCategoryName }: SkuDetail): void {
  // The second category narrows the list, and is passed on for each channel below except
  // globalBuy.
  const { first, second } = categoryArr;
  const category = { goodTypeId: first, goodTypeName: topCategoryName };
  switch (channelId) {
    case ChannelId.globalBuy:
      return navigator.push('SikuPage', { redirectType: ChannelPage.globalBuy, ...category });
    case ChannelId.siku:
      return navigator.push('SikuPage', { redirectType: ChannelPage.siku, ...category, goodsSubId: second });
    case ChannelId.yanxuan:
      return navigator.push('SikuPage', { redirectType: ChannelPage.yanxuan, ...category, goodsSubId: second });
    // JingDongPage spells its parameters goodsTypeId and goodsTypeName, so the shared category
    // object, with goodTypeId, can't be spread here.
    case ChannelId.jd:
      return navigator.push('JingDongPage', { goodsTypeId: first, goodsTypeName: topCategoryName, goodsSubId: second });
  }
}
