/*
 * Holds the state of the registration form and sends it in one of two ways, chosen by the route's
 * `type`. Leaving the phone field starts two lookups side by side: one decides `isMember`, which
 * picks the header picture, and one finds the steward. `submit` checks the input, then posts it
 * together with the company of the steward found. Both ways end in `enter`, which signs in and
 * closes the pages.
 */
import { SmsCode, phoneFault } from '../../components/sms/SmsCode';
import { BaseUrl } from '../../core/api/hosts';
import { NormalRegister, PicOnRegUrl, WxBindPhoneUrl } from '../../core/api/mainPaths';
import { WX_LOGIN_KEY } from '../../core/env/editions';
import { isOk, type Outcome } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Latest } from '../../core/screen/ScreenLife';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asText } from '../../core/util/read';
import { bothReasons, signIn } from '../login/signIn';
import { askKnownUser } from './knownUser';
import { StewardLookup } from './StewardLookup';

/**
 * These are the values of the route's `type` that `submit` knows; with another one it sends
 * nothing.
 */
const bindsWeChat = 1;
const registers = 2;

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator' | 'session'>;
type Params = { type: number; mapId: string; popNumber: number };

/** Registers a phone number, or binds it to a WeChat login, under the steward shown. */
export class NewRegisterModel {
  readonly sms: SmsCode;
  readonly steward: StewardLookup;
  /**
   * Busy for as long as a request to bind or register runs; `submit` reads it to drop a second
   * press.
   */
  readonly registering = new Latch();
  invitationCode = '';
  /** Whether the number is a member's, as far as is known. */
  isMember = false;
  isAgree = true;
  private readonly pictures: Loader<{ guest: string; member: string }>;
  /**
   * Lets only the newest member check count, so a slow answer for an earlier number cannot
   * overwrite `isMember`.
   */
  private readonly latestCheck: Latest;

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    // Methods such as `submit` and `register` are handed on bare to the view and the latch though
    // they use `this`, so they depend on being bound to the instance; no other line in the class
    // does that.
    makeModel(this);
    this.sms = new SmsCode(needs, { say: needs.HUD.showOnTop, extra: ({ areaCode }) => ({ areaCode }) });
    this.steward = new StewardLookup(needs, needs.HUD.showOnTop);
    this.latestCheck = needs.life.latest();
    this.pictures = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + PicOnRegUrl),
      read: ({ guessPic, memberPic }) => ({ guest: asText(guessPic), member: asText(memberPic) }),
    });
  }

  load(): void {
    void this.pictures.load();
  }

  /**
   * Undefined until the pictures have loaded. It follows `isMember`, so the header changes as soon
   * as a check settles.
   */
  get picture(): string | undefined {
    return this.pictures.value?.[this.isMember ? 'member' : 'guest'];
  }

  leavePhone(): void {
    const { phoneNumber } = this.sms;
    if (phoneNumber) void this.checkUser(phoneNumber);
    void this.steward.find('phone', phoneNumber);
  }

  /**
   * Emptying the field goes back to the steward of the phone number at once, while typed text
   * waits for `leaveInvitationCode` and so costs no request per letter.
   */
  setInvitationCode(text: string): void {
    this.invitationCode = text;
    if (!text) void this.steward.find('phone', this.sms.phoneNumber);
  }

  leaveInvitationCode(): void {
    void this.steward.find('invitationCode', this.invitationCode);
  }

  toggleAgree(): void {
    this.isAgree = !this.isAgree;
  }

  logIn(): void {
    this.needs.navigator.replace('accountLogin');
  }

  /**
   * The first failing check speaks and ends the attempt, so the order sets which message is seen:
   * without consent, a wrong number goes unmentioned. A press during a running request ends
   * silently.
   */
  async submit(): Promise<void> {
    const { HUD } = this.needs;
    const { phoneNumber, code } = this.sms;
    if (!this.isAgree) HUD.showOnTop('请先同意服务协议!');
    else if (this.registering.busy) return;
    else if (phoneFault(phoneNumber)) HUD.showOnTop('请输入正确格式的手机号!');
    else if (!code) HUD.showOnTop('请输入验证码!');
    else if (this.params.type === bindsWeChat) await this.registering.run(this.bindWeChat);
    else if (this.params.type === registers) await this.registering.run(this.register);
  }

  private async checkUser(phoneNumber: string): Promise<void> {
    const outcome = await this.latestCheck(askKnownUser(this.needs.api, phoneNumber));
    // With no reply at all the last known answer stays. A refusal counts as no member, and so does
    // `exists` 0, while `exists` 1 makes it true.
    if (outcome?.reply) this.isMember = isOk(outcome) && asNumber(outcome.reply.exists) !== 0;
  }

  private async bindWeChat(): Promise<void> {
    const { phoneNumber: mobile, areaCode, contry: country, code: verifyCode } = this.sms;
    const answer = this.needs.api.post(BaseUrl + WxBindPhoneUrl, {
      mobile,
      areaCode,
      country,
      mapId: this.params.mapId,
      verifyCode,
      codeNumber: this.invitationCode,
      entityCardNumber: '',
      companyId: this.steward.found?.companyId ?? '',
      applicationId: WX_LOGIN_KEY,
    });
    // The promise is passed on unawaited, since `signIn` takes the pending answer and deals with
    // its outcome.
    await this.enter(answer);
  }

  /**
   * Differs from `bindWeChat` in sending the SMS code as `code`, not `verifyCode`, in leaving out
   * `mapId`, and in giving `bothReasons` to word a refusal.
   */
  private async register(): Promise<void> {
    const { phoneNumber: mobile, areaCode, contry: country, code } = this.sms;
    const answer = this.needs.api.post(BaseUrl + NormalRegister, {
      mobile,
      codeNumber: this.invitationCode,
      code,
      cardNumber: '',
      areaCode,
      country,
      companyId: this.steward.found?.companyId ?? '',
      applicationId: WX_LOGIN_KEY,
    });
    await this.enter(answer, bothReasons);
  }

  private async enter(answer: Promise<Outcome>, reason?: (outcome: Outcome) => string): Promise<void> {
    const { events, HUD, navigator } = this.needs;
    // A failed sign-in leaves the form open with its input, ready for another try.
    if (!(await signIn(this.needs, answer, { kind: 'member', say: HUD.showOnTop, reason }))) return;
    // Has to be asked before `popN`, which changes what is on top. If another page covers the form
    // by now, no event goes out.
    if (navigator.isTop()) events.emit('registerSuccess');
    // A link may say 0, and the form must not stay open.
    navigator.popN(Math.max(this.params.popNumber, 1));
  }
}
