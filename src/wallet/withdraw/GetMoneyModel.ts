import { SmsCode } from '../../components/sms/SmsCode';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { missionGet, QuiloGetClick, QuiloGetMoney, Rate, userBankCardPage } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { amountOf } from '../../core/util/money';
import { asRecord, asText, asTexts, type Id, type Json } from '../../core/util/read';
import { readBankCard, readListedCard, type BankCard } from '../bankCards/bankCard';
import { readSummary } from '../commission/shopBonus';
import { type Decimal, minus, nothing, percentOf, plain, readDecimal, write } from './decimal';

type Needs = LoadNeeds & Pick<ScreenContext, 'alerts' | 'events' | 'navigator'>;

const leastAmount = 100;
const usualRules = ['1.同一时间只有一条申请中的提现', '2.每月可提现一次(周期要求可调整)。'];

/** Where money goes by default, and the phone that must agree. Code 100 says that there is no card yet. */
function readTarget({ data }: Json) {
  const { mobile, text, card } = asRecord(data);
  return { mobile: asText(mobile), rules: asTexts(text), card: card ? readBankCard(asRecord(card)) : undefined };
}

function readRate({ data }: Json) {
  const { rate_user, rate_all } = asRecord(data);
  return { user: asText(rate_user, '0'), all: asText(rate_all, '0') };
}

/** Draws commission to a bank card, once: all that there is, whatever amount is named. */
export class GetMoneyModel {
  isDone = false;
  readonly account: Loader<ReturnType<typeof readSummary>>;
  readonly target: Loader<ReturnType<typeof readTarget>>;
  readonly rate: Loader<ReturnType<typeof readRate>>;
  readonly sms: SmsCode;
  readonly submitting = new Latch();
  private typed: string | undefined = undefined;
  private chosen: BankCard | undefined = undefined;
  /** A withdrawal was sent, and nobody knows whether it arrived. */
  private isUnsure = false;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.account = new Loader(needs, {
      ask: (api) => api.get(LunvikShopBaseUrl + missionGet),
      read: readSummary,
      member: true,
      renews: true,
    });
    this.target = new Loader(needs, {
      ask: (api) => api.get(LunvikShopBaseUrl + userBankCardPage),
      read: readTarget,
      accept: ({ kind, reply }) => kind === 'reply' && [100, 200].includes(Number(reply.code)),
      member: true,
      renews: true,
    });
    this.rate = new Loader(needs, { ask: (api) => api.get(LunvikShopBaseUrl + Rate), read: readRate, member: 'quiet' });
    this.sms = new SmsCode(needs, {
      say: needs.HUD.show,
      refuse: () => undefined,
      extra: () => ({ mobile: this.target.value?.mobile ?? '' }),
      countsFromTap: true,
    });
    needs.life.on('bankData', (record) => {
      const card = readListedCard(record);
      if (card.bankName) this.chosen = card;
    });
  }

  start(): void {
    void this.account.load();
    void this.target.load();
    void this.rate.load();
  }

  get card(): BankCard | undefined {
    return this.chosen ?? this.target.value?.card;
  }

  get rules(): readonly string[] {
    return this.target.value?.rules ?? usualRules;
  }

  /** The registered phone, as much of it as may be shown. */
  get maskedMobile(): string {
    const mobile = this.target.value?.mobile ?? '';
    return `${mobile.slice(0, 3)}****${mobile.slice(7, 11)}`;
  }

  private get able(): string {
    return this.account.value?.able || '0';
  }

  /** All that can be drawn, until the member types. */
  get money(): string {
    return this.typed ?? this.able;
  }

  setMoney(text: string): void {
    this.typed = text;
  }

  get tax(): string {
    if (!this.rate.value) return '--';
    return this.money ? write(this.deducted) : '0';
  }

  /** What the tax leaves of the amount. */
  get left(): string {
    return this.rate.value ? plain(minus(this.amount, this.deducted)) : '--';
  }

  private get amount(): Decimal {
    return readDecimal(this.money) ?? nothing;
  }

  private get deducted(): Decimal {
    return percentOf(this.amount, readDecimal(this.rate.value?.user ?? '') ?? nothing);
  }

  chooseCard(): void {
    this.needs.navigator.push('selectBank');
  }

  leave(): void {
    this.needs.navigator.pop();
  }

  async submit(): Promise<void> {
    const { HUD } = this.needs;
    if (this.submitting.busy) HUD.show('正在提交中');
    else if (!this.card?.id) HUD.show('请选择银行卡');
    else if (!readDecimal(this.money) || Number(this.money) < leastAmount) HUD.show('请输入大于100的金额');
    else if (Number(this.money) > amountOf(this.able)) HUD.show(`最多可提现${this.able}元`);
    else if (!this.sms.code) HUD.show('请输入验证码');
    else await this.submitting.run(() => (this.rate.value ? this.send(this.card!.id) : this.findTax()));
  }

  /** Nobody draws money before they have seen what the tax takes of it: they tap again. */
  private async findTax(): Promise<void> {
    await this.rate.load();
    this.needs.HUD.show(this.rate.value ? '请核对税费后再次提交' : this.rate.refusal, 1.5);
  }

  private async send(cardId: Id): Promise<void> {
    const { api, HUD } = this.needs;
    if (!(await this.agreesToAll())) return;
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

  /** The request names no amount. */
  private async agreesToAll(): Promise<boolean> {
    if (Number(this.money) === amountOf(this.able)) return true;
    const answer = await this.needs.alerts.ask({
      title: '每次提现全部可用佣金',
      message: `将提现${this.able}元，而不是${this.money}元。`,
      buttons: [{ text: '取消', style: 'cancel' }, { text: '全部提现' }],
    });
    if (answer !== 1) return false;
    this.typed = undefined;
    return true;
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
}
