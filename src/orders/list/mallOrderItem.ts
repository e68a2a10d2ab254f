import { asNumber, asRecords, asText, type Json } from '../../core/util/read';
import { readRedeemCodes } from '../shared/orderDetail';

export type MallOrderLine = { goodCover: string; goodName: string; skuName: string; goodPrice: string; goodNum: string };

export type MallOrderItem = {
  orderNo: string;
  orderState: number;
  orderType: number;
  splName: string;
  goodNum: string;
  payPrice: string;
  goodsInfo: MallOrderLine[];
  /** Those of the first line; the page of the codes shows no others. */
  redeemCodes?: string[];
};

export function readMallOrder(row: Json): MallOrderItem {
  const lines = asRecords(row.goodsInfo);
  return {
    orderNo: asText(row.orderNo),
    orderState: asNumber(row.orderState, -1),
    orderType: asNumber(row.orderType),
    splName: asText(row.splName),
    goodNum: asText(row.goodNum),
    payPrice: asText(row.payPrice),
    goodsInfo: lines.map((line) => ({
      goodCover: asText(line.goodCover),
      goodName: asText(line.goodName),
      skuName: asText(line.skuName),
      goodPrice: asText(line.goodPrice),
      goodNum: asText(line.goodNum),
    })),
    redeemCodes: readRedeemCodes(lines[0]),
  };
}
