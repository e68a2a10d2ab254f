/*
 * Loads one unpaid order for its page and takes the payment for it. `start` begins the load and
 * settles the way to pay that is selected at first; `pay` asks the mall again before it launches
 * anything. The check for an order that is over sits in `ask`, inside the loader, so the reload
 * after a refused payment passes through it too and can close the page.
 */
import { MallPayWay } from '../../components/pay/launchGateway';
import type { Api } from '../../core/request/api';
import { messageOf, type Outcome } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { isWeChatInstalled } from '../../platform/wechat/wechat';
import { askOrder, askOrderToPay, isOver, readOrder } from '../shared/orderLookup';
import { payMallOrder } from '../shared/payMallOrder';

type UnpaidOrder = {
  goods: { picture: string; name: string; spec: string; price: string; number: string }[];
  total: string;
  freight: string;
  /** Empty without a coupon. */
  coupon: string;
  toPay: string;
  receiverName: string;
  mobile: string;
  place: string;
};

/**
 * Amounts stay text, without a sign. A coupon of the number 0 becomes empty, which makes the page
 * leave out its line.
 */
function readUnpaidOrder({ data }: Json): UnpaidOrder {
  const order = asRecord(data);
  return {
    goods: asRecords(order.goodsInfo).map((line) => ({
      picture: asText(line.goodsImg),
      name: asText(line.goodsName),
      spec: asText(line.goodsSpec),
      price: asText(line.goodsPrice),
      number: asText(line.goodsNum),
    })),
    total: asText(order.totalMoney),
    freight: asText(order.totalFeight),
    coupon: order.couponPrice === 0 ? '' : asText(order.couponPrice),
    toPay: asText(order.actualPrice),
    receiverName: asText(order.linkName),
    mobile: asText(order.linkTel),
    place: asText(order.address),
  };
}

/** An order that was made earlier and still waits for its payment. Only the way to pay can be chosen. */
export class UnpaidOrderModel {
  currentPayWay: MallPayWay = MallPayWay.alipay;
  hasWeChat = false;
  readonly order: Loader<UnpaidOrder>;
  readonly paying = new Latch();
  /**
   * Keeps a late answer about WeChat in `start` from replacing a way that the member has tapped
   * meanwhile.
   */
  private hasChosen = false;

  constructor(
    private readonly needs: ScreenContext,
    private readonly orderNo: string,
  ) {
    makeModel(this);
    // `ask` is handed over as a bare function although it reads `this`, so it must be bound to the
    // model.
    this.order = new Loader(needs, { ask: this.ask, read: readUnpaidOrder, member: true, renews: true });
  }

  async start(): Promise<void> {
    // Not awaited, so that the question about WeChat runs beside the load instead of after it.
    void this.order.load();
    this.hasWeChat = await isWeChatInstalled();
    if (this.hasWeChat && !this.hasChosen) this.currentPayWay = MallPayWay.weChat;
  }

  changePayWay(way: MallPayWay): void {
    this.currentPayWay = way;
    this.hasChosen = true;
  }

  /** The order may have been paid since the page opened, here or elsewhere. */
  pay(): Promise<void> {
    const { api, HUD, life, navigator } = this.needs;
    // Taken at the tap: a way chosen while the mall is being asked does not change the payment
    // under way.
    const { order, orderNo, currentPayWay } = this;
    return this.paying.run(async () => {
      if (!order.value) return;
      const outcome = await askOrder(api, orderNo);
      const known = readOrder(outcome);
      // Without a readable answer the order counts as unknown, not as unpaid, so the message is
      // shown and nothing is launched.
      if (!known) HUD.show(messageOf(outcome));
      if (!known || !life.inFront()) return;
      // A paid order skips the payment and shares the result page with a launched one. After
      // 'refused' the reload lets `ask` find out whether the order is over; after 'failed' the
      // page stays as it is.
      const start = known.isPaid ? 'launched' : await payMallOrder(this.needs, 'pay', orderNo, currentPayWay);
      if (start === 'launched') navigator.push('payStatusCallback', { openType: 1, orderSn: orderNo });
      else if (start === 'refused') await order.load();
    });
  }

  /** One that needs no payment any more leads back to where it was opened, unless its result lies above already. */
  private async ask(api: Api): Promise<Outcome> {
    const { HUD, life, navigator } = this.needs;
    const outcome = await askOrderToPay(api, this.orderNo);
    if (!isOver(outcome)) return outcome;
    if (life.inFront()) HUD.show(messageOf(outcome));
    navigator.pop();
    // Gives the loader no order to read, since the page is being left.
    return { kind: 'none' };
  }
}
