/** @jest-environment node */
import { askOperator } from '../test/askOperator';
import { talks } from './community/chat/Talks';
import { createOperator } from './createOperator';
import { cardOrdersOf, createCardOrder } from './member/cardOrders';
import { parcelsOf } from './member/gifts';
import { ordersOf } from './orders/seeds';
import { demo } from './people/seeds';
import { seedOrders } from './travel-booking/seedOrders';
import { tourOrder } from './travel-booking/tourOrder';
import { departureRecord } from './travel/records';
import { tours } from './travel/Tours';
import { accountOf } from './wallet/account';
import { coinMoves } from './wallet/coins';
import { invitedBy, invitedByThem } from './wallet/team';

const { cardHolder, inviter, withoutCard } = demo;

// Moments at which seeded dates easily go wrong: two minutes into a year nearly all of "today"
// still lies ahead, and 29 February has no counterpart in the year before. Months count from 0, so
// 4 is May.
describe.each([
  ['at noon', new Date(2026, 4, 20, 12, 30)],
  ['right after midnight of the new year', new Date(2027, 0, 1, 0, 2)],
  ['on 29 February', new Date(2028, 1, 29, 23, 58)],
])('%s', (_when, date) => {
  // The tests of one date share this operator, so what one of them changes in the state is there
  // for the next.
  const { state } = createOperator({ now: () => date.getTime() });

  test.each([cardHolder, inviter])('the past of $mobile fits together', ({ id }) => {
    const member = state.members.byId(id)!;
    const moves = coinMoves(state, member);
    // Earned coins count up and all other kinds down, so the history has to add up to the balance
    // shown.
    expect(moves.reduce((sum, { kind, number }) => sum + (kind === 'earned' ? number : -number), 0)).toBe(member.coins);
    expect(moves.every(({ at, number }) => at < date.getTime() && number > 0)).toBe(true);

    const team = [...invitedBy(state, id), ...invitedByThem(state, id)];
    // Incomes are matched to people by name and avatar joined together, so two team members
    // sharing both would fall into one entry.
    const joined = new Map(team.map((person) => [person.name + person.avatar, person.joinedAt]));
    // The negated comparison also catches strangers: a name missing from the map gives undefined,
    // `undefined < at` is false, and the income lands in the list that must be empty.
    const early = accountOf(state, member).incomes.filter(({ name, avatar, at }) => !(joined.get(name + avatar)! < at));
    expect(early).toEqual([]);
    // Nobody may have joined before their own inviter. If the inviter is not in the team, as with
    // the member at its head, the 0 lets the person pass.
    expect(team.filter((one) => one.joinedAt < (team.find((other) => other.id === one.inviterId)?.joinedAt ?? 0))).toEqual([]);
    const talked = state.get(talks).sessions(id);
    // No conversation may have a last message from before the other one joined; peers outside the
    // team pass by the same 0.
    expect(talked.filter(({ peer, last }) => last.time < (team.find((one) => one.id === peer)?.joinedAt ?? 0))).toEqual([]);
  });

  test('coins that paid for a tour have left the purse on that day', () => {
    // Has to come first, because the orders and the coin moves are both read from this state.
    seedOrders(state);
    const paid = state.orders.of(tourOrder, cardHolder.id).filter(({ detail, paid: isPaid }) => isPaid && detail.coins > 0);
    const spent = coinMoves(state, state.members.byId(cardHolder.id)!).filter(({ kind }) => kind === 'spent');
    const facts = (content: string, number: number, at: number) => [content, number, state.clock.dayOf(at)];
    // Compares the day, not the exact time, but the order of the two lists counts: each paid tour
    // must meet its own move at the same position.
    expect(paid.map(({ title, detail, paidAt }) => facts(`${title} 抵扣`, detail.coins, paidAt!))).toEqual(
      spent.map(({ content, number, at }) => facts(content, number, at)),
    );
  });
});

test('orders tell their day by their number, and gifts came with the card', () => {
  const { state } = createOperator();
  for (const { id } of [cardHolder, inviter]) {
    const orders = [...parcelsOf(state, id), ...ordersOf(state, id)];
    // Turns 2026-05-20 into 20260520, the form in which an order number begins.
    const days = orders.map(({ createdAt }) => state.clock.dayOf(createdAt).replaceAll('-', ''));
    expect(orders.map(({ number }) => number.slice(0, 8))).toEqual(days);
    // Takes the first paid card order; the member must have one, or reading its date below fails.
    const [card] = cardOrdersOf(state, id).filter(({ paid }) => paid);
    expect(parcelsOf(state, id).filter(({ createdAt }) => createdAt < card!.createdAt)).toEqual([]);
  }
});

test('the member price of a tour is what is left to pay after the coins', () => {
  const { state } = createOperator();
  const all = state.get(tours);
  for (const tour of all.list)
    for (const journey of tour.journeys) {
      const [departure] = all.departures(journey);
      const { adultPrice, discounts, deductionPrice } = departureRecord({ tour, journey, departure: departure! });
      // Despite its name, `discounts` is the price that remains: with 1000 for an adult and 200
      // paid in coins it has to be 800.
      expect(adultPrice - deductionPrice).toBe(discounts);
    }
});

test('who has got a card no longer pays for an earlier order of it', async () => {
  const op = createOperator();
  const [earlier] = cardOrdersOf(op.state, withoutCard.id);
  // Pays a second, new card order while the earlier one is still open; that payment is what must
  // close the earlier one.
  op.state.orders.pay(createCardOrder(op.state, withoutCard.id, 1, 1).number);
  const ask = askOperator(op, withoutCard.id);
  // Checked from both sides: the app is told that the order is closed, and the order book itself
  // refuses to take payment for it.
  expect(await ask('main/app/member/orderDetail', { orderNo: earlier!.number })).toMatchObject({ statusDesc: '已关闭' });
  expect(() => op.state.orders.payable(earlier!.number)).toThrow('订单已关闭');
});
