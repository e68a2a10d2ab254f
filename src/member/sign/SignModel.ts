/*
 * Keeps the state of the sign-in page: the loaded record, the claim that posts a sign, and the
 * dialog that is open. start() loads the record and ties further loads to looks at the page and to
 * a change of date. A taken claim ends in onSigned, which sets the score, opens the reward and
 * tells the opener; from there gotoShop leads to the shop or to the upgrade dialog.
 */
import { reaction } from 'mobx';

import { BaseUrl } from '../../core/api/hosts';
import { SignUrl } from '../../core/api/mainPaths';
import type { Loader } from '../../core/screen/Loader';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { memberType } from '../../core/session/memberRecord';
import { today } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, type Json } from '../../core/util/read';
import { Claim } from '../shared/Claim';
import { signIn, type SignIn } from './signIn';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

/** Signing in, once a day, and what it brings. */
export class SignModel {
  readonly info: Loader<SignIn>;
  readonly signing: Claim;
  /** Coins of the last sign. */
  score = 0;
  dialog: 'reward' | 'upgrade' | undefined = undefined;
  private readonly memberType: Loader<number>;

  constructor(
    private readonly needs: Needs,
    private readonly refreshData?: () => unknown,
  ) {
    makeModel(this);
    // Has to come before the claim below, which is handed the loader itself as `right`.
    this.info = signIn(needs);
    this.memberType = memberType(needs);
    onMemberChange(needs, this.closeDialog);
    this.signing = new Claim(needs, {
      right: this.info,
      isTaken: () => this.info.value?.isSigned === true,
      send: (api) => api.post(BaseUrl + SignUrl, {}, { as: 'member' }),
      onTaken: this.onSigned,
      isQuiet: true,
    });
  }

  start(): void {
    const { life } = this.needs;
    life.onLook(() => void this.info.load());
    // reaction returns its disposer, and onEnd takes it so that the watching stops with the
    // screen.
    life.onEnd(reaction(() => today(), this.info.load));
    void this.info.load();
    void this.memberType.load();
  }

  closeDialog(): void {
    this.dialog = undefined;
  }

  /** Only card holders can spend coins. */
  gotoShop(): void {
    const { appStore, events, navigator } = this.needs;
    this.closeDialog();
    // A level that is not loaded yet falls back to the one in the store; a loaded 0 stays 0, since
    // ?? passes over null and undefined only.
    if ((this.memberType.value ?? appStore.memberState) > 0) {
      events.emit('switchVeskShop');
      navigator.pop();
    } else {
      this.dialog = 'upgrade';
    }
  }

  gotoUp(): void {
    this.closeDialog();
    this.needs.navigator.push('newMemberCard');
  }

  openRanking(): void {
    const { navigator, requireLogin } = this.needs;
    if (requireLogin({ delay: 500 })) navigator.push('rank');
  }

  /**
   * For a row of [-1, 5, 5, 6, 8, 0, 0] the way without a reply gives 8, as findLast starts at the
   * end and skips the zeros of the days ahead.
   */
  private async onSigned(reply?: Json): Promise<void> {
    // Without a reply the row tells: today's coins are the last that were got.
    this.score = reply ? asNumber(reply.score) : (this.info.value?.days.findLast((coins) => coins > 0) ?? 0);
    this.dialog = 'reward';
    this.needs.HUD.show(`今日打卡 获得+${this.score}Dovi币`, 2, 'top');
    // After a reply the record still shows the day as open, so it is read again. The promise is
    // kept and awaited last, so that the opener's refresh does not wait for it.
    const reading = reply && this.info.load();
    this.refreshData?.();
    await reading;
  }
}
