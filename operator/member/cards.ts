/*
 * Binds plastic cards to members and describes the elite and expert cards they hold. Binding notes
 * the number in a shared map and gives the membership through `giveCard`; the elite card later
 * reads its number from that map and its end from the paid orders.
 */
import { cardOffers, cardOrdersOf, giveCard } from './cardOrders';
import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Member } from '../people/member';

/** Plastic cards by their number, with the member each is bound to. */
const plasticCards = slice(() => new Map<string, number>());

export function bindCard(state: State, member: Member, number: string): void {
  const bound = state.get(plasticCards);
  // Both checks stand before the first change, so a refused number is neither noted nor gives a
  // card.
  if (!/^\d{8,16}$/.test(number)) throw new Refusal('卡号不存在，请核对后重试');
  if (bound.has(number)) throw new Refusal('该卡已被绑定');
  bound.set(number, member.id);
  giveCard(member.id, state);
}

/**
 * A bound number goes first. Otherwise one is formed from the id: 10001 becomes 886600010001.
 */
const numberOf = (state: State, { id }: Member) =>
  [...state.get(plasticCards)].find(([, memberId]) => memberId === id)?.[0] ?? `8866${String(id).padStart(8, '0')}`;

/** The elite card of a member, valid for a year from the day it was paid. */
export function eliteCard(state: State, member: Member) {
  if (!member.isCard) return { cardNumber: '', cardImg: cardOffers[0]?.image, levelData: '' };
  // Without a paid order, as after binding a plastic card, the year is counted from the present
  // time.
  const paid = cardOrdersOf(state, member.id).find((order) => order.paid)?.paidAt ?? state.clock.now();
  const end = new Date(paid);
  // A card paid on 29 February ends on 1 March, since the next year lacks that day.
  end.setFullYear(end.getFullYear() + 1);
  return { cardNumber: numberOf(state, member), cardImg: cardOffers[0]?.image, levelData: state.clock.dayOf(end) };
}

/**
 * Either sign is enough: type 2 on the member, or a paid order for card type 2. An undefined
 * member holds none.
 */
export const holdsExpertCard = (state: State, member: Member | undefined) =>
  member !== undefined &&
  (member.typeId === 2 || cardOrdersOf(state, member.id).some(({ paid, detail }) => paid && detail.cardType === 2));

/**
 * The picture is the same in both cases; the empty number marks a member without the card. For
 * 10001 the number is MD00010001.
 */
export const expertCard = (state: State, member: Member) =>
  holdsExpertCard(state, member)
    ? { amanImage: cardOffers[1]?.image, amanNumber: `MD${String(member.id).padStart(8, '0')}` }
    : { amanImage: cardOffers[1]?.image, amanNumber: '' };
