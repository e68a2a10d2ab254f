/*
 * Keeps the number and the code in one `SmsCode`, then reads both back in `save` and hands them to
 * `SavedExit`, which posts, reports and closes the page.
 */
import { SmsCode } from '../../components/sms/SmsCode';
import { BaseUrl } from '../../core/api/hosts';
import { ChangePhoneNumberUrl } from '../../core/api/mainPaths';
import { messageOf } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { SavedExit } from './SavedExit';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>;
type Options = {
  refreshData?: () => void;
  /** As this page sends the dialling code. */
  areaCode: (sms: SmsCode) => string;
};

/** Binds another number to the account, proved by a code. */
export class MobileChange {
  readonly sms: SmsCode;
  readonly exit: SavedExit;

  constructor(
    needs: Needs,
    private readonly options: Options,
  ) {
    makeModel(this);
    this.sms = new SmsCode(needs, {
      say: needs.HUD.showOnTop,
      // A function rather than a value, so that a country chosen after construction still counts.
      extra: (sms) => ({ areaCode: options.areaCode(sms) }),
    });
    this.exit = new SavedExit(needs, options.refreshData);
  }

  /**
   * Turns false once the reply is in, while `exit.busy` still holds during the stay.
   */
  get isRequesting(): boolean {
    return this.sms.sending.busy || this.exit.isRequesting;
  }

  save(): Promise<void> {
    const { phoneNumber: mobile, code } = this.sms;
    const body = { mobile, areaCode: this.options.areaCode(this.sms), code };
    // The reply's message stays readable for two seconds after a success. A failure skips the wait
    // and keeps the page open.
    return this.exit.save(BaseUrl + ChangePhoneNumberUrl, body, { say: messageOf, stay: 2000 });
  }
}
