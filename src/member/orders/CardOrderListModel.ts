import { makeAutoObservable } from 'mobx';

import { Pager } from '../../components/lists/Pager';
import { BaseUrl } from '../../core/api/hosts';
import { OrderListUrl } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecords } from '../../core/util/read';
import { readCardOrder, type CardOrder } from './cardOrder';

/** The tabs with the state that each asks for. */
export const cardOrderFilters = [
  { label: '全部', type: 0 },
  { label: '未完成', type: 1 },
  { label: '已完成', type: 5 },
] as const;

export class CardOrderListModel {
  currentIndex = 0;
  readonly orders: Pager<CardOrder>;

  constructor(private readonly needs: Pick<ScreenContext, 'api' | 'life' | 'navigator' | 'requireLogin'>) {
    this.orders = new Pager(needs.life, {
      ask: () => {
        const { type } = cardOrderFilters[this.currentIndex] ?? cardOrderFilters[0];
        return needs.api.post(BaseUrl + OrderListUrl, { category: 1, type }, { as: 'member' });
      },
      // The list counts, whatever the answer says of itself.
      accept: ({ reply }) => Array.isArray(reply?.list),
      rows: (reply) => asRecords(reply.list).map(readCardOrder),
      keyOf: (order) => order.orderNo,
      end: () => false,
    });
    makeAutoObservable<this, 'needs'>(this, { needs: false, orders: false }, { autoBind: true });
  }

  start(): void {
    const { life, requireLogin } = this.needs;
    void this.orders.load();
    life.on('DEVICE_EVENT_USER_LOGIN_CHANGE', () => {
      void this.orders.load();
      requireLogin();
    });
    // An order may have been paid on its own page.
    life.onReturn(() => void this.orders.refresh());
  }

  onTabPress(index: number): void {
    this.currentIndex = index;
    void this.orders.load();
  }

  onItemPress({ orderNo }: CardOrder): void {
    this.needs.navigator.push('orderDetail', { orderId: orderNo });
  }
}
