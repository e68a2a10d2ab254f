import { ShopBaseUrl } from '../../core/api/hosts';
import { shopOrderConfirm } from '../../core/api/mixedPaths';
import type { ToastPosition } from '../../core/overlay/HUD';
import { isOk, messageOf } from '../../core/request/reply';
import { KeyedLatch } from '../../core/screen/KeyedLatch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecords, asText } from '../../core/util/read';
import { askAllOrders, completedTab } from './askMallOrders';

type Needs = Pick<ScreenContext, 'api' | 'events' | 'HUD'>;

type Settings = {
  toastAt?: ToastPosition;
  /** The screens ask different hosts. */
  host?: string;
  /** The server's words are shown for a success as well. */
  tellsSuccess?: boolean;
};

/** Tells the mall that an order has arrived, once however often it is tapped. All screens hear of it. */
export class ReceiptConfirmation {
  readonly confirming = new KeyedLatch<string>();

  constructor(
    private readonly needs: Needs,
    private readonly settings: Settings = {},
  ) {}

  confirm(orderNo: string): Promise<void> {
    const { api, events, HUD } = this.needs;
    const { host = ShopBaseUrl, tellsSuccess = false, toastAt } = this.settings;
    return this.confirming.run(orderNo, async () => {
      const outcome = await api.post(host + shopOrderConfirm, { orderNo }, { as: 'member' });
      // Some of the mall's servers say yes in `code`, others in `status`.
      const accepted = isOk(outcome) || isOk(outcome, 'status');
      const received = accepted || (outcome.kind !== 'expired' && (await this.isCompleted(orderNo)));
      if (received) events.emit('ConfirmGoods', { orderNo });
      if (!received || tellsSuccess) HUD.show(messageOf(outcome), undefined, toastAt);
    });
  }

  /** After a lost answer, or when it was confirmed elsewhere, the orders themselves tell. */
  private async isCompleted(orderNo: string): Promise<boolean> {
    const outcome = await askAllOrders(this.needs.api, completedTab, 1);
    return isOk(outcome) && asRecords(outcome.reply.list).some((row) => asText(row.orderNo) === orderNo);
  }
}
