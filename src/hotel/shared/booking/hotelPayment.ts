import { NativePayment, type NativePaymentNeeds, type PayEnd } from '../../../components/pay/NativePayment';
import type { NativePayWay } from '../../../components/pay/payNatively';
import { LunvikShopBaseUrl } from '../../../core/api/hosts';
import { HoteOrderPayUrl } from '../../../core/api/shopPaths';
import { PAY_KEY } from '../../../core/env/editions';
import type { Navigator } from '../../../core/navigation/navigator';
import { isOk, pathSegment } from '../../../core/request/reply';
import type { ScreenContext } from '../../../core/screen/screenContext';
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
export function toOrder({ life, navigator }: Pick<ScreenContext, 'life' | 'navigator'>, orderSn: string): void {
  const open = () => navigator.replace('hotelOrderDetail', { orderSn });
  open();
  // The login may still lie over this page.
  life.onReturn(open);
}

type Needs = NativePaymentNeeds & Pick<ScreenContext, 'navigator'>;

type Settings = {
  addressOf?: PayAddress;
  onEnd: (end: PayEnd) => unknown;
  /** The server takes no payment: the order may have been closed meanwhile. */
  onRefused?: (orderSn: string) => unknown;
};

/** Pays the order of any hotel product. A page that can do no more than that gives way to a closed order. */
export function hotelPayment(needs: Needs, { addressOf = ordinaryPayAddress, onEnd, onRefused }: Settings): NativePayment {
  const { api, HUD } = needs;
  const ask = (orderSn: string) => askHotelOrder(api, orderSn);
  const leaveIfClosed = async (orderSn: string) => {
    const order = await ask(orderSn);
    if (isOk(order) && hotelOrderState(asRecord(order.reply.data)) === 'closed') toOrder(needs, orderSn);
  };
  return new NativePayment(needs, {
    prepare: async (orderSn, way) => {
      const outcome = await api.get(addressOf(orderSn, way), {}, { as: 'member' });
      if (outcome.kind === 'reply' && !isOk(outcome)) void (onRefused ?? leaveIfClosed)(orderSn);
      return outcome;
    },
    ask,
    isPaid: ({ data }) => hotelOrderState(asRecord(data)) === 'paid',
    onRefused: HUD.showOnTop,
    onEnd,
  });
}
