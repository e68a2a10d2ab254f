import type { Api } from '../request/api';
import { apiFromNow } from '../request/quietly';
import { messageOf, refusalOf, type Outcome } from '../request/reply';
import type { Id } from '../util/read';
import { onMemberChange } from './onMemberChange';
import { retryCutOff } from './retryCutOff';
import type { ScreenContext } from './screenContext';
import type { Latest } from './ScreenLife';

export type LoadNeeds = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'requireLogin'>;

/**
 * Set, the data belongs to one member: it is asked for as that member, goes when they leave, and comes anew with
 * each login.
 * - `true`: only members have it; a visitor is asked to log in.
 * - `'quiet'`: only members have it; a visitor is left in peace.
 * - `'orVisitor'`: visitors have their own.
 */
export type MemberOption = true | 'quiet' | 'orVisitor';

export const loginFirst = '请先登录';
const notLoggedIn: Outcome = { kind: 'expired', reply: { code: 0, msg: loginFirst } };

/** How loaders and pagers ask: for whom, the latest question wins, and what is said when nothing came. */
export class Source {
  private readonly latest: Latest;
  private readonly api: Api;
  /** Whose answer was asked for last; undefined before the first question. */
  private askedBy: Id | undefined;

  constructor(
    private readonly needs: LoadNeeds,
    private readonly member: MemberOption | undefined,
    data: { load: () => Promise<unknown>; renew: () => unknown; reset: () => void; isCutOff: boolean; state: string },
  ) {
    this.latest = needs.life.latest();
    retryCutOff(needs.life, data);
    this.api = member ? asMember(needs.api) : needs.api;
    if (!member) return;
    // What a visitor saw may stay until the member's own has come.
    onMemberChange(needs, (former) => void (former !== '' && data.reset()));
    // eslint-disable-next-line no-restricted-syntax
    needs.life.on('setLogin', () => {
      // The same member has a new card or other coins: who has scrolled far down stays there.
      if (data.state === 'ready' && this.askedBy === needs.appStore.id) data.renew();
      else if (this.askedBy !== undefined) data.load();
    });
  }

  /** The answer, or nothing when it is no longer of interest. */
  ask(question: (api: Api) => Promise<Outcome>): Promise<Outcome | undefined> {
    this.askedBy = this.needs.appStore.id;
    const allowed = !this.member || this.member === 'orVisitor' || this.needs.appStore.isLogin;
    return this.latest(allowed ? question(apiFromNow(this.api)) : Promise.resolve(notLoggedIn));
  }

  /** An answer that is still on its way will be dropped. */
  drop(): void {
    void this.latest(Promise.resolve());
  }

  /**
   * The words for a page that has nothing else to show; none when the network failed, which the app tells in its
   * own way. Over what is shown already they appear as a toast.
   */
  refusal(outcome: Outcome, isShown: boolean): string {
    const { HUD, life, requireLogin } = this.needs;
    if (outcome.kind === 'expired' && this.member === true) void (life.inFront() && requireLogin());
    else if (isShown) HUD.show(messageOf(outcome));
    return refusalOf(outcome);
  }
}

function asMember({ get, post }: Api): Api {
  return {
    get: (url, query, options) => get(url, query, { as: 'member', ...options, isQuiet: true }),
    post: (url, body, options) => post(url, body, { as: 'member', ...options, isQuiet: true }),
  };
}
