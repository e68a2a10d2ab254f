import type { State } from '../kernel/state';
import { activitiesOf, type Activity, type ActivityKind } from '../mall/activities';
import { groupSize } from '../mall/groups';
import { firstSku } from '../mall/rows';
import { homeAddress } from '../orders/addresses';
import type { MallOrder } from '../orders/mallOrder';
import type { Order } from '../pay/orders';
import { friendCuts, placeBargainOrder, startBargain } from './bargains';
import { placeSaleOrder, saleItem } from './saleOrder';
import { findGroup, friendJoins, joinWhenPaid } from './teams';

const hour = 3_600_000;

/** What the card holder has bought with others so far: groups and bargains that run, went well, or came to nothing. */
export function seedSales(state: State, memberId: number): void {
  const area = String(homeAddress.addressId);
  const plenty = (kind: ActivityKind) => activitiesOf(state, kind).filter(({ left }) => left > 9);

  /** Long ago, so that today's news and earnings know nothing of it. */
  const paid = (order: Order<MallOrder>) => {
    Object.assign(order, { paid: true, paidAt: order.createdAt });
    order.detail.sale!.paid?.();
  };

  const groupOf = (activity: Activity, hours: number, friends: number) => {
    const order = placeSaleOrder(state, memberId, activity, saleItem(state, activity, firstSku(activity.goods).id, 1), area, 2);
    joinWhenPaid(state, activity, order, 0);
    paid(order);
    const group = findGroup(state, order.detail.sale!.foundId!)!;
    for (let friend = 0; friend < friends; friend++) friendJoins(state, group);
    group.until -= hours * hour;
    state.orders.moveBack(order, hours * hour);
    return order;
  };
  const [first, second, third] = plenty('group').filter((activity) => groupSize(activity) === 3);
  groupOf(first!, 2, 1);
  const done = groupOf(second!, 120, 2);
  Object.assign(done.detail, { shipsAt: done.createdAt + 5 * hour, received: true });
  groupOf(third!, 200, 0);

  const [running, bought] = plenty('bargain');
  const now = startBargain(state, running!, memberId, firstSku(running!.goods).id);
  const then = startBargain(state, bought!, memberId, firstSku(bought!.goods).id);
  for (const bargain of [now, now, now, then, then]) friendCuts(state, bargain);
  now.until -= 5 * hour;
  const order = placeBargainOrder(state, then, area);
  paid(order);
  state.orders.moveBack(order, 60 * hour);
  then.orderNumber = order.number;
  order.detail.shipsAt = order.createdAt + 5 * hour;
}
