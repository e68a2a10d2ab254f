import { travellers } from '../operator/travel-booking/travellers';
import { departureRecord } from '../operator/travel/records';
import { tours } from '../operator/travel/Tours';
import { readTourist } from '../src/travel-booking/shared/tourist';
import { readDeparture } from '../src/travel/shared/booking';
import type { TestApp } from './testApp';

/** A tour with its date, party and travellers chosen by the member who is logged in, ready to be confirmed. */
export function tourBooking(app: TestApp, { adults = 1, children = 1, available = 0 } = {}) {
  const { state } = app.operator;
  const all = state.get(tours);
  const tour = all.get(1010);
  const journey = tour.journeys[0]!;
  const departure = all.departures(journey).find(({ child, left }) => child > 0 && left > 5)!;
  const book = (state.get(travellers).get(Number(app.appStore.id)) ?? []).map((row) => readTourist({ ...row }));
  return {
    outDate: readDeparture(departureRecord({ tour, journey, departure })),
    title: tour.trip.name,
    dayNum: journey.days,
    adultCount: adults,
    childrenCount: children,
    adultOutManArray: book.filter(({ touristType }) => touristType === 0).slice(0, adults),
    childrenOutManArray: book.filter(({ touristType }) => touristType === 1).slice(0, children),
    linkMan: { name: '周远', phone: '138 0000 0002', email: '' },
    item: {},
    deductionPrice: 40,
    isLeader: 0,
    leaderId: '',
    memberLevelInfo: available ? { available } : {},
    info: {},
    couponId: 0,
    mcid: 0,
    typeid: 0,
  };
}
