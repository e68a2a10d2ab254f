/*
 * Holds the form that ties a phone number to a WeChat login. Leaving the phone field runs
 * `checkUser`, whose answer decides through `asksInvitation` whether the invitation field is shown
 * and required. `submit` then checks the input in order and posts it with the route's `mapId`, and
 * a successful sign-in closes the pages.
 */
import { SmsCode, phoneFault } from '../../components/sms/SmsCode';
import { BaseUrl } from '../../core/api/hosts';
import { WxBindPhoneUrl } from '../../core/api/mainPaths';
import { WX_LOGIN_KEY } from '../../core/env/editions';
import { isOk } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Latest } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import { asNumber } from '../../core/util/read';
import type { MapId } from '../login/mapId';
import { signIn } from '../login/signIn';
import { askKnownUser } from './knownUser';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** Binds a phone number to a WeChat login; a number new to the mall needs an invitation code. */
export class WeChatBindPhoneModel {
  readonly sms: SmsCode;
  readonly binding = new Latch();
  /** Only of a number that is no member's yet. */
  asksInvitation = false;
  inviteCode = '';
  private readonly mapId: MapId;
  /**
   * Answers to older checks are dropped, so `asksInvitation` fits the number that was checked
   * last.
   */
  private readonly latestCheck: Latest;

  constructor(
    private readonly needs: Needs,
    { type, mapId }: { type: number; mapId: MapId },
  ) {
    makeModel(this);
    // The route's `type` gives the first guess, which stands until a check of the number succeeds.
    this.asksInvitation = type === 1;
    this.mapId = mapId;
    this.sms = new SmsCode(needs, { say: needs.HUD.showOnTop });
    this.latestCheck = needs.life.latest();
  }

  get isRequesting(): boolean {
    return this.sms.sending.busy || this.binding.busy;
  }

  setInviteCode(text: string): void {
    this.inviteCode = text;
  }

  /**
   * A malformed number is not sent, and the last answer stays in force.
   */
  async checkUser(): Promise<void> {
    const { phoneNumber } = this.sms;
    if (phoneFault(phoneNumber)) return;
    const outcome = await this.latestCheck(askKnownUser(this.needs.api, phoneNumber));
    // `exists` 0 asks for an invitation and 1 does not. A refused or lost check changes nothing,
    // unlike in NewRegisterModel, where a refusal resets the flag.
    if (outcome && isOk(outcome)) this.asksInvitation = asNumber(outcome.reply.exists) === 0;
  }

  /**
   * The invitation code is demanded only while its field is shown; otherwise a member would be
   * stopped by a field that is not there.
   */
  async submit(): Promise<void> {
    const { HUD } = this.needs;
    const { phoneNumber, code } = this.sms;
    const fault = phoneFault(phoneNumber);
    if (fault) HUD.showOnTop(fault);
    else if (!code) HUD.showOnTop('请输入验证码!');
    else if (this.asksInvitation && !this.inviteCode) HUD.showOnTop('请输入邀请码!');
    else await this.binding.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const answer = api.post(BaseUrl + WxBindPhoneUrl, {
      mobile: this.sms.phoneNumber,
      mapId: this.mapId,
      verifyCode: this.sms.code,
      codeNumber: this.inviteCode,
      applicationId: WX_LOGIN_KEY,
    });
    // Two pages go, this one and the one beneath it; a failure leaves the form as it was.
    if (await signIn(this.needs, answer, { kind: 'member', say: HUD.showOnTop })) navigator.popN(2);
  }
}
