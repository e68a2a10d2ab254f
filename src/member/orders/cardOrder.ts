import { BaseUrl } from '../../core/api/hosts';
import { OrderListUrl } from '../../core/api/mainPaths';
import { OrderDetailUrl } from '../../core/api/mixedPaths';
import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';
import { asNumber, asText, type Json } from '../../core/util/read';

export type CardOrder = {
  orderNo: string;
  title: string;
  addTime: string;
  price: string;
  isPaid: boolean;
  /** Can't be paid any more. Only its state's words tell. */
  isClosed: boolean;
  statusDesc: string;
  contacts: string;
  tel: string;
};

const paidStatus = 5;

export const readCardOrder = (row: Json): CardOrder => ({
  orderNo: asText(row.orderNo),
  title: asText(row.title),
  addTime: asText(row.addTime),
  price: asText(row.price),
  isPaid: asNumber(row.status) === paidStatus,
  isClosed: asNumber(row.status) !== paidStatus && /关闭|取消|失效/.test(asText(row.statusDesc)),
  statusDesc: asText(row.statusDesc),
  contacts: asText(row.contacts),
  tel: asText(row.tel),
});

export function askCardOrder(api: Api, orderNo: string): Promise<Outcome> {
  return api.post(BaseUrl + OrderDetailUrl, { orderNo }, { as: 'member' });
}

/** All of them at once; `type` 0 asks for those in every state. */
export function askCardOrders(api: Api, type: number): Promise<Outcome> {
  return api.post(BaseUrl + OrderListUrl, { category: 1, type }, { as: 'member' });
}
