/*
 * Logs a member in with phone number and password. The fields write into the model, submit checks
 * that both are filled, and request then runs inside the login latch, whose busy flag the page
 * shows. The other two ways out lead to the code login and to password recovery.
 */
import { BaseUrl } from '../../core/api/hosts';
import { LoginUrl } from '../../core/api/mainPaths';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { isConnected } from '../../platform/network/network';
import { CodeLoginMode } from './CodeLoginModel';
import { signIn } from './signIn';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'navigator' | 'session'>;

export class AccountLoginModel {
  phoneNumber = '';
  pwd = '';
  readonly login = new Latch();

  constructor(private readonly needs: Needs) {
    makeModel(this);
  }

  setPhoneNumber(text: string): void {
    this.phoneNumber = text;
  }

  setPwd(text: string): void {
    this.pwd = text;
  }

  byCode(): void {
    this.needs.navigator.push('codeLogin', { type: CodeLoginMode.code });
  }

  recover(): void {
    this.needs.navigator.push('forgotPassword', { type: 0 });
  }

  /**
   * An empty number is reported before an empty password, and neither starts a request. Only
   * emptiness is tested here.
   */
  async submit(): Promise<void> {
    const { HUD } = this.needs;
    if (!this.phoneNumber) HUD.showOnTop('请输入手机号!');
    else if (!this.pwd) HUD.showOnTop('请输入密码!');
    else await this.login.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    if (!(await isConnected())) {
      HUD.showOnTop('请检查网络连接!');
      return;
    }
    const answer = api.post(BaseUrl + LoginUrl, { mobile: this.phoneNumber, password: this.pwd });
    // The answer is handed over without being awaited. If signIn yields nothing, the page stays
    // open for another try; otherwise this page and the one beneath it go.
    if (await signIn(this.needs, answer, { kind: 'member', say: HUD.showOnTop })) navigator.popN(2);
  }
}
