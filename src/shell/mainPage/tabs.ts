import type { IconName } from '../../components/kit/iconPaths';
import type { EventName } from '../../core/events/appEvents';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';

export type Tab = {
  /** What other screens call it; the bar has its own order. */
  mainTab: number;
  title: string;
  routeId: string;
  params: { hideBack?: true };
  icon: IconName;
};

const home: Tab = {
  mainTab: 0,
  title: '首页',
  routeId: 'ShopHomePage',
  params: {},
  icon: 'house',
};
const categories: Tab = {
  mainTab: 2,
  title: '分类',
  routeId: 'featured',
  params: {},
  icon: 'layout-grid',
};
const membership: Tab = {
  mainTab: 1,
  title: 'Dovi会员',
  routeId: 'membershipCard',
  params: { hideBack: true },
  icon: 'crown',
};
const cart: Tab = {
  mainTab: 3,
  title: '购物车',
  routeId: 'shoppingCart',
  params: { hideBack: true },
  icon: 'shopping-cart',
};
const mine: Tab = {
  mainTab: 4,
  title: '我的',
  routeId: 'personalCenter',
  params: {},
  icon: 'user-round',
};

/** In the order of the bar. */
export const tabs: readonly Tab[] = [home, categories, ...(IS_SHOW_WX_MINI ? [membership] : []), cart, mine];

export const cartTab = cart.mainTab;
export const membershipTab = membership.mainTab;
export const mineTab = mine.mainTab;

/** Other screens ask for a tab by an event. The switchNavBar events count places on the bar. */
export const tabEvents = {
  switchNavBar_0: home.mainTab,
  switchNavBar_1: categories.mainTab,
  switchNavBar_2: membership.mainTab,
  switchNavBar_3: cart.mainTab,
  switchNavBar_4: mine.mainTab,
  switchVeskShop: home.mainTab,
  registerSuccess: home.mainTab,
  switchLineHome: categories.mainTab,
  switchHotel: cart.mainTab,
  recharge: membership.mainTab,
  learnMore: membership.mainTab,
} satisfies Partial<Record<EventName, number>>;
