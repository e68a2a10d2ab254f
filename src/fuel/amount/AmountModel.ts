/*
 * Leads from a typed amount to a quote, an offer of payment and an order for the chosen fuel.
 * Typing changes the text alone; askPrice fetches a quote that remembers the text it was asked
 * for, and `current` hands it out just while the two agree. confirm checks amount and login, makes
 * sure of a current quote and offers its price to MallPayment, which is given a callback to create
 * the order.
 */
import { MallPayment } from '../../checkout/shared/MallPayment';
import { fuelPayWay } from '../../checkout/shared/payMallOrder';
import { OrderKeeper, type KeeperNeeds } from '../../components/pay/OrderKeeper';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { OilCreateOrder, OilPrice } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { Latest } from '../../core/screen/ScreenLife';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asText } from '../../core/util/read';
import { onKeyboardClosed } from '../../platform/keyboard/keyboard';
import type { FuelSelection } from '../station/fuelSelection';
import { fuelCashier, fuelLine } from './fuelCashier';
import { readQuote, type FuelQuote } from './fuelQuote';

type Needs = KeeperNeeds & Pick<ScreenContext, 'api' | 'navigator' | 'requireLogin'>;

const leastAmount = 10;

/** For how much money to fill up; the server says what it costs. */
export class AmountModel {
  /** As typed. */
  money = '';
  /**
   * May belong to an amount typed earlier; read it through `current`.
   */
  quote: FuelQuote | undefined = undefined;
  readonly confirming = new Latch();
  readonly payment: MallPayment;
  private readonly keeper: OrderKeeper;
  private readonly latest: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly selection: FuelSelection | undefined,
  ) {
    makeModel(this);
    this.latest = needs.life.latest();
    this.keeper = new OrderKeeper(needs, fuelCashier(needs));
    this.payment = new MallPayment(needs, {
      form: 'fuel',
      // `this.payment` is read when the callback runs, so the result page gets the way of payment
      // chosen by then.
      onLaunched: (orderNo) =>
        needs.navigator.push('oilPayResultPage', { orderNo, paySource: fuelPayWay(this.payment.currentPayWay) }),
    });
    // A price may be a member's own.
    onMemberChange(needs, () => {
      this.quote = undefined;
    });
  }

  start(): void {
    const { HUD, life, navigator } = this.needs;
    if (!this.selection) {
      HUD.show('请先选择油站');
      navigator.pop();
      return;
    }
    // The price is asked for when the keyboard closes and not at each key, and just while this
    // screen is in front.
    life.onEnd(onKeyboardClosed(() => void (life.inFront() && this.askPrice())));
  }

  /** The quote of what stands in the field now. */
  get current(): FuelQuote | undefined {
    // Compared as text: a quote for "100" is void once "1000" is typed, and counts again without a
    // new request when the field returns to "100".
    return this.quote?.money === this.money ? this.quote : undefined;
  }

  type(text: string): void {
    this.money = text.replace(/[^\d.]/g, '');
  }

  confirm(): Promise<void> {
    return this.confirming.run(async () => {
      const { HUD, life, requireLogin } = this.needs;
      // Negated on purpose: "1.2.3" becomes NaN, which fails every comparison, so `< leastAmount`
      // would let it pass. Exactly 10 is accepted.
      if (!(Number(this.money) >= leastAmount)) return HUD.show(`加油金额最少${leastAmount}元`);
      if (!requireLogin()) return;
      await this.askPrice();
      // Read after the wait. If the request failed there is no current quote and nothing is
      // offered. The callback keeps this very quote, so the sum offered and the sum ordered agree.
      const { current } = this;
      if (current && life.inFront()) this.payment.offer(current.payAmount, () => this.order(current));
    });
  }

  async askPrice(): Promise<void> {
    // Taken before the request, so that the answer is filed under the amount it was asked for even
    // if typing goes on meanwhile.
    const { money, selection } = this;
    if (!selection || this.current || !(Number(money) > 0)) return;
    const { api, HUD } = this.needs;
    const { id, oilId: type, oilNumberId: name, oilGunID: gun } = selection;
    const outcome = await this.latest(api.post(LunvikShopBaseUrl + OilPrice, { id, type, name, money, gun }, { as: 'member' }));
    // Without an outcome there is neither a message nor a change to the quote.
    if (!outcome) return;
    if (isOk(outcome)) this.quote = readQuote(money, outcome.reply.data);
    else HUD.show(messageOf(outcome));
  }

  /**
   * Combines the quote with the names and ids of the selection. The server expects other field
   * names here than for the price: oilId goes out as `number`, there as `type`.
   */
  private async order({ payAmount, litre, price, gun, discount }: FuelQuote) {
    if (!this.selection) return undefined;
    const { id, itemId, oilId, oilGunID, info, itemInfo } = this.selection;
    const gasName = asText(info.name);
    const name = asText(itemInfo.name);
    const body = {
      otherGasId: id,
      gasId: itemId,
      gasName,
      number: oilId,
      name,
      gunNo: oilGunID,
      amountGun: payAmount,
      price,
      priceGun: gun,
      priceUnit: discount,
      litre,
    };
    const order = await this.keeper.order({
      goods: [fuelLine({ gasName, name, litre })],
      amount: payAmount,
      details: String(oilGunID),
      create: () => this.needs.api.post(LunvikShopBaseUrl + OilCreateOrder, body, { as: 'member' }),
    });
    if (!order) {
      // The price may have changed meanwhile.
      this.quote = undefined;
      // askPrice returns at once while a current quote exists, so the quote has to be cleared
      // before this call.
      void this.askPrice();
    }
    return order;
  }
}
