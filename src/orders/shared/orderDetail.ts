import { asNumber, asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';
import { readRedeemPicture, type RedeemPicture } from '../redeem/redeemCodes';
import { readParcel, type Parcel } from './parcel';

export type OrderGoods = {
  supplierName: string;
  goodsId: string;
  skuId: string;
  goodsImg: string;
  goodsName: string;
  goodsSpec: string;
  goodsPrice: string;
  goodsNum: string;
};

/** One order as its page shows it; amounts as the server writes them, empty when it sent none. */
export type OrderDetail = {
  orderNo: string;
  createTime: string;
  /** Goods that are not delivered come with an empty one. */
  hasAddress: boolean;
  address: string;
  linkName: string;
  linkTel: string;
  goods: OrderGoods[];
  /** Absent when the goods come without codes. */
  redeemCodes?: string[];
  redeemPicture: RedeemPicture;
  isPaid: boolean;
  payText: string;
  amounts: Record<AmountName, string>;
  isShipped: boolean;
  parcel: Parcel;
};

const amountNames = ['goods_total', 'coin', 'couponPrice', 'totalFeight', 'totalMoney', 'actualPrice'] as const;
type AmountName = (typeof amountNames)[number];

export function readOrderDetail(reply: Json): OrderDetail {
  const data = asRecord(reply.data);
  const goods = asRecords(data.goodsInfo);
  return {
    orderNo: asText(data.orderNo),
    createTime: asText(data.createTime),
    hasAddress: data.address !== '',
    address: asText(data.address),
    linkName: asText(data.linkName),
    linkTel: asText(data.linkTel),
    goods: goods.map(readGoods),
    redeemCodes: readRedeemCodes(goods[0]),
    redeemPicture: readRedeemPicture(reply.redeemCode),
    isPaid: asNumber(data.payStatus) === 1,
    payText: asText(data.payText),
    amounts: Object.fromEntries(amountNames.map((name) => [name, asText(data[name])])) as Record<AmountName, string>,
    isShipped: asNumber(data.shippingStatus) === 1,
    parcel: readParcel(data),
  };
}

/** The codes of a goods line. Virtual goods that have none yet bring an empty list, others nothing. */
export function readRedeemCodes(line: Json | undefined): string[] | undefined {
  return Array.isArray(line?.order_redeem_code) ? asTexts(line.order_redeem_code) : undefined;
}

function readGoods(line: Json): OrderGoods {
  return {
    supplierName: asText(line.supplierName),
    goodsId: asText(line.goodsId),
    skuId: asText(line.skuId),
    goodsImg: asText(line.goodsImg),
    goodsName: asText(line.goodsName),
    goodsSpec: asText(line.goodsSpec),
    goodsPrice: asText(line.goodsPrice),
    goodsNum: asText(line.goodsNum),
  };
}
