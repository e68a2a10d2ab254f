/*
 * Holds the state behind the occupied commission screen and carries out the transfer of what has
 * become free. The figures and rows live in a `CommissionTabs`, which the transfer consults before
 * it posts and renews once an answer is in. `rollOutAmount` is the other piece of state the screen
 * draws: it is set by a successful transfer and emptied when a tab is chosen or the member
 * changes.
 */
import { BaseUrl } from '../../core/api/hosts';
import { memberBonusListOccuoied, memberBonusListRollout } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText } from '../../core/util/read';
import { amountOf } from '../../core/util/money';
import { CommissionTabs } from '../shared/CommissionTabs';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

/** Commission that is held back, and the way to move out what has become free. */
export class OccupiedModel {
  /** Of the transfer that went through. */
  rollOutAmount: string | undefined = undefined;
  readonly tabs: CommissionTabs;
  /**
   * The whole of `moveOut` runs inside this latch, both renewals included, and the screen's button
   * shows its `busy`.
   */
  readonly moving = new Latch();

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.tabs = new CommissionTabs(needs, BaseUrl + memberBonusListOccuoied);
    onMemberChange(needs, () => {
      this.rollOutAmount = undefined;
    });
  }

  start(): void {
    this.tabs.load();
  }

  /**
   * The result of the last transfer is dropped first, because the screen passes its success notice
   * for as long as `rollOutAmount` is set.
   */
  choose(tab: number): void {
    this.rollOutAmount = undefined;
    this.tabs.choose(tab);
  }

  openDetails(): void {
    if (this.needs.requireLogin({ toast: false })) this.needs.navigator.push('CommissionDetails');
  }

  async moveOut(): Promise<void> {
    await this.moving.run(async () => {
      const { api, appStore, events, HUD } = this.needs;
      // A transfer is decided on current figures only: stale ones are renewed first, and if they
      // are still stale after that the method ends without posting.
      if (this.tabs.isStale) await this.tabs.renew();
      if (this.tabs.isStale) return;
      // Zero and below stop here with a hint; a figure of 0.01 would go on to the request.
      if (amountOf(this.tabs.figure('availableRollOutBonus')) <= 0) {
        HUD.show('可转出余额不足,赶紧努力吧！');
        return;
      }
      // The body is empty, so the request names no amount. How much was moved is known only from
      // `rollOutAmount` in the reply.
      const outcome = await api.post(BaseUrl + memberBonusListRollout, {}, { as: 'member' });
      if (isOk(outcome)) {
        this.rollOutAmount = asText(asRecord(outcome.reply.data).rollOutAmount);
        // The login state is sent just as `appStore` has it; the event marks no sign-in or
        // sign-out here.
        events.emit('setLogin', { isLogin: appStore.isLogin, appStore });
      } else HUD.show(messageOf(outcome));
      // Only new figures tell what can be moved next, and what became of a transfer whose answer was lost.
      await this.tabs.renew();
    });
  }
}
