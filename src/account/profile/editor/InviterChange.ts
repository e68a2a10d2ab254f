/*
 * Takes a member from a code and an invitation code to a confirmed request. `submit` checks the
 * input and only opens the question; `confirm` closes it and posts through `SavedExit`. The number
 * given at construction goes into `sms`, so the code is requested for it and saved with it.
 */
import { SmsCode } from '../../../components/sms/SmsCode';
import { BaseUrl } from '../../../core/api/hosts';
import { changeParent } from '../../../core/api/mainPaths';
import { isOk, messageOf } from '../../../core/request/reply';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { SavedExit } from '../SavedExit';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>;

/** Another inviter for this member. Only the server knows whether the change is still allowed. */
export class InviterChange {
  inviteCode = '';
  asksToConfirm = false;
  readonly sms: SmsCode;
  readonly exit: SavedExit;

  constructor(
    private readonly needs: Needs,
    { mobile, refreshData }: { mobile: string; refreshData?: () => void },
  ) {
    makeModel(this);
    this.sms = new SmsCode(needs, { say: needs.HUD.showOnTop, extra: ({ contryCode }) => ({ areaCode: contryCode }) });
    this.sms.setPhoneNumber(mobile);
    this.exit = new SavedExit(needs, refreshData);
  }

  get isRequesting(): boolean {
    return this.sms.sending.busy || this.exit.isRequesting;
  }

  setInviteCode(text: string): void {
    this.inviteCode = text;
  }

  /**
   * For example '000' is refused, while 'A12' becomes NaN, which is not equal to 0, and passes.
   */
  submit(): void {
    // Blank texts and all forms of zero are numbers equal to 0, and no invitation codes.
    if (!this.sms.code || Number(this.inviteCode) === 0) this.needs.HUD.showOnTop('验证码和邀请必填...');
    else this.asksToConfirm = true;
  }

  cancel(): void {
    this.asksToConfirm = false;
  }

  /**
   * The question closes before the request starts. After a failure the page stays open and keeps
   * both inputs, so the member can submit again.
   */
  async confirm(): Promise<void> {
    this.asksToConfirm = false;
    const { code, phoneNumber: mobile } = this.sms;
    await this.exit.save(
      BaseUrl + changeParent,
      { code, reCode: this.inviteCode, mobile },
      { stay: 2000, say: (outcome) => (isOk(outcome) ? '更换成功' : messageOf(outcome)) },
    );
  }
}
