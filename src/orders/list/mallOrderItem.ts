import { asNumber, asRecords, asText, type Json } from '../../core/util/read';
import { readRedeemCodes } from '../shared/orderDetail';

export type MallOrderItem = {
  orderNo: string;
  orderState: number;
  orderType: number;
  seller: string;
  pieces: string;
  payPrice: string;
  items: { picture: string; name: string; spec: string; price: string; number: string }[];
  /** Those of the first line; the page of the codes shows no others. */
  redeemCodes?: string[];
};

export function readMallOrder(row: Json): MallOrderItem {
  const lines = asRecords(row.goodsInfo);
  return {
    orderNo: asText(row.orderNo),
    orderState: asNumber(row.orderState, -1),
    orderType: asNumber(row.orderType),
    seller: asText(row.splName),
    pieces: asText(row.goodNum),
    payPrice: asText(row.payPrice),
    items: lines.map((line) => ({
      picture: asText(line.goodCover),
      name: asText(line.goodName),
      spec: asText(line.skuName),
      price: asText(line.goodPrice),
      number: `x ${asText(line.goodNum)}`,
    })),
    redeemCodes: readRedeemCodes(lines[0]),
  };
}
