import { channelOf, NativePayment, type NativePaymentNeeds, type PayEnd } from '../../components/pay/NativePayment';
import { BaseUrl } from '../../core/api/hosts';
import { PayOrder } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { askCardOrder, readCardOrder } from '../orders/cardOrder';

export type CardPaymentNeeds = NativePaymentNeeds & Pick<ScreenContext, 'appStore' | 'events'>;

/** Who has paid is a card holder now, even if the screen was closed on the way. */
export function cardPayment(
  needs: CardPaymentNeeds,
  onEnd: (end: PayEnd) => unknown,
  onRefused?: (message: string) => void,
): NativePayment {
  const { api, appStore, events } = needs;
  return new NativePayment(needs, {
    prepare: (orderNo, way) => api.post(BaseUrl + PayOrder, { orderNo, payType: channelOf(way) }, { as: 'member' }),
    ask: (orderNo) => askCardOrder(api, orderNo),
    isPaid: (order) => readCardOrder(order).isPaid,
    onRefused,
    onEnd: (end) => {
      if (end.outcome === 'paid' && appStore.isLogin) {
        events.emit('setLogin', { isLogin: true, appStore });
        void appStore.refreshData();
      }
      return onEnd(end);
    },
  });
}
