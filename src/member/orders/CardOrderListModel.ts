import { BaseUrl } from '../../core/api/hosts';
import { OrderListUrl } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecords } from '../../core/util/read';
import { OrderTabs } from '../../orders/shared/OrderTabs';
import { readCardOrder, type CardOrder } from './cardOrder';

const labels = ['全部', '未完成', '已完成'];
/** The state that each tab asks for. */
const types = [0, 1, 5];

export class CardOrderListModel {
  readonly tabs: OrderTabs<CardOrder>;

  constructor(private readonly needs: Pick<ScreenContext, 'api' | 'life' | 'navigator' | 'requireLogin'>) {
    this.tabs = new OrderTabs(needs.life, {
      labels,
      ask: (tab) => needs.api.post(BaseUrl + OrderListUrl, { category: 1, type: types[tab] }, { as: 'member' }),
      // The list counts, whatever the answer says of itself.
      accept: ({ reply }) => Array.isArray(reply?.list),
      rows: (reply) => asRecords(reply.list).map(readCardOrder),
      keyOf: (order) => order.orderNo,
      end: () => false,
    });
  }

  start(): void {
    const { life, requireLogin } = this.needs;
    void this.tabs.orders.load();
    life.on('DEVICE_EVENT_USER_LOGIN_CHANGE', () => void requireLogin());
    // An order may have been paid on its own page.
    life.onReturn(() => void this.tabs.orders.refresh());
  }

  onItemPress({ orderNo }: CardOrder): void {
    this.needs.navigator.push('orderDetail', { orderId: orderNo });
  }
}
