import { SmsCode, phoneFault } from '../../components/sms/SmsCode';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloBindMobile } from '../../core/api/shopPaths';
import { WX_LOGIN_KEY } from '../../core/env/editions';
import { isOk } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord } from '../../core/util/read';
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

  get isRequesting(): boolean {
    return this.sms.sending.busy || this.binding.busy;
  }

  async submit(): Promise<void> {
    const { phoneNumber, code } = this.sms;
    const fault = phoneFault(phoneNumber) ?? (code ? undefined : '请输入验证码');
    if (fault) this.needs.HUD.show(fault);
    else await this.binding.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const { phoneNumber: mobile, code: verifyCode, areaCode } = this.sms;
    const { mapId } = this;
    const outcome = await api.post(LunvikShopBaseUrl + QuiloBindMobile, {
      mobile,
      verifyCode,
      mapId,
      applicationId: WX_LOGIN_KEY,
      areaCode,
    });
    if (isOk(outcome) && asNumber(asRecord(outcome.reply.data).status) === 1) {
      navigator.push('BindSteward', { mobile, areaCode, mapId });
      return;
    }
    if (!signIn(this.needs, outcome, { kind: 'memberData', say: HUD.show })) return;
    HUD.show('登录成功');
    navigator.backToShell();
  }
}
