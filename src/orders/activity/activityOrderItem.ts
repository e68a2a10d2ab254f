import { asNumber, asText, asTexts, type Json } from '../../core/util/read';

export type ActivityOrderItem = {
  orderNo: string;
  orderState: number;
  isPaid: boolean;
  payPrice: string;
  goodNum: string;
  goodCover: string[];
  goodName: string;
  isCanComment: boolean;
  recordId: string;
  goodId: string;
  productSkuId: string;
};

export function readActivityOrder(row: Json): ActivityOrderItem {
  return {
    orderNo: asText(row.orderNo),
    orderState: asNumber(row.orderState, -1),
    isPaid: asNumber(row.payStatus) === 1,
    payPrice: asText(row.payPrice),
    goodNum: asText(row.goodNum),
    goodCover: asTexts(row.goodCover),
    goodName: asText(row.goodName),
    isCanComment: asNumber(row.isCanComment) === 1,
    recordId: asText(row.recordId),
    goodId: asText(row.goodId),
    productSkuId: asText(row.productSkuId),
  };
}
