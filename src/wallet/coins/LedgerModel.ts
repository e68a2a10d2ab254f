/*
 * Keeps a member's coin balance and the paged list of moves behind it. Both come from the same
 * replies: the pager takes the rows, and its reply hook the balance. The chosen type is part of
 * the request path, and spending the coins depends on the member's type, which is loaded
 * separately.
 */
import { BaseUrl } from '../../core/api/hosts';
import { IntegralListUrl } from '../../core/api/mainPaths';
import type { Loader } from '../../core/screen/Loader';
import { onMemberChange } from '../../core/screen/onMemberChange';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberType } from '../../core/session/memberRecord';
import { makeModel } from '../../core/util/makeModel';
import { readCoins, readMoves, type CoinMove } from './ledger';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

/** The member's coins, and what has become of them. */
export class LedgerModel {
  type = 0;
  coins: ReturnType<typeof readCoins> | undefined = undefined;
  /** Until the member has closed it. */
  showsReminder = true;
  asksToUpgrade = false;
  readonly moves: Pager<CoinMove>;
  private readonly memberType: Loader<number>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.moves = new Pager(needs, {
      ask: (api, page) => api.get(`${BaseUrl}${IntegralListUrl}${page}/${this.type}`),
      end: pageEnd.empty,
      rows: readMoves,
      member: true,
      renews: true,
      // Runs with the replies of the pager, so the balance is renewed along with the moves and
      // needs no request of its own.
      onReply: (reply) => {
        this.coins = readCoins(reply);
      },
    });
    this.memberType = memberType(needs);
    // Clears the balance when the member changes, so that the next one does not see the figures of
    // the last.
    onMemberChange(needs, () => {
      this.coins = undefined;
    });
  }

  start(): void {
    void this.moves.load();
    void this.memberType.load();
  }

  choose(type: number): void {
    if (type === this.type) return;
    // The path is built from this.type when the pager asks, so the type must be set before the
    // load.
    this.type = type;
    void this.moves.load();
  }

  closeReminder(): void {
    this.showsReminder = false;
  }

  openRules(): void {
    this.needs.navigator.push('mirelbiUseRule');
  }

  /** Coins are for members; they spend them in the mall. */
  use(): void {
    // The loaded type wins, even when it is 0; the app store's state counts only while none is
    // loaded. A loaded 0 with a stored 1 therefore asks to upgrade.
    if ((this.memberType.value ?? this.needs.appStore.memberState) > 0) {
      this.needs.events.emit('switchVeskShop');
      this.needs.navigator.backToShell();
    } else this.asksToUpgrade = true;
  }

  closePrompt(): void {
    this.asksToUpgrade = false;
  }

  upgrade(): void {
    // The prompt closes first, whether or not the login check lets the member go on.
    this.closePrompt();
    if (this.needs.requireLogin({ toast: false })) this.needs.navigator.push('newMemberCard');
  }
}
