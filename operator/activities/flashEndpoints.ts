/*
 * Shows a flash or half-price sale, previews its cost and places the order. Preview and order both
 * build their item through purchase, so they start from the same activity, sku and number. The
 * sale rules, the quote and the placing of orders come from the shared order modules.
 */
import { CreateFlashSaleShopOrderURL, FalshSaleShopBalance, FlashSaleGoodsInfoURL } from '../../src/core/api/shopPaths';
import { seconds } from '../kernel/clock';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok } from '../kernel/replies';
import type { State } from '../kernel/state';
import { activityPrice } from '../mall/activities';
import { freightOf } from '../mall/availability';
import { goodsRecord } from '../mall/goodsRecord';
import type { Operator } from '../operator';
import { defaultAddress } from '../orders/addresses';
import { quote } from '../orders/checkout';
import { flashPreview } from './preview';
import { needActivity, placeSaleOrder, saleItem, skuOf } from './saleOrder';

/** Pages of sales compare the words, and know no blank before them. */
export const saleFreight = (price: number) => ({ goodFreight: freightOf(price) ? `${freightOf(price)}元` : '免运费' });

function purchase(call: Call, state: State) {
  const activity = needActivity(state, call.number('activityId'));
  // One piece is the default when goodsNum is not sent.
  return { activity, item: saleItem(state, activity, call.number('skuId'), call.number('goodsNum', 1)) };
}

/** Flash sales and half-price sales. */
export function flashEndpoints(op: Operator): void {
  // Sends the end of the sale together with the operator's own time, both in seconds, so a
  // countdown can be taken from their difference without the device's clock.
  op.onSystem('POST', at.shop + FlashSaleGoodsInfoURL, (call, state) => {
    const activity = needActivity(state, call.number('activityId'));
    const { goods, end } = activity;
    const sku = skuOf(goods, call.number('skuId'));
    const price = activityPrice(activity, sku);
    return ok({
      productInfo: { ...goodsRecord(goods, call, state), ...saleFreight(price), skuSale: sku.texts.join('，') },
      FlashGoodsInfo: {
        goodVipPrice: price,
        goodPrice: sku.listPrice,
        endTime: seconds(end),
        nowTime: seconds(state.clock.now()),
      },
      areaInfo: defaultAddress(state, call.number('uid')),
    });
  });

  op.onMember('POST', at.shop + FalshSaleShopBalance, (call, state) => {
    const { item } = purchase(call, state);
    // Only quotes the item for the chosen address; the order is placed by the next endpoint.
    return ok({ data: flashPreview(state, quote(state, call.member.id, [item], call.text('areaId'))) });
  });

  op.onMember('POST', at.shop + CreateFlashSaleShopOrderURL, (call, state) => {
    const { activity, item } = purchase(call, state);
    // Sales of kind flash are stored as order type 3 and others as 4; bargains use 5.
    const type = activity.kind === 'flash' ? 3 : 4;
    // The order number stands at the top of the reply, not under data as it does for bargains.
    return ok({ ordersn: placeSaleOrder(state, call.member.id, activity, item, call.text('areaId'), type).number });
  });
}
