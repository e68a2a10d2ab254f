import type { PayWay } from '../../components/forms/PayWayRows';
import { pictures } from '../../components/kit/pictures';
import { NativePayment, type NativePaymentNeeds, type PayEnd } from '../../components/pay/NativePayment';
import { NativePayWay } from '../../components/pay/payNatively';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { HoteOrderPayUrl } from '../../core/api/shopPaths';
import { __ISSHOWZFB__ } from '../../core/env/device';
import { PAY_KEY } from '../../core/env/editions';
import { pathSegment } from '../../core/request/reply';
import { askHotelOrder, isHotelOrderPaid } from './hotelCashier';

export const hotelPayWays: PayWay<NativePayWay>[] = [
  { key: NativePayWay.weChat, name: '微信支付', icon: pictures.weChatPay },
  ...(__ISSHOWZFB__ ? [{ key: NativePayWay.alipay, name: '支付宝', icon: pictures.aliPay }] : []),
];

/** Each hotel product has its own address to pay at. */
export type PayAddress = (orderSn: string, way: NativePayWay) => string;

export const ordinaryPayAddress: PayAddress = (orderSn, way) =>
  `${LunvikShopBaseUrl}${HoteOrderPayUrl}${pathSegment(orderSn)}/${PAY_KEY}/${way}`;

/** Pays the order of any hotel product. */
export function hotelPayment(
  needs: NativePaymentNeeds,
  onEnd: (end: PayEnd) => unknown,
  addressOf: PayAddress = ordinaryPayAddress,
): NativePayment {
  return new NativePayment(needs, {
    prepare: (orderSn, way) => needs.api.get(addressOf(orderSn, way), {}, { as: 'member' }),
    ask: (orderSn) => askHotelOrder(needs.api, orderSn),
    isPaid: isHotelOrderPaid,
    onRefused: needs.HUD.showOnTop,
    onEnd,
  });
}
