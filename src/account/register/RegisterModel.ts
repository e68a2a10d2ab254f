/*
 * Checks and sends the form for a password account. `submit` runs wholly inside the latch: first
 * the network, then the input, then the request, whose answer goes to `signIn`. The first fault
 * found is shown and nothing is sent.
 */
import { SmsCode } from '../../components/sms/SmsCode';
import { BaseUrl } from '../../core/api/hosts';
import { RegisterUrl } from '../../core/api/mainPaths';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { isConnected } from '../../platform/network/network';
import { bothReasons, signIn } from '../login/signIn';
import { passwordFault } from '../form/passwordFault';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** Makes an account from an invitation code, a phone number and a password. */
export class RegisterModel {
  readonly sms: SmsCode;
  readonly registering = new Latch();
  invitationCode = '';
  pwd = '';

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.sms = new SmsCode(needs, { say: needs.HUD.showOnTop });
  }

  /**
   * Joins both waits, so the page also counts as busy while an SMS code is being sent.
   */
  get isRequesting(): boolean {
    return this.sms.sending.busy || this.registering.busy;
  }

  setInvitationCode(text: string): void {
    this.invitationCode = text;
  }

  setPwd(text: string): void {
    this.pwd = text;
  }

  /**
   * The network check sits inside the latch too, so the page is busy from the press on and not
   * just from the request.
   */
  async submit(): Promise<void> {
    await this.registering.run(async () => {
      const fault = (await isConnected()) ? this.findFault() : '请检查网络连接!';
      if (fault) this.needs.HUD.showOnTop(fault);
      else await this.request();
    });
  }

  /**
   * Looks at the invitation code before the password, so an empty code hides a password fault.
   * Phone number and SMS code are sent as typed.
   */
  private findFault(): string | undefined {
    return this.invitationCode ? passwordFault(this.pwd) : '请输入邀请码!';
  }

  private async request(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const answer = api.post(BaseUrl + RegisterUrl, {
      codeNumber: this.invitationCode,
      mobile: this.sms.phoneNumber,
      code: this.sms.code,
      password: this.pwd,
    });
    const login = await signIn(this.needs, answer, { kind: 'newcomer', say: HUD.showOnTop, reason: bothReasons });
    // Closes this page and the one beneath it; after a failed sign-in both stay.
    if (login) navigator.popN(2);
  }
}
