import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { activityPrice, findActivity, needLeft, sellInActivity, type Activity } from '../mall/activities';
import { catalogue } from '../mall/catalogue';
import type { Goods, Sku } from '../mall/goods';
import { placeOrder, type Item } from '../orders/checkout';
import type { MallOrder } from '../orders/mallOrder';
import type { Order } from '../pay/orders';

export function needActivity(state: State, id: number): Activity {
  const activity = findActivity(state, id);
  if (!activity) throw new Refusal('活动已结束');
  return activity;
}

/** A sku of the goods on sale, at the price of the sale. */
export function saleItem(state: State, activity: Activity, skuId: number, number: number): Item {
  const { goods, sku } = state.get(catalogue).sku(skuId);
  if (goods !== activity.goods) throw new Refusal('商品不在活动中');
  if (!Number.isInteger(number) || number < 1 || number > 10) throw new Refusal('每单限购1至10件');
  return { skuId, number, price: activityPrice(activity, sku) };
}

export const skuOf = (goods: Goods, skuId: number): Sku => goods.skus.find(({ id }) => id === skuId) ?? goods.skus[0]!;

/** An order in a sale. Its pieces are sold until it is cancelled. */
export function placeSaleOrder(
  state: State,
  memberId: number,
  activity: Activity,
  item: Item,
  addressId: string,
  type: MallOrder['type'],
): Order<MallOrder> {
  needLeft(activity, item.number);
  const cancelled = () => sellInActivity(state, activity, -item.number);
  const order = placeOrder(state, memberId, [item], { addressId, type, sale: { activityId: activity.id, cancelled } });
  sellInActivity(state, activity, item.number);
  return order;
}
