/*
 * Fills the order list of one member with sample tour orders, in each state an order can show.
 * Each seed picks a tour, is priced by tourTotal like a real booking, and is stored through
 * state.orders. It takes no places from the departure. The work hangs on a slice, so seedOrders
 * can be called before every read.
 */
import { slice, type State } from '../kernel/state';
import { stampWorth } from '../travel/members';
import { coinsFor } from '../travel/records';
import { tours } from '../travel/Tours';
import { tourOrder, tourTotal } from './tourOrder';
import { travellers } from './travellers';

type Seed = {
  daysAgo: number;
  adults: number;
  children?: number;
  byCoins?: true;
  byStamps?: true;
  /**
   * Left out for a paid order; open still waits for payment, closed was cancelled.
   */
  state?: 'open' | 'closed';
};

/**
 * The nine older trips have 1, 2 and 3 adults in turn, and only the one 34 days ago used coins.
 */
const seeds: Seed[] = [
  { daysAgo: 0, adults: 2, children: 1, byCoins: true, state: 'open' },
  { daysAgo: 2, adults: 3, byCoins: true },
  { daysAgo: 6, adults: 2, byStamps: true },
  { daysAgo: 11, adults: 1, state: 'closed' },
  ...[19, 34, 52, 71, 88, 120, 151, 190, 233].map((daysAgo, index) => ({
    daysAgo,
    adults: 1 + (index % 3),
    byCoins: index === 1 || undefined,
  })),
];

/** The card holder travels a lot. Made on first use, like all seeds. */
const seeded = slice((state) => {
  const memberId = 10_001;
  const all = state.get(tours);
  const people = state.get(travellers).get(memberId) ?? [];
  const grownUps = people.filter(({ touristType }) => touristType === 0);
  const young = people.filter(({ touristType }) => touristType === 1);
  // Each condition is relied on below: journeys[0] must exist, and a seed by coins needs coins to
  // take off. At least one tour must pass, or the index into the list is not a number.
  const bookable = all.list.filter((tour) => tour.departCity === '北京' && tour.journeys.length > 0 && coinsFor(tour) > 0);

  seeds.forEach(({ daysAgo, adults, children = 0, byCoins, byStamps, state: phase }, index) => {
    const tour = bookable[index % bookable.length]!;
    const journey = tour.journeys[0]!;
    // A child price above 0 is needed because the first seed brings a child.
    const departure = all.departures(journey).find(({ child }) => child > 0)!;
    // Booked three weeks ahead.
    const found = { tour, journey, departure: { ...departure, day: state.clock.day(21 - daysAgo) } };
    const total = tourTotal(found, adults, children);
    const coins = byCoins ? coinsFor(tour) : 0;
    const hourAgo = state.clock.now() - 3_600_000;
    // Today's order is an hour old, since a fixed time of day could still lie ahead. The others
    // spread between 9 and 21 o'clock: index 4 gives 16:08.
    const createdAt = daysAgo === 0 ? hourAgo : state.clock.moment(-daysAgo, 9 + ((index * 5) % 13), (index * 17) % 60).getTime();
    const order = state.orders.create(tourOrder, {
      title: tour.trip.name,
      amount: byStamps ? 0 : total - coins,
      memberId,
      createdAt,
      paidAt: phase ? undefined : createdAt + 60_000,
      detail: {
        found,
        name: tour.trip.name,
        adults,
        children,
        total,
        coins,
        stamps: byStamps ? Math.floor(total / stampWorth) + 1 : 0,
        contact: { name: '林小满', tel: '13800000001', email: 'xiaoman@example.com' },
        travellers: [...grownUps.slice(0, adults), ...young.slice(0, children)],
      },
    });
    // Set on the order after it is made, so create must return the stored object.
    order.closed = phase === 'closed';
  });
  return true;
});

export const seedOrders = (state: State): void => void state.get(seeded);
