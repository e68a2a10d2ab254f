/** The states of flash-sale, half-price, group and bargain orders. Normal mall orders swap 2 and 3. */
export const ActivityOrderState = { unpaid: 0, paid: 1, shipped: 2, cancelled: 3, completed: 4 } as const;

const texts: Record<number, string | undefined> = {
  [ActivityOrderState.unpaid]: '等待付款',
  [ActivityOrderState.paid]: '待发货',
  [ActivityOrderState.shipped]: '已发货',
  [ActivityOrderState.cancelled]: '已取消',
  [ActivityOrderState.completed]: '已完成',
};

export const activityOrderText = (orderState: number): string => texts[orderState] ?? '';
