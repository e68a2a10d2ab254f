import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Activity } from '../mall/activities';
import { allGroups, friendNames, groupSize, openGroups, type Group } from '../mall/groups';
import { hash } from '../pictures/palette';
import { giveBack, mallOrder, shipping, type MallOrder } from '../orders/mallOrder';
import type { Order } from '../pay/orders';
import { needActivity } from './saleOrder';

const day = 86_400_000;

/** What became of a group, as every page numbers it. 0 stands for an order that is in none yet. */
export const TeamState = { none: 0, running: 1, full: 2, failed: 3 } as const;

export const findGroup = (state: State, id: number) => allGroups(state).find((group) => group.id === id);

export function teamState(state: State, group: Group | undefined): number {
  if (!group) return TeamState.none;
  if (group.people.length >= groupSize(needActivity(state, group.activityId))) return TeamState.full;
  return group.until > state.clock.now() ? TeamState.running : TeamState.failed;
}

export const secondsLeft = (state: State, until: number) => Math.max(0, Math.ceil((until - state.clock.now()) / 1000));

/** Who wants to join must find the group open, and not be in it. */
export function needOpenGroup(state: State, activity: Activity, id: number, memberId?: number): Group {
  const group = openGroups(state, activity).find((one) => one.id === id);
  if (!group) throw new Refusal('该团已满员或已结束，请参加其他团');
  if (memberId && group.people.some((person) => person.id === memberId)) throw new Refusal('您已在该团中');
  return group;
}

/** The parcels of a group leave once it is complete. */
function enter(state: State, group: Group, person: Group['people'][number]): void {
  group.people.push(person);
  if (teamState(state, group) !== TeamState.full) return;
  for (const { paid, detail } of state.orders.all(mallOrder)) {
    if (paid && detail.sale?.foundId === group.id) detail.shipsAt = state.clock.now() + state.get(shipping).delay;
  }
}

/** A paid order puts its member into the group. One that has filled up meanwhile makes them begin their own. */
export function joinWhenPaid(state: State, activity: Activity, order: Order<MallOrder>, foundId: number): void {
  const sale = order.detail.sale!;
  sale.foundId = foundId || undefined;
  sale.paid = () => {
    const { id, nickName, avatar } = state.members.byId(order.memberId)!;
    order.detail.shipsAt = undefined;
    let group = openGroups(state, activity).find((one) => one.id === foundId);
    if (!group) {
      group = {
        id: Math.max(...allGroups(state).map((one) => one.id)) + 1,
        activityId: activity.id,
        people: [],
        until: state.clock.now() + day,
      };
      allGroups(state).push(group);
    }
    sale.foundId = group.id;
    enter(state, group, { id, name: nickName, avatar });
  };
  sale.isOff = () => order.paid && teamState(state, findGroup(state, sale.foundId ?? 0)) === TeamState.failed;
  state.when(sale.isOff, () => giveBack(order, state));
}

const friends = slice(() => ({ count: 0 }));

/** Somebody whom a member has invited. */
export function nextFriend(state: State): { name: string; avatar: string } {
  const number = state.get(friends).count++;
  return { name: friendNames[number % friendNames.length]!, avatar: `/pictures/avatar/${hash(`friend ${number}`) % 40}.svg` };
}

export const friendJoins = (state: State, group: Group) =>
  enter(state, needOpenGroup(state, needActivity(state, group.activityId), group.id), nextFriend(state));
