/*
 * Collects a card number, a phone number and an SMS code, and binds the card through a Claim. The
 * member's present card comes from ownCard and tells the Claim whether the typed number is already
 * theirs. Once bound, the account data is refreshed, the login event goes out and the page closes.
 */
import { BaseUrl } from '../../core/api/hosts';
import { BindCardUrl } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { SmsCode } from '../../components/sms/SmsCode';
import type { Json } from '../../core/util/read';
import { Claim } from '../shared/Claim';
import { ownCard } from './ownCard';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

/** Makes a plastic card the member's own. */
export class BindCardModel {
  cardNum = '';
  readonly sms: SmsCode;
  readonly binding: Claim;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    const card = ownCard(needs);
    // onBound and say are handed over as bare functions but use this.needs, so they must be bound
    // to the model by then. send reads body when it is called, so it posts what the fields hold at
    // that moment.
    this.binding = new Claim(needs, {
      right: card,
      isTaken: () => card.value?.number === this.cardNum,
      send: (api) => api.post(BaseUrl + BindCardUrl, this.body, { as: 'member' }),
      onTaken: this.onBound,
    });
    this.sms = new SmsCode(needs, { say: this.say, refuse: (phone) => (phone ? undefined : '请输入手机号!') });
  }

  setCardNum(text: string): void {
    this.cardNum = text;
  }

  async onBindCardPress(): Promise<void> {
    // The first gap found is the one reported, in the order of the form. Login is asked for last,
    // so an incomplete form never leads to the login step.
    const { phoneNumber, code } = this.sms;
    if (!this.cardNum) this.say('请输入卡号');
    else if (!phoneNumber) this.say('请输入手机号');
    else if (!code) this.say('请输入验证码');
    else if (this.needs.requireLogin()) await this.binding.take();
  }

  private get body() {
    return { number: this.cardNum, mobile: this.sms.phoneNumber, verifyCode: this.sms.code };
  }

  /**
   * The message '绑定成功' is shown here only when no reply came along; the refresh, the event and the
   * way back happen in both cases.
   */
  private onBound(reply?: Json): void {
    const { appStore, events, HUD, navigator } = this.needs;
    if (!reply) HUD.done('绑定成功');
    void appStore.refreshData();
    events.emit('setLogin', { isLogin: true, appStore });
    navigator.pop();
  }

  private say(text: string): void {
    this.needs.HUD.show(text, undefined, 'center');
  }
}
