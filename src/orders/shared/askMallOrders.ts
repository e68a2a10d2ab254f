import { BaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { MallOrderList, MallOrderTypeList } from '../../core/api/mainPaths';
import { NewMallOrderList, NewMallOrderTypeList } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';

/** The tabs of the member's mall orders; their places are the server's filter numbers. */
export const mallOrderTabs = ['全部', '待支付', '待发货', '待收货', '已完成'] as const;
export const completedTab = 4;

/** The normal ones. */
export function askMallOrders(api: Api, tab: number, page: number): Promise<Outcome> {
  const path = tab === 0 ? NewMallOrderList : NewMallOrderTypeList;
  return api.post(ShopBaseUrl + path, { orderType: tab, version: 4, page, pageSize: 10 }, { as: 'member' });
}

/** Those of every kind, whatever sale they come from. */
export function askAllOrders(api: Api, tab: number, page: number): Promise<Outcome> {
  const path = tab === 0 ? MallOrderList : MallOrderTypeList;
  return api.post(BaseUrl + path, { page, pageSize: 10, orderType: tab }, { as: 'member' });
}
