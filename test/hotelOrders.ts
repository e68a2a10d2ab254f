import { hotelOrder } from '../operator/hotel/hotelOrder';
import type { TestApp } from './testApp';

/** The hotel orders of today, the newest first; the card holder has older ones. */
export const newHotelOrders = ({ operator: { state } }: Pick<TestApp, 'operator'>) =>
  state.orders.all(hotelOrder).filter(({ createdAt }) => createdAt >= state.clock.moment(0).getTime());
