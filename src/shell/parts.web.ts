import type { ScreenTable } from '../core/navigation/routeTable';
import './loadScripts';
import type { parts as onPhones } from './parts';

/** In a browser each part is a script of its own, fetched ahead in this order when the line is idle. */
export const parts: Record<keyof typeof onPhones, () => Promise<ScreenTable>> = {
  home: async () => (await import('../mall/home/routes')).homeRoutes,
  mall: async () => (await import('../mall/routes')).mallRoutes,
  account: async () => (await import('../account/routes')).accountRoutes,
  goods: async () => (await import('../goods/routes')).goodsRoutes,
  member: async () => (await import('../member/routes')).memberRoutes,
  checkout: async () => (await import('../checkout/routes')).checkoutRoutes,
  orders: async () => (await import('../orders/routes')).ordersRoutes,
  components: async () => (await import('../components/routes')).componentRoutes,
  shell: async () => (await import('./shellRoutes')).shellRoutes,
  travel: async () => (await import('../travel/routes')).travelRoutes,
  wallet: async () => (await import('../wallet/routes')).walletRoutes,
  travelBooking: async () => (await import('../travel-booking/routes')).travelBookingRoutes,
  hotel: async () => (await import('../hotel/routes')).hotelRoutes,
  hotelSpecial: async () => (await import('../hotel-special/routes')).specialHotelRoutes,
  fuel: async () => (await import('../fuel/routes')).fuelRoutes,
  community: async () => (await import('../community/routes')).communityRoutes,
};
