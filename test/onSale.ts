import { placeSaleOrder, saleItem } from '../operator/activities/saleOrder';
import { joinWhenPaid } from '../operator/activities/teams';
import { activitiesOf, type Activity, type ActivityKind } from '../operator/mall/activities';
import { groupSize } from '../operator/mall/groups';
import { firstSku } from '../operator/mall/rows';
import type { TestApp } from './testApp';

/** A goods of which a running sale has plenty; its groups take three people. */
export function onSale({ operator: { state } }: TestApp, kind: ActivityKind) {
  const isGood = (one: Activity) => one.phase === 0 && one.left > 9 && (kind !== 'group' || groupSize(one) === 3);
  const activity = activitiesOf(state, kind).find(isGood)!;
  const { id, goods } = activity;
  return { activity, activityId: String(id), goodsId: String(goods.id), skuId: String(firstSku(goods).id) };
}

/** A member has ordered to begin a group, and not paid yet. */
export function startGroup(app: TestApp) {
  const { id } = app.logIn('13800000002');
  const { activity, skuId } = onSale(app, 'group');
  const { state } = app.operator;
  const order = placeSaleOrder(state, id, activity, saleItem(state, activity, Number(skuId), 1), '503', 2);
  joinWhenPaid(state, activity, order, 0);
  return order;
}
