import type { NativePayWay } from '../../components/pay/payNatively';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { GetImageUrl, LoginBuyCard } from '../../core/api/shopPaths';
import { isOk, pathSegment } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText, asWebAddress } from '../../core/util/read';
import { CardPayment, settlingTime, type PaymentNeeds } from '../payment/CardPayment';

type Needs = PaymentNeeds & Pick<ScreenContext, 'navigator' | 'requireLogin'>;

const lastPurchase = 'cardPurchase';

/** Sells one card: creates its order and pays it at once. */
export class BuyCardModel {
  isFirstRequesting = true;
  image: string | undefined = undefined;
  cardName = '';
  price = '';
  orderSn = '';
  overseas = false;
  isBuySuccessed = false;
  readonly payment: CardPayment;

  constructor(
    private readonly needs: Needs,
    private readonly card: { cardType: number; cardId: number },
  ) {
    makeModel(this);
    this.payment = new CardPayment(needs);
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
    await this.payment.run(async () => {
      const paid = await this.buy();
      if (paid !== undefined) this.onPaySuccess(paid);
    });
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

  /**
   * Another try pays the order of the last one, never a second, even after the app was closed on the
   * way. Only an order that can't be paid any more makes room for a new one.
   */
  private async buy(): Promise<boolean | undefined> {
    const { api, appStore, records } = this.needs;
    const { cardType, cardId } = this.card;
    const purchase = [appStore.id, cardType, cardId].join('/');
    const note = (orderSn: string) => {
      this.orderSn = orderSn;
      records.save(lastPurchase, { purchase, orderSn }, settlingTime).catch(() => undefined);
    };

    const last = asRecord(await records.load(lastPurchase));
    this.orderSn = last.purchase === purchase ? asText(last.orderSn) : '';
    if (this.orderSn) return this.payment.repay(this.orderSn, () => note(''));
    return this.payment.pay(
      async (payType) => {
        const body = { payType, cardType, type: cardId };
        const outcome = await api.post(LunvikShopBaseUrl + LoginBuyCard, body, { as: 'member' });
        if (isOk(outcome)) note(asText(outcome.reply.orderNo));
        return outcome;
      },
      () => this.orderSn,
    );
  }

  private onPaySuccess(paid: boolean): void {
    this.isBuySuccessed = paid;
    this.needs.navigator.push('payStatusCallback', {
      openType: 3,
      cardType: this.card.cardType,
      payStatus: paid ? 1 : 0,
      orderSn: this.orderSn,
    });
  }
}
