import { BaseUrlWithoutApp } from '../../core/api/hosts';
import { OilRefund } from '../../core/api/mainRootPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { askFuelOrders, type FuelOrder, fuelStatus, readFuelOrders } from '../orders/fuelOrder';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>;

/** Asks for the money of a fuel order back. */
export class RefundModel {
  text = '';
  isAsking = false;
  readonly sending = new Latch();
  /** A request was sent, and nobody knows whether it arrived. */
  private isUnsure = false;

  constructor(
    private readonly needs: Needs,
    readonly order: FuelOrder | undefined,
    private readonly refresh?: () => unknown,
  ) {
    makeModel(this);
  }

  start(): void {
    if (this.order) return;
    this.needs.HUD.show('订单不存在');
    this.needs.navigator.pop();
  }

  type(text: string): void {
    this.text = text;
  }

  ask(isShown: boolean): void {
    this.isAsking = isShown;
  }

  send(): Promise<void> {
    this.isAsking = false;
    return this.sending.run(async () => {
      const { api, HUD, life, navigator } = this.needs;
      const body = { orderNo: this.order?.orderNo, refundText: this.text };
      const outcome = await api.post(BaseUrlWithoutApp + OilRefund, body, { as: 'member' });
      this.isUnsure ||= outcome.kind === 'none';
      if (!isOk(outcome) && !(this.isUnsure && (await this.isCancelled()))) return HUD.show(messageOf(outcome));
      HUD.done('退款成功');
      this.refresh?.();
      if (life.inFront()) navigator.pop();
    });
  }

  /** A refund that was accepted ends the order. */
  private async isCancelled(): Promise<boolean> {
    const outcome = await askFuelOrders(this.needs.api, fuelStatus.cancelled, 1);
    return isOk(outcome) && readFuelOrders(outcome.reply).some(({ orderNo }) => orderNo === this.order?.orderNo);
  }
}
