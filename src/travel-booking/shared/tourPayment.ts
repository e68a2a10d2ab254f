import { NativePayment, type NativePaymentNeeds, type PayEnd } from '../../components/pay/NativePayment';
import { NativePayWay } from '../../components/pay/payNatively';
import { NewBaseUrl } from '../../core/api/hosts';
import { paySendUrl } from '../../core/api/tourPaths';
import { LINE_WX_PAY_KEY, LINE_ZFB_PAY_KEY } from '../../core/env/editions';
import { pathSegment } from '../../core/request/reply';
import { asNumber, asRecord } from '../../core/util/read';
import { askTourOrder, stateOf } from './tourOrders';

/** Tours are paid through channels of their own. */
export const tourPayKey = (way: NativePayWay): string => (way === NativePayWay.weChat ? LINE_WX_PAY_KEY : LINE_ZFB_PAY_KEY);

export function tourPayment(
  needs: NativePaymentNeeds,
  onEnd: (end: PayEnd) => unknown,
  onRefused?: () => unknown,
): NativePayment {
  const { api, HUD } = needs;
  return new NativePayment(needs, {
    prepare: (orderSn, way) =>
      api.get(`${NewBaseUrl + paySendUrl + pathSegment(orderSn)}/${tourPayKey(way)}`, {}, { as: 'member' }),
    ask: (orderSn) => askTourOrder(api, orderSn),
    isPaid: ({ data }) => stateOf(asRecord(data)) === 'paid',
    isSettled: ({ success }) => asNumber(success) === 1,
    onRefused: (message) => {
      HUD.showOnTop(message);
      onRefused?.();
    },
    onEnd,
  });
}
