import { channelOf, type NativePayment, type PayEnd } from '../../components/pay/NativePayment';
import { OrderKeeper } from '../../components/pay/OrderKeeper';
import type { NativePayWay } from '../../components/pay/payNatively';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { GetImageUrl, LoginBuyCard } from '../../core/api/shopPaths';
import { pathSegment, type Outcome } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asText, asWebAddress } from '../../core/util/read';
import { cardCashier } from '../payment/cardCashier';
import { cardPayment, type CardPaymentNeeds } from '../payment/cardPayment';

type Needs = CardPaymentNeeds & Pick<ScreenContext, 'navigator' | 'requireLogin'>;

/** Sells one card: creates its order and pays it at once. */
export class BuyCardModel {
  readonly offer: Loader<{ image?: string; cardName: string; price: string }>;
  orderSn = '';
  overseas = false;
  isBought = false;
  readonly payment: NativePayment;
  private readonly orders: OrderKeeper;

  constructor(
    private readonly needs: Needs,
    private readonly card: { cardType: number; cardId: number },
  ) {
    makeModel(this);
    this.payment = cardPayment(needs, this.onPayEnd);
    const { goods } = this;
    this.orders = new OrderKeeper(
      needs,
      cardCashier(needs, () => ({ goods, cardName: this.offer.value?.cardName ?? '' })),
    );
    this.offer = new Loader(needs, {
      ask: (api) => {
        const address = [card.cardType, card.cardId].map(pathSegment).join('/');
        return api.get(LunvikShopBaseUrl + GetImageUrl + address, {}, { as: 'system' });
      },
      read: ({ image, cardName, price }) => ({ image: asWebAddress(image), cardName: asText(cardName), price: asText(price) }),
    });
  }

  load(): void {
    void this.offer.load();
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
    const { goods, create } = this;
    const amount = this.offer.value?.price ?? '';
    await this.payment.pay(() => this.orders.order({ goods: [goods], amount, create }));
  }

  /** For who comes back from the result; on the way there it would only flash. */
  get showsSuccess(): boolean {
    return this.isBought && this.needs.life.inFront();
  }

  closeSuccess(): void {
    this.isBought = false;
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
    this.isBought = isPaid && !paidBefore;
    this.needs.navigator.push('payStatusCallback', {
      openType: 3,
      cardType: this.card.cardType,
      payStatus: isPaid ? 1 : 0,
      orderSn,
    });
  }
}
