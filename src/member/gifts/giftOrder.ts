import { BaseUrl } from '../../core/api/hosts';
import { memberGoodsOrderDetailUrl, memberGoodsOrderListUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import { pages } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

export const giftName = '店主大礼包';

/** Packages that the service sends to its members. */
export const giftOrders = (needs: LoadNeeds) =>
  new Pager(needs, {
    ...pages.inBody(BaseUrl + memberGoodsOrderListUrl, () => ({ uid: needs.appStore.id || 0 })),
    rows: ({ list }) =>
      asRecords(list).map((row) => ({
        orderNo: asText(row.orderNo),
        name: asText(row.goodName),
        price: asText(row.goodPrice),
        time: asText(row.createTimes),
      })),
    keyOf: ({ orderNo }) => orderNo,
    member: true,
    renews: true,
  });

function readGift({ data, remind }: Json) {
  const order = asRecord(data);
  return {
    orderNo: asText(order.orderNo),
    receiver: asText(order.receiverName),
    mobile: asText(order.receiverMobile),
    address: asText(order.receiverAddress),
    time: asText(order.orderTime),
    picture: asText(order.goodsImg),
    name: asText(order.goodsName),
    price: asText(order.goodsPrice),
    spec: asText(order.goodsSpec),
    carrier: asText(order.logisticeCompany),
    parcel: asText(order.logisticeNum),
    isReceived: asNumber(order.orderStatus) === 1,
    remind: asText(remind),
  };
}

export type GiftOrder = ReturnType<typeof readGift>;

export const giftOrder = (needs: LoadNeeds, orderNo: string) =>
  new Loader(needs, {
    ask: (api) => api.post(BaseUrl + memberGoodsOrderDetailUrl, { orderNo }),
    read: readGift,
    member: true,
    renews: true,
  });
