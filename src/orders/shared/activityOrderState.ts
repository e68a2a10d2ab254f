import type { OrderTone } from '../../components/orders/OrderCard';
import type { OrderState } from '../../components/orders/OrderHead';

/** The states of flash-sale, half-price, group and bargain orders. Normal mall orders swap 2 and 3. */
export const ActivityOrderState = { unpaid: 0, paid: 1, shipped: 2, cancelled: 3, completed: 4 } as const;

type Words = { list: string; title: string; tone: OrderTone; picture?: OrderState['picture'] };

const states: Record<number, Words | undefined> = {
  [ActivityOrderState.unpaid]: { list: '等待付款', title: '待支付', tone: 'act', picture: 'pay' },
  [ActivityOrderState.paid]: { list: '待发货', title: '待发货', tone: 'done', picture: 'pack' },
  [ActivityOrderState.shipped]: { list: '已发货', title: '已发货', tone: 'done', picture: 'way' },
  [ActivityOrderState.cancelled]: { list: '已取消', title: '已取消', tone: 'over' },
  [ActivityOrderState.completed]: { list: '已完成', title: '已完成', tone: 'done', picture: 'done' },
};

/** How lists and pages speak of a state; nothing is said of an unknown one. */
export const activityOrderWords = (orderState: number): Words => states[orderState] ?? { list: '', title: '', tone: 'done' };
