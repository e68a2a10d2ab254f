/*
 * Holds the offers and orders for membership cards and hands the card over. A new order takes
 * title and price from its offer; once it is paid, the order kind gives the card and pays the
 * commission. Cards that come without an order go through the same `giveCard`, so the effects on
 * the member are alike. Reading goes through `cardOrdersOf`, which first makes sure that the
 * seeded orders exist.
 */
import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Order, OrderKind } from '../pay/orders';
import { demo } from '../people/seeds';
import { cardAge, moveCoins } from '../wallet/coins';
import { payCommission } from '../wallet/commission';

/**
 * `cardType` is the number of an offer, and it decides the price, the card given and which unpaid
 * orders close.
 */
export interface CardOrder {
  cardType: number;
  cardId: number;
}

/**
 * Keep the order: other code takes the elite picture from place 0 and the expert one from place 1.
 * Prices are strings here and become numbers when an order is made.
 */
export const cardOffers = [
  {
    cardType: 1,
    cardName: '精英卡',
    price: '299',
    image: '/pictures/memberCard/black.svg?text=精英卡|自购省钱 · 全年有效',
  },
  {
    cardType: 2,
    cardName: '达人卡',
    price: '399',
    image: '/pictures/memberCard/gold.svg?text=达人卡|分享赚钱 · 全年有效',
  },
];

export const cardOrder: OrderKind<CardOrder> = {
  name: 'card',
  paid(order, state) {
    giveCard(order.memberId, state, order.detail.cardType);
    payCommission(state, order, 'card');
  },
};

/** However the card came, nobody pays for it, or for a lesser one, again by mistake. */
export function giveCard(memberId: number, state: State, cardType = 1): void {
  const member = state.members.byId(memberId);
  if (!member) return;
  // Paying for type 2 closes the unpaid orders of types 1 and 2, while receiving type 1 leaves an
  // unpaid order of type 2 open as an upgrade. Paid orders are left as they are.
  for (const other of cardOrdersOf(state, memberId)) if (!other.paid && other.detail.cardType <= cardType) other.closed = true;
  // Must stay above the assignment, which lifts the rank to at least 1. After it no one would
  // count as new and the 600 coins would never be given.
  if (!member.rank) moveCoins(state, member, 600, '开卡赠送');
  // The maximum keeps a higher rank or type from being lowered. An expert card too raises `typeId`
  // just to 1, which is why `holdsExpertCard` also looks at the paid orders.
  Object.assign(member, { rank: Math.max(1, member.rank), isCard: 1, typeId: Math.max(1, member.typeId) });
}

export function findOffer(cardType: number) {
  const offer = cardOffers.find((one) => one.cardType === cardType);
  if (!offer) throw new Refusal('该会员卡暂未开放');
  return offer;
}

export function createCardOrder(state: State, memberId: number, cardType: number, cardId: number): Order<CardOrder> {
  // Refuses an unknown type before any order exists, and takes the price from the offer, not from
  // the request.
  const { cardName, price } = findOffer(cardType);
  return state.orders.create(cardOrder, {
    title: `Dovi会员${cardName}`,
    amount: Number(price),
    memberId,
    detail: { cardType, cardId },
  });
}

/** Some members have bought, or nearly bought, a card before. */
const seeds = slice((state) => {
  const detail = { cardType: 1, cardId: 1 };
  const at = (day: number, hour: number) => state.clock.moment(day, hour, 26).getTime();
  const order = { title: 'Dovi会员精英卡', amount: 299, detail };
  const expert = { title: 'Dovi会员达人卡', amount: 399, detail: { ...detail, cardType: 2 } };
  // The bought cards are `cardAge` days old and were paid 60 000 ms, one minute, after the order.
  const held = { createdAt: at(-cardAge, 7), paidAt: at(-cardAge, 7) + 60_000 };
  state.orders.create(cardOrder, { ...order, ...held, memberId: demo.cardHolder.id });
  state.orders.create(cardOrder, { ...expert, ...held, memberId: demo.inviter.id });
  // No `paidAt`, so this order is still to be paid: the holder of an elite card has an expert card
  // waiting.
  state.orders.create(cardOrder, { ...expert, memberId: demo.cardHolder.id, createdAt: at(-3, 20) });
  state.orders.create(cardOrder, { ...order, memberId: demo.withoutCard.id, createdAt: at(-1, 21) });
  // The value itself is not used; asking for the slice is what puts the orders in.
  return true;
});

export function cardOrdersOf(state: State, memberId: number): Order<CardOrder>[] {
  // Has to run before the orders are read, or the seeded ones would be missing. The seeds call
  // `orders.create` directly, since coming through here would ask for the slice while it is being
  // built.
  state.get(seeds);
  return state.orders.of(cardOrder, memberId);
}

export function findCardOrder(state: State, number: string, memberId: number): Order<CardOrder> {
  // Searches the member's own orders only, so a number of someone else gets the same refusal as
  // one that doesn't exist.
  const found = cardOrdersOf(state, memberId).find((order) => order.number === number);
  if (!found) throw new Refusal('订单不存在');
  return found;
}

/**
 * Paid is tested before closed, so an order that is both shows status 5. An amount of 299 is
 * written as 299.00. Name and phone are those the member has now, not those at the time of the
 * order.
 */
export function cardOrderRecord(order: Order<CardOrder>, state: State) {
  const member = state.members.byId(order.memberId);
  return {
    orderNo: order.number,
    title: order.title,
    addTime: state.clock.format(order.createdAt),
    price: order.amount.toFixed(2),
    status: order.paid ? 5 : order.closed ? 0 : 1,
    statusDesc: order.paid ? '已支付' : order.closed ? '已关闭' : '待支付',
    contacts: member?.name || member?.nickName,
    tel: member?.mobile,
  };
}
