/*
 * Gives one member a history of hotel orders and looks orders up. The seeds tell days relative to
 * today, and the slice turns them into orders in state.orders, where those made by requests lie
 * too. Both lookups touch the slice first; without that, the seeded orders would be absent until
 * something else had made them.
 */
import { slice, type State } from '../kernel/state';
import { hotels } from './catalogue';
import { bookedRoom, hotelOrder, type HotelOrder } from './hotelOrder';
import { hourPlans } from './hourPlans';
import { nightsOf, priceOf } from './prices';
import { roomsOf } from './rooms';

/**
 * Without a state the order is a paid one; inDays is negative for stays in the past.
 */
type Seed = { product?: HotelOrder['product']; inDays: number; nights: number; state?: 'open' | 'closed' | 'refunding' };

/**
 * The last six repeat 1, 2 and 3 nights.
 */
const seeds: Seed[] = [
  { inDays: 9, nights: 2 },
  { inDays: 16, nights: 1, state: 'open' },
  { inDays: 5, nights: 1, state: 'refunding' },
  { product: 'overseas', inDays: 30, nights: 3 },
  { inDays: -12, nights: 2 },
  { product: 'hour', inDays: -20, nights: 1, state: 'closed' },
  ...[34, 61, 90, 128, 170, 233].map((daysAgo, index) => ({ inDays: -daysAgo, nights: 1 + (index % 3) })),
];

/** The card holder travels a lot. Made on first use, like all seeds. */
const seeded = slice((state) => {
  const { clock, members, orders } = state;
  const { id: memberId, name: linkman, mobile } = members.byId(10_001)!;
  seeds.forEach(({ product = 'room', inDays, nights, state: phase }, index) => {
    const sold = hotels.filter(({ city }) => city.isGat === (product === 'overseas' ? 2 : 0));
    // Steps of seven spread the orders over the catalogue, and the remainder keeps the index in
    // range: with 30 hotels, index 5 picks number 5.
    const hotel = sold[(index * 7) % sold.length]!;
    const rooms = roomsOf(hotel);
    const room = rooms[index % rooms.length];
    const stay = { arrival: clock.day(inDays), departure: clock.day(inDays + nights) };
    const [byTheHour] = product === 'hour' ? hourPlans(hotel) : [];
    // The average times the nights is exactly the sum of the nightly prices, since priceOf settles
    // rounding in the last night.
    const nightly = priceOf(room!, room!.plans[0]!, nightsOf(stay.arrival, stay.departure)).average;
    const total = byTheHour?.vipPrice ?? nightly * nights;
    // Ordered three days before arrival, but yesterday at the latest: a stay in 9 days was ordered
    // yesterday, one 12 days ago was ordered 15 days ago. The hour falls between 9 and 21.
    const createdAt = clock.moment(Math.min(inDays - 3, -1), 9 + ((index * 5) % 13), (index * 17) % 60).getTime();
    const order = orders.create(hotelOrder, {
      title: hotel.name,
      amount: total,
      memberId,
      createdAt,
      paidAt: phase === 'open' || phase === 'closed' ? undefined : createdAt + 60_000,
      detail: {
        product,
        ...bookedRoom(byTheHour ? rooms[0]! : room!),
        ...stay,
        hours: byTheHour && ['14:00', `${14 + byTheHour.stayTime}:00`],
        rooms: 1,
        linkman,
        mobile,
        total,
        payWay: '微信支付',
        refundAsked: phase === 'refunding',
      },
    });
    order.closed = phase === 'closed';
  });
  // The value is a mere marker; the orders themselves are in state.orders.
  return true;
});

export function hotelOrdersOf(state: State, memberId: number) {
  state.get(seeded);
  return state.orders.of(hotelOrder, memberId);
}

export function findHotelOrder(state: State, number: string, memberId: number) {
  state.get(seeded);
  return state.orders.get(hotelOrder, number, memberId);
}
