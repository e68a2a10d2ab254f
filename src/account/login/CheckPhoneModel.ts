/*
 * Signs a member in by phone number and text message code, then opens the card purchase. The
 * SmsCode holds both inputs and sends the code, while the latch guards the login itself.
 */
import { SmsCode, phoneFault } from '../../components/sms/SmsCode';
import { BaseUrl } from '../../core/api/hosts';
import { CodeLoginUrl } from '../../core/api/mainPaths';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { signIn } from './signIn';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** Logs in by phone on the way to buying a card. */
export class CheckPhoneModel {
  readonly sms: SmsCode;
  readonly login = new Latch();

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.sms = new SmsCode(needs, { say: needs.HUD.showOnTop });
    // The purchase page is pushed on top of this one, which stays beneath it and has to take
    // itself away once the purchase is reported.
    needs.life.on('setBuySuccess', () => needs.navigator.pop());
  }

  /**
   * True while a code is being sent as well as during the login, so the page shows loading for
   * both.
   */
  get isRequesting(): boolean {
    return this.sms.sending.busy || this.login.busy;
  }

  async submit(): Promise<void> {
    const { phoneNumber, code } = this.sms;
    // The number's fault comes first; a missing code is mentioned only once the number is in
    // order.
    const fault = phoneFault(phoneNumber) ?? (code ? undefined : '请输入验证码!');
    if (fault) this.needs.HUD.showOnTop(fault);
    else await this.login.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const { phoneNumber: mobile, code } = this.sms;
    const answer = api.post(BaseUrl + CodeLoginUrl, { mobile, code });
    const login = await signIn(this.needs, answer, { kind: 'member', say: HUD.showOnTop });
    if (login) navigator.push('buyCard', { type: 0 });
  }
}
