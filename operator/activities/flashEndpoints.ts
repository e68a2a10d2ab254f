import { FlashSaleGoodsInfoURL } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import { activityPrice, findActivity } from '../mall/activities';
import { freightOf } from '../mall/availability';
import { goodsRecord } from '../mall/goodsRecord';
import type { Operator } from '../operator';
import { defaultAddress } from '../orders/addresses';

const seconds = (time: number) => Math.floor(time / 1000);

/** Pages of sales compare the words, and know no blank before them. */
export const saleFreight = (price: number) => ({ goodFreight: freightOf(price) ? `${freightOf(price)}元` : '免运费' });

/** Flash sales and half-price sales. */
export function flashEndpoints(op: Operator): void {
  op.on('POST', at.shop + FlashSaleGoodsInfoURL, (call, state) => {
    const activity = findActivity(state, call.number('activityId'));
    if (!activity) throw new Refusal('活动已结束');
    const { goods, end } = activity;
    const sku = goods.skus.find(({ id }) => id === call.number('skuId')) ?? goods.skus[0]!;
    const price = activityPrice(activity, sku);
    const productInfo = { ...goodsRecord(goods, call, state), ...saleFreight(price), skuSale: sku.texts.join('，') };
    return ok({
      productInfo,
      FlashGoodsInfo: {
        goodVipPrice: price,
        goodPrice: sku.listPrice,
        endTime: seconds(end.getTime()),
        nowTime: seconds(state.clock.now()),
      },
      areaInfo: defaultAddress(state, call.number('uid')),
    });
  });
}
