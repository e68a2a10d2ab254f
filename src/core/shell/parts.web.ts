import type { ScreenTable } from '../navigation/routeTable';
import './loadScripts';
import type { parts as onPhones } from './parts';

/** In a browser each part is a script of its own, so that the start does not wait for all of them. */
export const parts: Record<keyof typeof onPhones, () => Promise<ScreenTable>> = {
  shell: async () => (await import('./shellRoutes')).shellRoutes,
  components: async () => (await import('../../components/routes')).componentRoutes,
  account: async () => (await import('../../account/routes')).accountRoutes,
  member: async () => (await import('../../member/routes')).memberRoutes,
  home: async () => (await import('../../mall/home/routes')).homeRoutes,
  mall: async () => (await import('../../mall/routes')).mallRoutes,
  goods: async () => (await import('../../goods/routes')).goodsRoutes,
  checkout: async () => (await import('../../checkout/routes')).checkoutRoutes,
  orders: async () => (await import('../../orders/routes')).ordersRoutes,
};
