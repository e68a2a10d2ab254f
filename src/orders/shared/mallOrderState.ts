import type { OrderState } from '../../components/orders/OrderHead';
import type { OrderTone } from '../../components/orders/OrderCard';

/** The states of the mall's normal orders. Activity orders swap 2 and 3. */
export const MallOrderState = { unpaid: 0, paid: 1, cancelled: 2, shipped: 3, completed: 4 } as const;

const names: Record<number, { list: string; detail: string } | undefined> = {
  [MallOrderState.unpaid]: { list: '等待买家付款', detail: '等待买家付款' },
  [MallOrderState.paid]: { list: '已支付', detail: '等待卖家发货' },
  [MallOrderState.cancelled]: { list: '已取消', detail: '已取消' },
  [MallOrderState.shipped]: { list: '待收货', detail: '卖家已发货' },
  [MallOrderState.completed]: { list: '交易成功', detail: '交易成功' },
};

export const listText = (orderState: number): string => names[orderState]?.list ?? '';
export const detailTitle = (orderState: number): string => names[orderState]?.detail ?? '交易成功';

/** How a list colours a state: whether it waits for the member, went well or is over. */
export function toneOf(orderState: number): OrderTone {
  if (orderState === MallOrderState.unpaid) return 'act';
  return orderState === MallOrderState.cancelled ? 'over' : 'done';
}

export type OrderAction = 'redeemCodes' | 'pay' | 'confirmReceipt';

/** What stands beside the state of an order's page. */
export const statePictures: Record<number, OrderState['picture']> = {
  [MallOrderState.unpaid]: 'pay',
  [MallOrderState.paid]: 'pack',
  [MallOrderState.shipped]: 'way',
  [MallOrderState.completed]: 'done',
};

/** The kind of order whose goods come as codes. */
const redeemable = 6;

/** What a member can do with an order now; the most wanted comes last, at the right. */
export function offeredActions({ orderState, orderType }: { orderState: number; orderType: number }): OrderAction[] {
  const { unpaid, shipped, completed } = MallOrderState;
  const actions: OrderAction[] = [];
  if (orderType === redeemable && (orderState === shipped || orderState === completed)) actions.push('redeemCodes');
  if (orderState === unpaid) actions.push('pay');
  if (orderState === shipped) actions.push('confirmReceipt');
  return actions;
}
