import type { OrderWords } from './mallOrderState';

/** The states of flash-sale, half-price, group and bargain orders. Normal mall orders swap 2 and 3. */
export const ActivityOrderState = { unpaid: 0, paid: 1, shipped: 2, cancelled: 3, completed: 4 } as const;

const states: Record<number, OrderWords | undefined> = {
  [ActivityOrderState.unpaid]: { list: '等待付款', title: '待支付', tone: 'act', picture: 'pay' },
  [ActivityOrderState.paid]: { list: '待发货', title: '待发货', tone: 'done', picture: 'pack' },
  [ActivityOrderState.shipped]: { list: '已发货', title: '已发货', tone: 'done', picture: 'way' },
  [ActivityOrderState.cancelled]: { list: '已取消', title: '已取消', tone: 'over' },
  [ActivityOrderState.completed]: { list: '已完成', title: '已完成', tone: 'done', picture: 'done' },
};

/** The tabs above them. Their places are the server's filter numbers, not the states of the orders. */
export const activityOrderTabs = ['全部', '待付款', '已付款', '已取消', '已完成'];

/** How lists and pages speak of a state; nothing is said of an unknown one. */
export const activityOrderWords = (orderState: number): OrderWords => states[orderState] ?? { list: '', title: '', tone: 'done' };
