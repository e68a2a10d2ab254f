import type { Clock } from '../kernel/clock';
import type { Catalogue } from './catalogue';
import { cents, type Goods, type Sku } from './goods';

const hours = 4;
const slotsOfDay = 24 / hours;
const two = (value: number) => String(value).padStart(2, '0');

/** The day has six sales of four hours; each sells its own goods, every day anew. */
interface FlashSlot {
  /** 1 to 6 by the hour, also the id of its activity. */
  id: number;
  start: Date;
  end: Date;
  /** -1 over, 0 running, 1 to come. */
  phase: -1 | 0 | 1;
}

/** The last sale, the running one and the next three. */
export function flashSlots(clock: Clock): FlashSlot[] {
  const current = Math.floor(new Date(clock.now()).getHours() / hours);
  return [-1, 0, 1, 2, 3].map((offset) => {
    const index = current + offset;
    return {
      id: ((index + slotsOfDay) % slotsOfDay) + 1,
      start: clock.moment(0, index * hours),
      end: clock.moment(0, (index + 1) * hours),
      phase: Math.sign(offset) as FlashSlot['phase'],
    };
  });
}

/** Every fifth goods of the catalogue takes part in some sale. */
const slotIdOf = (goods: Goods) => (goods.id % 5 === 3 ? (Math.floor(goods.id / 5) % slotsOfDay) + 1 : 0);

export const flashGoods = (catalogue: Catalogue, slotId: number) =>
  catalogue.onShelf().filter((goods) => slotIdOf(goods) === slotId);

export const flashPrice = (sku: Sku) => cents(Math.floor(sku.price * 8) / 10);

/** The sale that a goods is in now or will be in soon. */
export function flashSaleOf(goods: Goods, clock: Clock): FlashSlot | undefined {
  return flashSlots(clock).find((slot) => slot.phase >= 0 && slot.id === slotIdOf(goods));
}

/** What one piece costs at this moment. */
export function priceNow(goods: Goods, sku: Sku, clock: Clock): number {
  return flashSaleOf(goods, clock)?.phase === 0 ? flashPrice(sku) : sku.price;
}

/** "20:00", or with the day before it when that isn't today. */
export function slotTime(slot: FlashSlot, clock: Clock): string {
  const time = `${two(slot.start.getHours())}:00`;
  return slot.start >= clock.moment(1) ? `明日${time}` : time;
}
