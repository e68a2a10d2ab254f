import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { asRecords } from '../../core/util/read';
import { OrderTabs } from '../../components/orders/OrderTabs';
import { askCardOrders, readCardOrder, type CardOrder } from './cardOrder';

const labels = ['全部', '未完成', '已完成'];
/** The state that each tab asks for. */
const types = [0, 1, 5];

export class CardOrderListModel {
  readonly tabs: OrderTabs<CardOrder>;

  constructor(private readonly needs: LoadNeeds & Pick<ScreenContext, 'navigator'>) {
    this.tabs = new OrderTabs(needs, {
      labels,
      ask: (api, tab) => askCardOrders(api, types[tab] ?? 0),
      // The list counts, whatever the answer says of itself.
      accept: ({ reply }) => Array.isArray(reply?.list),
      rows: (reply) => asRecords(reply.list).map(readCardOrder),
      keyOf: (order) => order.orderNo,
      end: () => false,
    });
  }

  start(): void {
    void this.tabs.orders.load();
  }

  onItemPress({ orderNo }: CardOrder): void {
    this.needs.navigator.push('orderDetail', { orderId: orderNo });
  }
}
