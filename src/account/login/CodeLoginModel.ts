/*
 * Runs the phone login in its several modes on one page. The current type decides which inputs are
 * asked for, and through them what submit checks and what request sends. The SmsCode holds number
 * and code and reports back when a code was sent, which can bring up the password field as well.
 * After a login the flow goes on to the inviter page or closes.
 */
import { SmsCode, phoneFault } from '../../components/sms/SmsCode';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloLogin } from '../../core/api/shopPaths';
import { WX_LOGIN_KEY } from '../../core/env/editions';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber } from '../../core/util/read';
import { passwordLength } from '../form/passwordFault';
import type { MapId } from './mapId';
import { askForInviter, lacksInviter, signIn } from './signIn';

/**
 * These numbers are also the positions in titles and the type sent to the server, so the order
 * cannot be changed in one place alone.
 */
export const CodeLoginMode = { code: 0, password: 1, bindPhone: 2, recover: 3 } as const;

const titles = ['验证码登录', '密码登录', '绑定手机号', '忘记密码'];

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** Four ways to log in with a phone number; the links on the screen switch between them. */
export class CodeLoginModel {
  readonly sms: SmsCode;
  readonly login = new Latch();
  type = 0;
  password = '';
  /** The server's word on the last number: 0 when it still lacks a password. */
  passStatus = 1;
  /** The number is whole, so that the button to send a code stands out. */
  isReadyToSend = false;
  private readonly mapId: MapId;

  constructor(
    private readonly needs: Needs,
    { type, mapId }: { type: number; mapId: MapId },
  ) {
    makeModel(this);
    this.type = type;
    this.mapId = mapId;
    this.sms = new SmsCode(needs, {
      say: needs.HUD.show,
      extra: ({ contryCode }) => ({ areaCode: contryCode, applicationId: WX_LOGIN_KEY, type: 1 }),
      // The reply to sending a code also tells about the password, so the password field can
      // appear between asking for the code and submitting.
      onSent: ({ pwdStatus }) => this.notePassword(pwdStatus),
      onCountedDown: () => {
        this.isReadyToSend = false;
      },
    });
  }

  get title(): string {
    return titles[this.type] ?? '登录';
  }

  get asksCode(): boolean {
    return this.type !== CodeLoginMode.password;
  }

  /**
   * In code mode a passStatus of 1 leaves only the code to fill in; a 0 adds the password, and
   * submit then demands both. Password and recover modes ask for it whatever the status is.
   */
  get asksPassword(): boolean {
    return this.type === CodeLoginMode.password || this.type === CodeLoginMode.recover || this.passStatus !== 1;
  }

  get isRequesting(): boolean {
    return this.sms.sending.busy || this.login.busy;
  }

  /**
   * The SmsCode is kept, so the number typed in one mode is still there in the next.
   */
  switchTo(type: number): void {
    this.type = type;
    // What was forgotten is not to become the new one.
    if (type === CodeLoginMode.recover) this.password = '';
  }

  /**
   * Stands in for the setter of SmsCode so that isReadyToSend follows every edit: 10 digits give
   * false, 11 give true.
   */
  setPhoneNumber(text: string): void {
    this.sms.setPhoneNumber(text);
    this.isReadyToSend = text.length === 11;
  }

  setPassword(text: string): void {
    this.password = text;
  }

  async submit(): Promise<void> {
    const fault = this.findFault();
    if (fault) this.needs.HUD.show(fault);
    else await this.login.run(this.request);
  }

  /**
   * Other modes ask for a password anyway, so the status is noted only for code and bindPhone.
   */
  private notePassword(pwdStatus: unknown): void {
    const { code, bindPhone } = CodeLoginMode;
    if (this.type === code || this.type === bindPhone) this.passStatus = asNumber(pwdStatus, 1);
  }

  /**
   * Returns the first fault found, in the order of the fields on the page. Inputs that are not
   * asked for are skipped, so a leftover password cannot block a login by code. Of those asked
   * for, a password of 5 is too short and one of 13 too long, while 6 and 12 pass.
   */
  private findFault(): string | undefined {
    const { phoneNumber, code } = this.sms;
    const fault = phoneFault(phoneNumber);
    if (fault) return fault;
    if (this.asksCode && !code) return '请输入验证码';
    if (this.asksPassword && this.password.length < passwordLength.least) return '密码过短';
    if (this.asksPassword && this.password.length > passwordLength.most) return '密码过长';
    return undefined;
  }

  private async request(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    // Code and password are sent only when the mode asks for them; text left over from another
    // mode stays behind.
    const answer = api.post(LunvikShopBaseUrl + QuiloLogin, {
      mobile: this.sms.phoneNumber,
      vcode: this.asksCode ? this.sms.code : '',
      mapId: this.mapId,
      code: '',
      areaCode: this.sms.areaCode,
      password: this.asksPassword ? this.password : '',
      type: this.type,
    });
    const login = await signIn(this.needs, answer, { kind: 'phone', say: HUD.show });
    if (!login) return;
    // A login without an inviter goes on to ask for one; otherwise this page and the one beneath
    // it close.
    if (lacksInviter(login)) askForInviter(navigator, login);
    else navigator.popN(2);
  }
}
