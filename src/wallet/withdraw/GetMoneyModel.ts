import { SmsCode } from '../../components/sms/SmsCode';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloGetClick, QuiloGetMoney, Rate, userBankCardPage } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText, asTexts, type Id } from '../../core/util/read';
import { readBankCard, type BankCard } from '../bankCards/bankCard';
import { minus, percentOf, plain, readDecimal, write } from './decimal';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator'>;

/** Draws commission to a bank card, once. */
export class GetMoneyModel {
  cardData: BankCard | undefined = undefined;
  money = '';
  taxdeduction = '0';
  actual = '0';
  textArr = ['1.同一时间只有一条申请中的提现', '2.每月可提现一次(周期要求可调整)。'];
  rateUser = '0';
  rateAll = '0';
  isDone = false;
  readonly sms: SmsCode;
  readonly submitting = new Latch();
  /** A withdrawal was sent, and nobody knows whether it arrived. */
  private isUnsure = false;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    const { HUD, life } = needs;
    this.sms = new SmsCode(needs, { say: HUD.show, refuse: () => undefined, countsFromTap: true });
    life.on('bankData', (record) => {
      const card = readBankCard(record);
      if (card.bankName) this.cardData = card;
    });
  }

  start(): void {
    void this.getCard();
    void this.getRate();
  }

  /** The registered phone, as much of it as may be shown. */
  get maskedMobile(): string {
    const { phoneNumber } = this.sms;
    return `${phoneNumber.slice(0, 3)}****${phoneNumber.slice(7, 11)}`;
  }

  onChangeMoneyText(text: string): void {
    this.money = text;
    const amount = readDecimal(text) ?? readDecimal('0')!;
    const tax = percentOf(amount, readDecimal(this.rateUser) ?? readDecimal('0')!);
    this.taxdeduction = write(tax);
    this.actual = plain(minus(amount, tax));
  }

  chooseCard(): void {
    this.needs.navigator.push('selectBank');
  }

  leave(): void {
    this.needs.navigator.pop();
  }

  async goSubmit(): Promise<void> {
    const { HUD } = this.needs;
    if (this.submitting.busy) HUD.show('正在提交中');
    else if (!this.cardData?.id) HUD.show('请选择银行卡');
    else if (!readDecimal(this.money) || Number(this.money) < 100) HUD.show('请输入大于100的金额');
    else if (!this.sms.code) HUD.show('请输入验证码');
    else await this.submitting.run(() => this.submit(this.cardData!.id));
  }

  private async submit(cardId: Id): Promise<void> {
    const { api, HUD } = this.needs;
    if (this.isUnsure && !(await this.mayDraw())) return;
    const body = { vcode: this.sms.code, cardId };
    const outcome = await api.post(LunvikShopBaseUrl + QuiloGetMoney, body, { as: 'member' });
    if (outcome.kind === 'none') {
      this.isUnsure = true;
      if (await this.mayDraw()) HUD.show('提现申请未送达，请重新提交', 1.5);
      return;
    }
    HUD.show(messageOf(outcome));
    if (isOk(outcome)) this.finish();
  }

  /** The shop host lets nobody begin while a withdrawal is on its way: so it tells whether a lost one arrived. */
  private async mayDraw(): Promise<boolean> {
    const { api, HUD, life, navigator } = this.needs;
    const outcome = await api.get(LunvikShopBaseUrl + QuiloGetClick, {}, { as: 'member' });
    if (outcome.kind !== 'reply') return false;
    this.isUnsure = false;
    if (isOk(outcome)) return true;
    this.tellOthers();
    HUD.show(messageOf(outcome), 1.5);
    if (life.inFront()) navigator.pop();
    return false;
  }

  private finish(): void {
    this.isDone = true;
    this.tellOthers();
  }

  /** Other pages show the same balance. */
  private tellOthers(): void {
    const { appStore, events } = this.needs;
    events.emit('setLogin', { isLogin: appStore.isLogin, appStore });
  }

  private async getCard(): Promise<void> {
    const outcome = await this.needs.api.get(LunvikShopBaseUrl + userBankCardPage, {}, { as: 'member' });
    const hasNoCard = outcome.kind === 'reply' && Number(outcome.reply.code) === 100;
    if (!isOk(outcome) && !hasNoCard) return;
    const { mobile, text, card } = asRecord(outcome.reply?.data);
    this.sms.setPhoneNumber(asText(mobile));
    this.textArr = asTexts(text);
    // A card that the member has chosen meanwhile stays.
    if (card && !this.cardData) this.cardData = readBankCard(asRecord(card));
  }

  private async getRate(): Promise<void> {
    const outcome = await this.needs.api.get(LunvikShopBaseUrl + Rate, {}, { as: 'member' });
    if (!isOk(outcome)) return;
    const { rate_user, rate_all } = asRecord(outcome.reply.data);
    this.rateUser = asText(rate_user, '0');
    this.rateAll = asText(rate_all, '0');
  }
}
