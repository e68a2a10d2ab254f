import { fuelPayWay, payMallOrder } from '../../checkout/shared/payMallOrder';
import { MallPayWay } from '../../components/pay/launchGateway';
import type { PayResult } from '../../components/pay/PayResultView';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { OilPayResult } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { retryCutOff } from '../../core/screen/retryCutOff';
import type { Latest } from '../../core/screen/ScreenLife';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText } from '../../core/util/read';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'navigator' | 'purchases' | 'requireLogin'>;
type Params = { orderNo: string; paySource: number; due?: { amount: string } };

/** How the payment of a fuel order went. The member pays elsewhere, so it is asked again when they come back. */
export class ResultModel {
  result: PayResult = 'unknown';
  isAsking = true;
  /** No answer came. */
  isCutOff = false;
  /** Until a payment of it has begun here. */
  due: Params['due'] = undefined;
  readonly paying = new Latch();
  /** Until the member looks at the app again, the payment may still be going on elsewhere. */
  private isAway = false;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.due = params.due;
    this.isAway = needs.purchases.isBeingPaid(params.orderNo);
    this.latest = needs.life.latest();
  }

  start(): void {
    const { life } = this.needs;
    life.onLook(this.askAgain);
    retryCutOff(life, this);
    onMemberChange(this.needs, () => {
      this.result = 'unknown';
      void this.load();
    });
    void this.load();
  }

  async load(): Promise<void> {
    const { api, HUD, purchases } = this.needs;
    const { orderNo: orderSn } = this.params;
    this.isAsking = true;
    this.isCutOff = false;
    const outcome = await this.latest(api.post(LunvikShopBaseUrl + OilPayResult, { orderSn }, { as: 'member' }));
    if (!outcome) return;
    this.isAsking = false;
    this.isCutOff = outcome.kind === 'none';
    // A paid order stays paid, whatever a late answer says.
    if (this.result === 'paid') return;
    const status = isOk(outcome) ? asText(asRecord(outcome.reply.data).orderStatus) : '';
    const isPaid = status !== '' && Number(status) !== 0;
    this.result = isPaid ? 'paid' : status === '' || this.isAway ? 'unknown' : 'unpaid';
    if (!isOk(outcome)) HUD.show(messageOf(outcome));
    else if (this.result === 'paid') void purchases.paid(orderSn);
  }

  askByHand(): void {
    if (this.needs.requireLogin()) this.askAgain();
  }

  /** Once more the same order, in the same way, unless it has been paid meanwhile. */
  payAgain(): Promise<void> {
    return this.paying.run(async () => {
      await this.load();
      if (this.result !== 'unpaid' || !this.needs.life.inFront()) return;
      const { orderNo, paySource } = this.params;
      const way = paySource === fuelPayWay(MallPayWay.alipay) ? MallPayWay.alipay : MallPayWay.weChat;
      if ((await payMallOrder(this.needs, 'fuel', orderNo, way)) !== 'launched') return;
      this.due = undefined;
      this.isAway = this.needs.purchases.isBeingPaid(orderNo);
      await this.load();
    });
  }

  backToStations(): void {
    const { navigator } = this.needs;
    navigator.popToRouteId('gasStationPage').catch(navigator.backToShell);
  }

  openOrders(): void {
    this.needs.navigator.push('oilOrderListPage', { type: 1 });
  }

  private askAgain(): void {
    this.isAway = false;
    if (this.result !== 'paid' && !this.paying.busy) void this.load();
  }
}
