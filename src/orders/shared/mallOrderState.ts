import type { OrderState } from '../../components/orders/OrderHead';
import type { OrderTone } from '../../components/orders/OrderCard';

/** The states of the mall's normal orders. Activity orders swap 2 and 3. */
export const MallOrderState = { unpaid: 0, paid: 1, cancelled: 2, shipped: 3, completed: 4 } as const;

/** How lists and pages speak of a state, and what stands beside it on the page. */
export type OrderWords = { list: string; title: string; tone: OrderTone; picture?: OrderState['picture'] };

const states: Record<number, OrderWords | undefined> = {
  [MallOrderState.unpaid]: { list: '等待买家付款', title: '等待买家付款', tone: 'act', picture: 'pay' },
  [MallOrderState.paid]: { list: '已支付', title: '等待卖家发货', tone: 'done', picture: 'pack' },
  [MallOrderState.cancelled]: { list: '已取消', title: '已取消', tone: 'over' },
  [MallOrderState.shipped]: { list: '待收货', title: '卖家已发货', tone: 'done', picture: 'way' },
  [MallOrderState.completed]: { list: '交易成功', title: '交易成功', tone: 'done', picture: 'done' },
};

export const mallOrderWords = (orderState: number): OrderWords =>
  states[orderState] ?? { list: '', title: '交易成功', tone: 'done' };

export type OrderAction = 'redeemCodes' | 'pay' | 'confirmReceipt';

/** The kind of order whose goods come as codes. */
export const redeemable = 6;

/** What a member can do with an order now; the most wanted comes last, at the right. */
export function offeredActions({ orderState, orderType }: { orderState: number; orderType: number }): OrderAction[] {
  const { unpaid, shipped, completed } = MallOrderState;
  const actions: OrderAction[] = [];
  if (orderType === redeemable && (orderState === shipped || orderState === completed)) actions.push('redeemCodes');
  if (orderState === unpaid) actions.push('pay');
  if (orderState === shipped) actions.push('confirmReceipt');
  return actions;
}
