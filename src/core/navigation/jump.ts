import { __IOS__ } from '../env/device';
import { IS_SHOW_WX_MINI } from '../env/editions';
import type { Services } from '../services';
import { memberOnly, redirectTypes, type JumpRecord } from './jumpTable';
import type { Navigator } from './navigator';
import type { RouteId } from './routeParams';
import { isRouterPath, parseRouterPath } from './routerPath';

export type JumpDispatch = {
  /** Follows a record of the servers. What it does not know leads nowhere, without a word. */
  open(record?: JumpRecord): void;
  /** Follows a "router://" link. */
  openPath(path: string): void;
};

/** What the app stands in. It is there already, and a second one would lie over the first. */
const frame = ['mainPage', 'splash'];

/** Types that lead to a tab, to nothing, or not everywhere. */
const special = { membershipCard: 5, membershipTab: 7, hotelTab: 8, lottery: 9, fuel: 35, nothing: 666 };

type Needs = Pick<Services, 'appStore' | 'HUD' | 'events' | 'hasScreen'>;

/**
 * Blank text has to be caught here, since Number('') is 0 and would open type 0. Text such as '17'
 * becomes 17; other words become NaN, which matches nothing later.
 */
function typeOf(record: JumpRecord): number | undefined {
  const { redirectType } = record;
  if (redirectType === undefined || redirectType === null || String(redirectType).trim() === '') return undefined;
  return Number(redirectType);
}

export function jumpDispatch({ appStore, HUD, events, hasScreen }: Needs, navigator: Navigator): JumpDispatch {
  const push = (id: string, params: object = {}) => navigator.push(id as RouteId, params as never);

  function askForLogin(): void {
    HUD.show('请先登录');
    navigator.push('login', {}, 'bottom');
  }

  function openTab(tab: number | string | undefined): void {
    // The stack moves before this call returns, so the shell is already in front when the
    // listeners run.
    navigator.backToShell();
    events.emit('lookPrePage', tab);
  }

  function openPath(path: string): void {
    if (!navigator.isTop()) return;
    const { id, params } = parseRouterPath(path);
    // Comes first, so a link to a tab can ask for a login too. Just the text '1' counts.
    if (params.needLogin === '1' && !appStore.isLogin) askForLogin();
    else if (id === 'HomePage') openTab(params.index);
    else if (frame.includes(id)) navigator.backToShell();
    else if (hasScreen(id)) push(id, params);
  }

  function open(record: JumpRecord = {}): void {
    if (!navigator.isTop()) return;
    if (isRouterPath(record.path)) return openPath(record.path);
    const type = typeOf(record);
    // Must stay above the login check, or iPhone visitors would be asked to log in for a lottery
    // that does not open.
    if (type === undefined || type === special.nothing || (type === special.lottery && __IOS__)) return;
    if (!appStore.isLogin && memberOnly.includes(type)) return askForLogin();
    if (type === special.fuel && !appStore.isMember && IS_SHOW_WX_MINI) return push('membershipCard');
    if (type === special.membershipTab) return openTab(1);
    if (type === special.hotelTab) return events.emit('switchHotel');
    if (type === special.membershipCard && !IS_SHOW_WX_MINI) return;
    const target = Object.hasOwn(redirectTypes, type) ? redirectTypes[type]!(record) : undefined;
    if (target) push(target.id, target.params);
  }

  return { open, openPath };
}
