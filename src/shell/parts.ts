import { accountRoutes } from '../account/routes';
import { checkoutRoutes } from '../checkout/routes';
import { communityRoutes } from '../community/routes';
import { componentRoutes } from '../components/routes';
import { fuelRoutes } from '../fuel/routes';
import { goodsRoutes } from '../goods/routes';
import { homeRoutes } from '../mall/home/routes';
import { hotelRoutes } from '../hotel/routes';
import { specialHotelRoutes } from '../hotel-special/routes';
import { mallRoutes } from '../mall/routes';
import { memberRoutes } from '../member/routes';
import { ordersRoutes } from '../orders/routes';
import { travelRoutes } from '../travel/routes';
import { walletRoutes } from '../wallet/routes';
import { travelBookingRoutes } from '../travel-booking/routes';
import { shellRoutes } from './shellRoutes';

/** The parts of the app that have screens. For the browser each has a line in parts.web.ts as well. */
export const parts = {
  shell: () => shellRoutes,
  components: () => componentRoutes,
  account: () => accountRoutes,
  member: () => memberRoutes,
  home: () => homeRoutes,
  mall: () => mallRoutes,
  goods: () => goodsRoutes,
  checkout: () => checkoutRoutes,
  orders: () => ordersRoutes,
  travel: () => travelRoutes,
  travelBooking: () => travelBookingRoutes,
  hotel: () => hotelRoutes,
  hotelSpecial: () => specialHotelRoutes,
  community: () => communityRoutes,
  wallet: () => walletRoutes,
  fuel: () => fuelRoutes,
};
