import { MallPayWay } from '../../components/pay/launchGateway';
import type { OrderToPay } from '../../components/pay/OrderToPay';
import { Latch } from '../../core/screen/Latch';
import { onMemberChange } from '../../core/screen/onMemberChange';
import { makeModel } from '../../core/util/makeModel';
import { isWeChatInstalled } from '../../platform/wechat/wechat';
import { isClosed } from './orderLookup';
import { payMallOrder, type PayForm, type PayNeeds } from './payMallOrder';

type Settings = {
  form: PayForm;
  /** The member was sent to the payment, or has paid before. */
  onLaunched: (orderSn: string) => void;
  /** The mall has closed the order meanwhile. */
  onClosed?: (orderSn: string) => void;
};

/** The order to pay: its number, or the way to get one. Without a number nothing is paid. */
type OrderSource = string | (() => Promise<OrderToPay | undefined>);

/** Asks how to pay, in a sheet, and then leads to the payment. `PayWaySelector` draws it. */
export class MallPayment {
  isOpen = false;
  price: string | number = 0;
  currentPayWay: MallPayWay = MallPayWay.alipay;
  hasWeChat = false;
  /** From "去付款" until the member is on their way, or it failed. */
  readonly paying = new Latch();
  private order: OrderSource = '';

  constructor(
    private readonly needs: PayNeeds,
    private readonly settings: Settings,
  ) {
    makeModel(this);
    onMemberChange(needs, this.close);
  }

  offer(price: string | number, order: OrderSource): void {
    this.price = price;
    this.order = order;
    this.currentPayWay = MallPayWay.alipay;
    this.isOpen = true;
    void isWeChatInstalled().then((answer) => {
      this.hasWeChat = answer;
    });
  }

  close(): void {
    this.isOpen = false;
  }

  changePayWay(way: MallPayWay): void {
    this.currentPayWay = way;
  }

  async pay(): Promise<void> {
    if (!this.isOpen) return;
    this.close();
    const { order, currentPayWay, needs, settings } = this;
    await this.paying.run(async () => {
      const found = typeof order === 'string' ? { orderSn: order } : await order();
      if (!found || !needs.life.inFront()) return;
      const { orderSn } = found;
      const start = await payMallOrder(needs, settings.form, orderSn, currentPayWay);
      if (start === 'launched') settings.onLaunched(orderSn);
      else if (start === 'refused' && settings.onClosed && (await isClosed(needs.api, orderSn))) settings.onClosed(orderSn);
    });
  }
}
