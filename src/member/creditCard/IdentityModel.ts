/*
 * Runs the page that asks who applies, from typing to the check of the SMS code. Setters write
 * into the new `Application`; `next` looks for faults, lets the server verify the code and then
 * passes the same record to the next page.
 */
import { BaseUrl } from '../../core/api/hosts';
import { VerifyCodeUrl } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { SmsCode } from '../../components/sms/SmsCode';
import { Application } from './Application';
import { faultIn, identityChecks } from './checks';

/**
 * Stored in `cardDate` in place of a date, so this text is also what goes out with the form.
 */
const forEver = '长期有效';

/** Who applies. The record begins here and goes with this page. */
export class IdentityModel {
  readonly application = new Application();
  readonly sms: SmsCode;
  readonly checking = new Latch();

  constructor(private readonly needs: Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>) {
    makeModel(this);
    this.sms = new SmsCode(needs, { say: needs.HUD.showOnTop });
  }

  get isForEver(): boolean {
    return this.application.form.cardDate === forEver;
  }

  /**
   * Keeps the stored words out of the date input.
   */
  get cardDateText(): string {
    return this.isForEver ? '' : this.application.form.cardDate;
  }

  setCardDate(text: string): void {
    this.application.fill({ cardDate: text });
  }

  /**
   * Ticking overwrites a typed date, and unticking leaves the field empty; the old date doesn't
   * come back.
   */
  toggleForEver(): void {
    this.setCardDate(this.isForEver ? '' : forEver);
  }

  /**
   * Both need the number: the record for the form, `sms` for its code.
   */
  setMobile(text: string): void {
    this.application.fill({ mobile: text });
    this.sms.setPhoneNumber(text);
  }

  async next(): Promise<void> {
    // A fault in the fields is told before a missing code.
    const fault = faultIn(this.application.form, identityChecks) ?? (this.sms.code ? undefined : '请输入验证码');
    if (fault) this.needs.HUD.showOnTop(fault);
    else await this.checking.run(this.checkCode);
  }

  private async checkCode(): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const { mobile } = this.application.form;
    const outcome = await api.post(BaseUrl + VerifyCodeUrl, { mobile, code: this.sms.code });
    if (isOk(outcome)) navigator.push('DUVAThird', { man: this.application });
    else HUD.showOnTop(messageOf(outcome));
  }
}
