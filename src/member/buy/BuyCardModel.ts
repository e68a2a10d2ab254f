import { channelOf, type NativePayment, type PayEnd } from '../../components/pay/NativePayment';
import { OrderKeeper } from '../../components/pay/OrderKeeper';
import type { NativePayWay } from '../../components/pay/payNatively';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { GetImageUrl, LoginBuyCard } from '../../core/api/shopPaths';
import { isOk, pathSegment, type Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asText, asWebAddress } from '../../core/util/read';
import { cardCashier } from '../payment/cardCashier';
import { cardPayment, type CardPaymentNeeds } from '../payment/cardPayment';

type Needs = CardPaymentNeeds & Pick<ScreenContext, 'navigator' | 'requireLogin'>;

/** Sells one card: creates its order and pays it at once. */
export class BuyCardModel {
  isFirstRequesting = true;
  image: string | undefined = undefined;
  cardName = '';
  price = '';
  orderSn = '';
  overseas = false;
  isBuySuccessed = false;
  readonly payment: NativePayment;
  private readonly orders: OrderKeeper;

  constructor(
    private readonly needs: Needs,
    private readonly card: { cardType: number; cardId: number },
  ) {
    makeModel(this);
    this.payment = cardPayment(needs, this.onPayEnd);
    const goods = this.goods;
    this.orders = new OrderKeeper(needs, cardCashier(needs.api, () => ({ goods, cardName: this.cardName })));
  }

  async start(): Promise<void> {
    const { cardType, cardId } = this.card;
    const address = `${LunvikShopBaseUrl}${GetImageUrl}${pathSegment(cardType)}/${pathSegment(cardId)}`;
    const outcome = await this.needs.api.get(address, {}, { as: 'system' });
    this.isFirstRequesting = false;
    if (!isOk(outcome)) return;
    this.image = asWebAddress(outcome.reply.image);
    this.cardName = asText(outcome.reply.cardName);
    this.price = asText(outcome.reply.price);
  }

  choose(way: NativePayWay): void {
    this.overseas = false;
    this.payment.changePayWay(way);
  }

  chooseOverseas(): void {
    this.overseas = true;
    if (this.isMember()) this.needs.navigator.push('buyCardPayPal');
  }

  async onPayTap(): Promise<void> {
    if (this.overseas) return this.chooseOverseas();
    if (!this.isMember()) return;
    await this.payment.pay(() => this.orders.order({ goods: [this.goods], amount: this.price, create: this.create }));
  }

  closeSuccess(): void {
    this.isBuySuccessed = false;
  }

  leave(): void {
    this.needs.navigator.pop();
  }

  private isMember(): boolean {
    return this.needs.requireLogin({ toast: false, scene: 'right' });
  }

  private get goods(): string {
    return `${this.card.cardType}/${this.card.cardId}`;
  }

  private create(): Promise<Outcome> {
    const { cardType, cardId } = this.card;
    const body = { payType: channelOf(this.payment.currentPayWay), cardType, type: cardId };
    return this.needs.api.post(LunvikShopBaseUrl + LoginBuyCard, body, { as: 'member' });
  }

  /** A card that was paid before is not bought once more; its result says so. */
  private onPayEnd({ orderSn, outcome, paidBefore }: PayEnd): void {
    const isPaid = outcome === 'paid';
    this.orderSn = orderSn;
    this.isBuySuccessed = isPaid && !paidBefore;
    this.needs.navigator.push('payStatusCallback', {
      openType: 3,
      cardType: this.card.cardType,
      payStatus: isPaid ? 1 : 0,
      orderSn,
    });
  }
}
