import { messageOf } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { MallPayment } from './MallPayment';
import { askOrder, readOrder } from './orderLookup';

/**
 * "去支付" beside an order of a list or on its page. What the screen shows may be old, so the order is
 * read first: one that was paid meanwhile leads to its result, never to a second payment.
 */
export class UnpaidOrderPayment {
  readonly payment: MallPayment;

  constructor(
    private readonly needs: Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'purchases'>,
    onClosed?: (orderSn: string) => void,
  ) {
    this.payment = new MallPayment(needs, { form: 'repay', onLaunched: this.showResult, onClosed });
  }

  start = ({ orderSn, money }: { orderSn: string; money: string | number }): Promise<void> =>
    this.payment.paying.run(async () => {
      const { api, HUD, life } = this.needs;
      const outcome = await askOrder(api, orderSn);
      const order = readOrder(outcome);
      if (!order) HUD.show(messageOf(outcome));
      else if (order.isPaid) this.showResult(orderSn);
      else if (life.inFront()) this.payment.offer(order.money || money, orderSn);
    });

  private showResult = (orderSn: string): void => {
    this.needs.navigator.push('payStatusCallback', { orderSn });
  };
}
