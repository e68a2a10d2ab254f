/*
 * Turns a mall order into the record its detail page shows, with redeem codes or parcel tracking
 * where they apply. Both depend on the phase at the moment of reading: codes and tracking are
 * computed from the order number, the shipping time and the clock, and nothing is written back. As
 * the clock moves on, the same order therefore shows more.
 */
import type { State } from '../kernel/state';
import type { Order } from '../pay/orders';
import { hash } from '../pictures/palette';
import { phaseOf, piecesOf, type MallOrder } from './mallOrder';

/** Codes come with the delivery, one for each piece. */
export function redeemCodes(order: Order<MallOrder>, state: State): string[] {
  const delivered = ['shipped', 'completed'].includes(phaseOf(order, state));
  if (order.detail.type !== 6 || !delivered) return [];
  const pieces = piecesOf(order);
  // Hashing number and index gives the same codes at every reading. An order of two pieces uses
  // indexes 0 and 1, and short hashes are filled with eights in front.
  return Array.from({ length: pieces }, (_unused, index) => String(hash(`${order.number} ${index}`)).padStart(12, '8'));
}

function parcel(order: Order<MallOrder>, state: State) {
  const { address, received, shipsAt = 0 } = order.detail;
  const hour = 3_600_000;
  // Newest first, each with its distance from the shipping time. Ten hours after shipping, the
  // entries for 8 and 0 hours are shown and the one for 30 is not yet. The signed entry needs a
  // confirmed receipt and also waits for its 33 hours.
  const events = [
    ...(received ? [{ after: 33 * hour, content: '快件已签收，感谢您的惠顾' }] : []),
    { after: 30 * hour, content: `快件已到达${address.cityName}${address.zoneName}营业点，正在为您派送` },
    { after: 8 * hour, content: `快件已离开分拨中心，发往${address.cityName}` },
    { after: 0, content: '商家已发货，快件已由承运商揽收' },
  ];
  return {
    logisticeNumber: `SN${order.number.slice(-13)}`,
    logisticeInfo: events
      .filter(({ after }) => shipsAt + after <= state.clock.now())
      .map(({ after, content }) => ({ content, msgTime: state.clock.format(shipsAt + after) })),
  };
}

/** The order as its detail pages read it. */
export function orderRecord(order: Order<MallOrder>, state: State) {
  const { address, lines, total, freight, coupon, payWay } = order.detail;
  const shipped = ['shipped', 'completed'].includes(phaseOf(order, state));
  // Type 6 is delivered as codes, so it has no parcel; spreading the false value below then adds
  // no fields.
  const hasParcel = shipped && order.detail.type !== 6;
  return {
    orderNo: order.number,
    createTime: state.clock.format(order.createdAt),
    address: [address.proviceName, address.cityName, address.zoneName, address.townName, address.address].join(''),
    linkName: address.receiverName,
    linkTel: address.mobile,
    goodsInfo: lines.map((line) => ({
      supplierName: line.supplier,
      goodsId: line.goodsId,
      skuId: line.skuId,
      goodsImg: line.picture,
      goodsName: line.name,
      goodsSpec: line.spec,
      goodsPrice: line.price.toFixed(2),
      goodsNum: line.number,
      goodsThreePartner: line.channelId,
      order_redeem_code: redeemCodes(order, state),
    })),
    payStatus: order.paid ? 1 : 0,
    payText: order.paid ? (payWay ?? '支付宝') : '',
    goods_total: total.toFixed(2),
    coin: 0,
    couponPrice: (coupon?.amount ?? 0).toFixed(2),
    totalFeight: freight.toFixed(2),
    totalMoney: (total + freight).toFixed(2),
    actualPrice: order.amount.toFixed(2),
    shippingStatus: shipped ? 1 : 0,
    ...(hasParcel && parcel(order, state)),
  };
}
