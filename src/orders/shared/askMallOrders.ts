import { BaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { MallOrderList, MallOrderTypeList } from '../../core/api/mainPaths';
import { NewMallOrderList, NewMallOrderTypeList } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import { isOk, type Outcome } from '../../core/request/reply';
import { asNumber, asRecords, asText } from '../../core/util/read';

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

/** What the list of all normal orders says of one; undefined when it is not among the newest. */
export async function listedState(api: Api, orderNo: string): Promise<number | undefined> {
  for (let page = 1; page <= 5; page += 1) {
    const outcome = await askMallOrders(api, 0, page);
    if (!isOk(outcome)) return undefined;
    const rows = asRecords(outcome.reply.list);
    const found = rows.find((row) => asText(row.orderNo) === orderNo);
    if (found || rows.length < 10) return found && asNumber(found.orderState);
  }
  return undefined;
}
