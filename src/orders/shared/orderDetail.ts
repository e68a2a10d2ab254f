import { asNumber, asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';
import { readRedeemPicture, type RedeemPicture } from '../redeem/redeemCodes';
import { readParcel, type Parcel } from './parcel';

export type OrderGoods = {
  seller: string;
  /** The parameters that its page in the mall opens with. */
  target: { id: string; skuId: string };
  item: { picture: string; name: string; spec: string; price: string; number: string };
};

/** One order as its page shows it; amounts as the server writes them, empty when it sent none. */
export type OrderDetail = {
  orderNo: string;
  createTime: string;
  /** Absent for goods that are not delivered. */
  receiver?: { receiverName: string; mobile: string; place: string };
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
    receiver:
      data.address === ''
        ? undefined
        : { receiverName: asText(data.linkName), mobile: asText(data.linkTel), place: asText(data.address) },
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
    seller: asText(line.supplierName),
    target: { id: asText(line.goodsId), skuId: asText(line.skuId) },
    item: {
      picture: asText(line.goodsImg),
      name: asText(line.goodsName),
      spec: asText(line.goodsSpec),
      price: asText(line.goodsPrice),
      number: `x${asText(line.goodsNum)}`,
    },
  };
}
