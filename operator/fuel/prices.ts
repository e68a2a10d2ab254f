/*
 * Works out what a fill costs a member. The reduction depends on the orders already paid, so the
 * same fill can cost more once the reduced ones are used up.
 */
import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import { fuelOrdersOf, statusOf } from './fuelOrders';
import type { Grade } from './fuels';
import type { Station } from './stations';

/**
 * Only paid fills count, not unpaid, cancelled or refunded ones. With three paid the next is still
 * reduced; with four it is not.
 */
const freeFills = 4;
const two = (value: number) => Math.round(value * 100) / 100;

/** Card holders always save; others for their first fills. */
const saves = (member: Member, state: State) =>
  member.rank > 0 || fuelOrdersOf(state, member.id).filter((order) => statusOf(order, state) === 1).length < freeFills;

export function unitPrice(station: Station, grade: Grade, member: Member, state: State) {
  const saving = saves(member, state) ? station.saving : 0;
  return { price: two(grade.price - saving), listPrice: grade.price, saving };
}

/** The pump counts at its own price; the reduction comes off the sum. */
export function quote(station: Station, grade: Grade, money: number, member: Member, state: State) {
  if (money > 5000) throw new Refusal('单次加油金额最多5000元');
  const { price, listPrice, saving } = unitPrice(station, grade, member, state);
  const paid = Math.max(0, money);
  // 200 yuan at 7.62 with 0.64 off gives 200 × 0.64 / 7.62 = 16.80 off, so 183.20 is paid for
  // 26.25 litres.
  const plummets = two((paid * saving) / listPrice);
  return {
    payAmount: two(paid - plummets).toFixed(2),
    litre: two(paid / listPrice).toFixed(2),
    plummets: plummets.toFixed(2),
    price: two(paid).toFixed(2),
    gun: listPrice.toFixed(2),
    discount: price.toFixed(2),
    consumeReward: '0.00',
  };
}
