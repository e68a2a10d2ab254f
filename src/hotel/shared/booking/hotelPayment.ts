import { NativePayment, type NativePaymentNeeds, type PayEnd } from '../../../components/pay/NativePayment';
import type { NativePayWay } from '../../../components/pay/payNatively';
import { LunvikShopBaseUrl } from '../../../core/api/hosts';
import { HoteOrderPayUrl } from '../../../core/api/shopPaths';
import { PAY_KEY } from '../../../core/env/editions';
import type { Navigator } from '../../../core/navigation/navigator';
import { pathSegment } from '../../../core/request/reply';
import { asRecord } from '../../../core/util/read';
import { askHotelOrder, hotelOrderState } from './hotelCashier';

/** Each hotel product has its own address to pay at. */
type PayAddress = (orderSn: string, way: NativePayWay) => string;

export const ordinaryPayAddress: PayAddress = (orderSn, way) =>
  `${LunvikShopBaseUrl}${HoteOrderPayUrl}${pathSegment(orderSn)}/${PAY_KEY}/${way}`;

/** After the payment the order's state is shown, whatever it is. */
export const toPayStatus =
  ({ push }: Pick<Navigator, 'push'>) =>
  ({ orderSn, outcome }: PayEnd): void =>
    push('payStatusCallback', { openType: 0, orderSn, payStatus: outcome === 'paid' ? 1 : 0, isHotel: true });

/** A link names the order alone. Its own page tells what it is for, and takes the payment as well. */
export const toOrder = ({ replace }: Pick<Navigator, 'replace'>, orderSn: string): void =>
  replace('hotelOrderDetail', { orderSn });

/** Pays the order of any hotel product. */
export function hotelPayment(
  needs: NativePaymentNeeds,
  onEnd: (end: PayEnd) => unknown,
  addressOf: PayAddress = ordinaryPayAddress,
): NativePayment {
  return new NativePayment(needs, {
    prepare: (orderSn, way) => needs.api.get(addressOf(orderSn, way), {}, { as: 'member' }),
    ask: (orderSn) => askHotelOrder(needs.api, orderSn),
    isPaid: ({ data }) => hotelOrderState(asRecord(data)) === 'paid',
    onRefused: needs.HUD.showOnTop,
    onEnd,
  });
}
