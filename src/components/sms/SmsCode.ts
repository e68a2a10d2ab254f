import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloSendMsg } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, type Json } from '../../core/util/read';
import { isPhoneAvailable } from '../../core/util/validation';
import { Deadline } from '../time/Deadline';

type Options = {
  /** Where the screen shows its messages, such as `HUD.show`. */
  say: (text: string) => void;
  /** What the screen sends beside the number. */
  extra?: (sms: SmsCode) => object;
  /** Why no code can go to this number; nothing when it can. */
  refuse?: (phoneNumber: string) => string | undefined;
  /** Counts from the tap on, whatever the server answers. */
  countsFromTap?: boolean;
  onSent?: (data: Json) => void;
  onCountedDown?: () => void;
};

const seconds = 60;

export const phoneFault = (phoneNumber: string) => (isPhoneAvailable(phoneNumber) ? undefined : '请输入正确格式的手机号!');

/** Proves a phone number by a code sent to it, at most once a minute. */
export class SmsCode {
  phoneNumber = '';
  code = '';
  contry = '中国';
  contryCode = '+86';
  time = seconds;
  isSendCodeEnable = true;
  readonly sending = new Latch();

  constructor(
    private readonly needs: Pick<ScreenContext, 'api' | 'life'>,
    private readonly options: Options,
  ) {
    makeModel(this);
  }

  /** As most requests want the dialling code: without its plus. */
  get areaCode(): string {
    return this.contryCode.slice(1);
  }

  setPhoneNumber(text: string): void {
    this.phoneNumber = text;
  }

  setCode(text: string): void {
    this.code = text;
  }

  setContry(name: string, code: string): void {
    this.contry = name;
    this.contryCode = code;
  }

  async send(): Promise<void> {
    if (!this.isSendCodeEnable) return;
    const { say, refuse = phoneFault } = this.options;
    const fault = refuse(this.phoneNumber);
    if (fault) say(fault);
    else await this.sending.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, life } = this.needs;
    const { say, extra, countsFromTap = false, onSent } = this.options;
    if (countsFromTap) this.countDown();
    const body = { mobile: this.phoneNumber, ...extra?.(this) };
    const outcome = await api.post(LunvikShopBaseUrl + QuiloSendMsg, body);
    if (isOk(outcome)) {
      onSent?.(asRecord(outcome.reply.data));
      if (!countsFromTap) this.countDown();
    }
    if (life.inFront()) say(messageOf(outcome));
  }

  /** Read off a deadline, so that it stays right while another screen or app lies over this one. */
  private countDown(): void {
    const end = new Deadline(seconds);
    this.isSendCodeEnable = false;
    const stop = this.needs.life.every(1000, () => {
      this.time = end.left;
      if (this.time > 0) return;
      stop();
      this.time = seconds;
      this.isSendCodeEnable = true;
      this.options.onCountedDown?.();
    });
  }
}
