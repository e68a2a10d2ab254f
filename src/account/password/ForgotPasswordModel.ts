import { SmsCode, phoneFault } from '../../components/sms/SmsCode';
import { BaseUrl } from '../../core/api/hosts';
import { ChangePwd, FindPassword } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { passwordFault } from '../form/passwordFault';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>;

/** A new password: for a visitor who forgot the old one, or for the member who is logged in. */
export class ForgotPasswordModel {
  readonly sms: SmsCode;
  readonly saving = new Latch();
  pwd = '';
  private readonly isChange: boolean;

  constructor(
    private readonly needs: Needs,
    { type }: { type: number },
  ) {
    makeModel(this);
    this.isChange = type === 1;
    this.sms = new SmsCode(needs, { say: needs.HUD.show });
  }

  get title(): string {
    return this.isChange ? '修改登录密码' : '找回密码';
  }

  get isRequesting(): boolean {
    return this.sms.sending.busy || this.saving.busy;
  }

  setPwd(text: string): void {
    this.pwd = text;
  }

  async submit(): Promise<void> {
    const { phoneNumber, code } = this.sms;
    const fault = phoneFault(phoneNumber) ?? passwordFault(this.pwd) ?? (code ? undefined : '请输入验证码');
    if (fault) this.needs.HUD.show(fault);
    else await this.saving.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const body = { mobile: this.sms.phoneNumber, code: this.sms.code, password: this.pwd };
    const outcome = this.isChange
      ? await api.post(BaseUrl + ChangePwd, body, { as: 'member' })
      : await api.post(BaseUrl + FindPassword, body);
    HUD.show(messageOf(outcome));
    if (isOk(outcome)) navigator.pop();
  }
}
