import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { hash } from '../pictures/palette';
import { departuresOf, type Departure } from './departures';
import type { Region, Trip } from './stock/region';
import { regions } from './stock/regions';

/** Where tours start from, and what that adds to the price. */
const departCities: Record<string, number> = { 北京: 0, 上海: 60, 杭州: 80, 广州: 120, 成都: 160 };

/** A way to make the journey, with its own days, price and dates. */
export interface Journey {
  id: number;
  name: string;
  days: number;
  /** Per adult, before coins are taken off. */
  price: number;
}

export interface Tour {
  id: number;
  code: string;
  trip: Trip;
  region: Region;
  departCity: string;
  price: number;
  journeys: Journey[];
  /** How often it was booked; the order of most lists. */
  popularity: number;
}

export interface FoundDeparture {
  tour: Tour;
  journey: Journey;
  departure: Departure;
}

function createTour(region: Region, trip: Trip, number: number, [departCity, extra]: [string, number], place: number): Tour {
  const id = 1000 + number * 10 + place;
  const price = trip.price + extra;
  const ways: [string, number, number][] = [
    [`${trip.route.slice(0, 3).join('')} ${trip.days} 日`, 0, 0],
    ...(trip.variants ?? []),
  ];
  return {
    id,
    code: region.code + String((id * 37) % 10_000).padStart(4, '0'),
    trip,
    region,
    departCity,
    price,
    journeys: trip.resting
      ? []
      : ways.map(([name, days, more], index) => ({
          id: id * 10 + index,
          name,
          days: trip.days + days,
          price: price + more,
        })),
    popularity: hash(trip.name) % 1000,
  };
}

/** All tours, and the places that are left on them. Bookings take places with `take`. */
export class Tours {
  readonly list: Tour[] = regions
    .flatMap((region) => region.trips.map((trip) => ({ region, trip })))
    .flatMap(({ region, trip }, number) =>
      Object.entries(departCities).map((city, place) => createTour(region, trip, number, city, place)),
    );
  /** Travellers by departure. */
  private taken = new Map<number, number>();

  constructor(private readonly state: State) {}

  find(id: number | string): Tour | undefined {
    return this.list.find((tour) => tour.id === Number(id));
  }

  get(id: number | string): Tour {
    const tour = this.find(id);
    if (!tour) throw new Refusal('线路已下架');
    return tour;
  }

  departures(journey: Journey): Departure[] {
    return departuresOf(journey, this.state.clock).map((departure) => ({
      ...departure,
      left: Math.max(0, departure.left - (this.taken.get(departure.id) ?? 0)),
    }));
  }

  departure(id: number | string): FoundDeparture {
    for (const tour of this.list)
      for (const journey of tour.journeys) {
        // A departure's number begins with that of its journey.
        if (!String(id).startsWith(String(journey.id))) continue;
        const departure = this.departures(journey).find((one) => one.id === Number(id));
        if (departure) return { tour, journey, departure };
      }
    throw new Refusal('该团期已下架，请选择其他日期');
  }

  take(departureId: number, people: number): void {
    if (this.departure(departureId).departure.left < people) throw new Refusal('余位不足，请选择其他日期');
    this.taken.set(departureId, (this.taken.get(departureId) ?? 0) + people);
  }
}

export const tours = slice((state) => new Tours(state));
