/*
 * Binds a phone number to a WeChat login by SMS code and finishes the sign-in. `sms` holds what
 * the member types, `submit` checks it and runs `request` under the `binding` latch, and `signIn`
 * works on the answer. The flow ends at the shell, or at the steward screen for a new number.
 */
import { SmsCode, phoneFault } from '../../components/sms/SmsCode';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloBindMobile } from '../../core/api/shopPaths';
import { WX_LOGIN_KEY } from '../../core/env/editions';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, type Json } from '../../core/util/read';
import type { MapId } from '../login/mapId';
import { signIn } from '../login/signIn';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** Ties a phone number to a WeChat login. A number new to the mall then chooses a steward. */
export class BindPhoneNumberModel {
  readonly sms: SmsCode;
  readonly binding = new Latch();

  constructor(
    private readonly needs: Needs,
    private readonly mapId: MapId,
  ) {
    makeModel(this);
    this.sms = new SmsCode(needs, {
      say: needs.HUD.show,
      extra: ({ contryCode }) => ({ areaCode: contryCode, applicationId: WX_LOGIN_KEY }),
    });
  }

  /**
   * Covers both requests, sending the code and binding, so the page shows one busy state for
   * either.
   */
  get isRequesting(): boolean {
    return this.sms.sending.busy || this.binding.busy;
  }

  async submit(): Promise<void> {
    const { phoneNumber, code } = this.sms;
    // The number's fault is told before a missing code. The code is checked here for being empty
    // and nothing more.
    const fault = phoneFault(phoneNumber) ?? (code ? undefined : '请输入验证码');
    if (fault) this.needs.HUD.show(fault);
    else await this.binding.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const { phoneNumber: mobile, code: verifyCode, areaCode } = this.sms;
    const { mapId } = this;
    const answer = api.post(LunvikShopBaseUrl + QuiloBindMobile, {
      mobile,
      verifyCode,
      mapId,
      applicationId: WX_LOGIN_KEY,
      areaCode,
    });
    // Status 1 marks a new number: the steward screen opens with the same number, area code and
    // `mapId`, and the result is true. With any other status nothing is pushed.
    const detour = ({ data }: Json) => {
      const isNew = asNumber(asRecord(data).status) === 1;
      if (isNew) navigator.push('BindSteward', { mobile, areaCode, mapId });
      return isNew;
    };
    // Without a completed sign-in the method stops here, so neither the success words nor the
    // return to the shell follow.
    if (!(await signIn(this.needs, answer, { kind: 'memberData', say: HUD.show, detour }))) return;
    HUD.show('登录成功');
    navigator.backToShell();
  }
}
