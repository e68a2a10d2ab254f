import { ShopBaseUrl } from '../../core/api/hosts';
import { ActivityAllOrderListURL, ActivityTypeOrderListURL } from '../../core/api/shopPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { asRecords } from '../../core/util/read';
import { ActivityOrderState, activityOrderTabs } from '../shared/activityOrderState';
import { OrderTabs } from '../../components/orders/OrderTabs';
import { readActivityOrder, type ActivityOrderItem } from './activityOrderItem';

const flashSale = 3;

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** The member's orders of flash sales or of half-price sales. */
export class ActivityOrderListModel {
  readonly title: string;
  readonly tabs: OrderTabs<ActivityOrderItem>;

  constructor(
    private readonly needs: Needs,
    orderType: number,
  ) {
    this.title = orderType === flashSale ? '我的秒杀' : '限时半价';
    this.tabs = new OrderTabs(needs, {
      labels: activityOrderTabs,
      ask: (api, tab, page) =>
        api.post(ShopBaseUrl + (tab === 0 ? ActivityAllOrderListURL : ActivityTypeOrderListURL), {
          orderType,
          orderState: tab,
          uid: needs.appStore.id,
          version: 4,
          page,
          pageSize: 10,
        }),
      rows: (reply) => asRecords(reply.list).map(readActivityOrder),
      keyOf: (order) => order.orderNo,
    });
  }

  start(): void {
    void this.tabs.orders.load();
  }

  open({ orderNo, orderState }: ActivityOrderItem): void {
    const { navigator } = this.needs;
    if (orderState === ActivityOrderState.unpaid) navigator.push('ShopOrderConfirm', { orderNo });
    else navigator.push('ActivityOrderDetail', { orderSn: orderNo, isNew: true });
  }

  comment({ goodCover, recordId, goodId, productSkuId }: ActivityOrderItem): void {
    this.needs.navigator.push('CommentEditor', {
      image: goodCover[0] ?? '',
      recodeId: recordId,
      productId: goodId,
      skuId: productSkuId,
      type: 1,
    });
  }
}
