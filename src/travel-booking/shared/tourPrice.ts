import { cents } from '../../core/util/money';
import type { DepartureStock } from '../../travel/shared/booking';

export type Party = { adultCount: number; childrenCount: number };
type Prices = Pick<DepartureStock, 'adultPrice' | 'childPrice' | 'roomChargePrice'>;

/** An odd number of adults leaves one without a room mate, who pays for that. */
export const hasSingleRoom = ({ adultCount }: Party): boolean => adultCount % 2 === 1;

/** What a tour costs, in cents. */
export function tourPrice({ adultPrice, childPrice, roomChargePrice }: Prices, party: Party): number {
  const room = hasSingleRoom(party) ? cents(roomChargePrice) : 0;
  return cents(adultPrice) * party.adultCount + cents(childPrice) * party.childrenCount + room;
}

const stampWorth = 120_00;

/** Stamps taken for a total, and what they are worth. One more than needed is asked for even sums. */
export function stampsFor(total: number, held: number): { count: number; worth: number } {
  const count = Math.min(held, Math.floor(total / stampWorth) + 1);
  return { count, worth: Math.min(total, count * stampWorth) };
}
