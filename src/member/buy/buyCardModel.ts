/*
 * Loads what the card screen shows and carries the purchase from tap to result page. A tap passes
 * the login check, then either opens the overseas page or runs the payment. That payment makes a
 * new order or pays the one already held for this member. A settled result sets the success flag
 * and opens the status page.
 */
import { makeAutoObservable } from 'mobx';

import type { NativePayWay } from '../../components/pay/payNatively';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { GetImageUrl, LoginBuyCard } from '../../core/api/shopPaths';
import { isOk, pathSegment } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asText, asWebAddress } from '../../core/util/read';
import { CardPayment } from '../payment/CardPayment';

type Needs = Pick<
  ScreenContext,
  'alerts' | 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'requireLogin'
>;

/** Sells one card: creates its order and pays it at once. */
export class BuyCardModel {
  isFirstRequesting = true;
  image: string | undefined = undefined;
  cardName = '';
  price = '';
  overseas = false;
  isBuySuccessed = false;
  readonly payment: CardPayment;
  /** The order made here, and for whom. Another try pays this one, never a second. */
  private order = { number: '', memberId: '' as string | number };

  constructor(
    private readonly needs: Needs,
    private readonly card: { cardType: number; cardId: number },
  ) {
    this.payment = new CardPayment(needs);
    // needs, card, order and payment stay out of this model's observables. autoBind lets a view
    // pass a method such as leave as a bare callback.
    makeAutoObservable<this, 'needs' | 'card' | 'order'>(
      this,
      { needs: false, card: false, order: false, payment: false },
      { autoBind: true },
    );
  }

  get orderSn(): string {
    // An order counts only for the member who made it. If member 5 ordered and member 8 is now
    // signed in, this gives an empty text and the next tap makes a new order.
    return this.order.memberId === this.needs.appStore.id ? this.order.number : '';
  }

  async start(): Promise<void> {
    const { cardType, cardId } = this.card;
    const address = `${LunvikShopBaseUrl}${GetImageUrl}${pathSegment(cardType)}/${pathSegment(cardId)}`;
    const outcome = await this.needs.api.get(address, {}, { as: 'system' });
    // Cleared before the outcome is checked, so a failed request ends the first loading state too
    // and leaves name and price empty.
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
    this.needs.navigator.push('buyCardPayPal');
  }

  async onPayTap(): Promise<void> {
    if (!this.needs.requireLogin({ toast: false, scene: 'right' })) return;
    // Overseas payment has its own page, so no order is made here on that path.
    if (this.overseas) return this.chooseOverseas();
    await this.payment.run(async () => {
      const paid = this.orderSn ? await this.payment.repay(this.orderSn) : await this.buy();
      // undefined means there is no result to report, so nothing opens. false is a result and
      // still goes to the status page.
      if (paid !== undefined) this.onPaySuccess(paid);
    });
  }

  closeSuccess(): void {
    this.isBuySuccessed = false;
  }

  leave(): void {
    this.needs.navigator.pop();
  }

  private buy(): Promise<boolean | undefined> {
    const { api, appStore } = this.needs;
    const { cardType, cardId } = this.card;
    // Read before the request, so the order stays with the member who started it even if the login
    // changes while the reply is on its way.
    const memberId = appStore.id;
    return this.payment.pay(
      (payType) =>
        api.post(LunvikShopBaseUrl + LoginBuyCard, { payType, cardType, type: cardId }, { as: 'member' }),
      (reply) => {
        // Kept before the number is handed back, so a payment that then fails leaves an order for
        // the next tap to repay.
        this.order = { number: asText(reply.orderNo), memberId };
        return this.order.number;
      },
    );
  }

  /**
   * Runs for a failed payment as well: paid false pushes payStatus 0 and leaves the success flag
   * off.
   */
  private onPaySuccess(paid: boolean): void {
    this.isBuySuccessed = paid;
    this.needs.navigator.push('payStatusCallback', {
      openType: 3,
      cardType: this.card.cardType,
      payStatus: paid ? 1 : 0,
      orderSn: this.order.number,
    });
  }
}
