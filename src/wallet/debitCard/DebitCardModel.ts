import { phoneFault, SmsCode } from '../../components/sms/SmsCode';
import { BaseUrl } from '../../core/api/hosts';
import { BindBankCard } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';

const empty = { name: '', cardNo: '', bankName: '', bankSub: '' };

/** Ties a debit card to the member, for withdrawals by the main server. */
export class DebitCardModel {
  fields = empty;
  readonly sms: SmsCode;
  readonly binding = new Latch();
  /** Was sent, and nobody knows whether it arrived. */
  private unsureCard = '';

  constructor(private readonly needs: Pick<ScreenContext, 'alerts' | 'api' | 'HUD' | 'life' | 'navigator' | 'requireLogin'>) {
    makeModel(this);
    this.sms = new SmsCode(needs, { say: needs.HUD.showOnTop });
  }

  /** Who came by a link may be a visitor. */
  start(): void {
    this.needs.requireLogin({ toast: false });
  }

  get isFetching(): boolean {
    return this.sms.sending.busy || this.binding.busy;
  }

  set(field: keyof typeof empty, text: string): void {
    this.fields = { ...this.fields, [field]: text };
  }

  async bind(): Promise<void> {
    const fault = this.fault();
    if (fault) this.needs.HUD.showOnTop(fault);
    else await this.binding.run(this.request);
  }

  private fault(): string | undefined {
    const { name, cardNo, bankName, bankSub } = this.fields;
    const { phoneNumber, code } = this.sms;
    if (!name) return '请输入姓名!';
    if (!cardNo) return '请输入储蓄卡卡号!';
    if (phoneFault(phoneNumber)) return '请输入合法手机号!';
    if (!code) return '请输入验证码!';
    if (!bankName) return '请输入开户行!';
    return bankSub ? undefined : '请输入支行名称!';
  }

  private async request(): Promise<void> {
    const { alerts, api, HUD, navigator } = this.needs;
    const { cardNo } = this.fields;
    const { phoneNumber: mobile, code } = this.sms;
    const outcome = await api.post(BaseUrl + BindBankCard, { ...this.fields, mobile, code }, { as: 'member' });
    const isAnswered = outcome.kind === 'reply';
    if (outcome.kind === 'none') this.unsureCard = cardNo;
    else if (isOk(outcome)) navigator.pop();
    // No server lists these cards: the member has to judge by the refusal.
    else if (isAnswered && this.unsureCard === cardNo)
      await alerts.tell(messageOf(outcome), '上次提交未收到答复，这张银行卡可能已经绑定成功。');
    else HUD.showOnTop(messageOf(outcome));
  }
}
