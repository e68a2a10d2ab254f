import { addDays, nightsBetween, weekdayOf } from '../../src/core/util/days';
import type { Plan, RoomType } from './rooms';

/** The nights of a stay by their dates; none when the days make no stay. */
export function nightsOf(arrival: string, departure: string): string[] {
  const count = nightsBetween(arrival, departure);
  if (!(count > 0 && count <= 60)) return [];
  return Array.from({ length: count }, (_night, index) => addDays(arrival, index));
}

/** Friday and Saturday nights cost more. */
const dayFactor = (night: string) => ([5, 6].includes(weekdayOf(night)) ? 1.15 : 1);

export interface StayPrice {
  /** One room for one night, on average: a whole amount that times the nights gives the sum. */
  average: number;
  nights: { date: string; price: number }[];
}

export function priceOf(room: RoomType, plan: Pick<Plan, 'factor'>, nights: string[]): StayPrice {
  const base = room.hotel.price * room.factor * plan.factor;
  const prices = nights.map((night) => Math.round(base * dayFactor(night)));
  const sum = prices.reduce((total, price) => total + price, 0);
  const average = Math.round(sum / Math.max(1, nights.length));
  return {
    average,
    // What rounding took or gave is settled with the last night.
    nights: nights.map((date, index) => ({
      date,
      price: (prices[index] ?? 0) + (index === nights.length - 1 ? average * nights.length - sum : 0),
    })),
  };
}
