/*
 * Turns the server's reply about one hotel order into the flat record that the detail page and its
 * model use. The steps are read first, because the title is the name of the current step and
 * isGivenUp is judged from that title.
 */
import type { Step } from '../../components/orders/Steps';
import { asId, asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { hotelOrderState } from '../shared/booking/hotelCashier';

/** What is reached stands before what comes; the last that is reached is where the order is now. */
function readSteps(rows: unknown): Step[] {
  const entries = asRecords(rows).map(({ stateName, showType }) => ({
    name: asText(stateName),
    isReached: asNumber(showType) === 1,
  }));
  // With no step reached this is -1, so every step becomes 'next' and the title falls back to
  // orderText.
  const now = entries.map(({ isReached }) => isReached).lastIndexOf(true);
  // Position decides, not each step's own flag: showType values 1, 0, 1, 0 give now = 2 and read
  // done, done, now, next, so a skipped step before the current one still counts as done.
  return entries.map(({ name }, index) => ({ name, state: index < now ? 'done' : index === now ? 'now' : 'next' }));
}

export function readHotelOrder(reply: Json) {
  const order = asRecord(reply.data);
  // Decides both isUnpaid and canAskRefund, so the two can't be true together.
  const state = hotelOrderState(order);
  const steps = readSteps(order.orderProcess);
  const title = steps.find((step) => step.state === 'now')?.name ?? asText(order.orderText);
  const isOverseas = asNumber(order.hotelType) === 1;
  return {
    orderSn: asText(order.ordersn),
    createTime: asText(order.createTime),
    hotelId: asId(order.hotel_id),
    hotelName: asText(order.hotelName),
    picture: asText(order.litpic),
    roomName: asText(order.roomName),
    arrival: asText(order.nArrivalDate),
    departure: asText(order.departureDate),
    nights: asText(order.daynum),
    linkman: asText(order.linkman),
    mobile: asText(order.mobile),
    email: asText(order.email),
    paySource: asText(order.paySource) || '全款支付',
    price: asText(order.price),
    discountPrice: asText(order.discountPrice),
    orderText: asText(order.orderText),
    title,
    /** Only the server's words tell every state. */
    isGivenUp: /取消|关闭|退|拒|失败|失效|过期|超时|未入住/.test(title),
    isOverseas,
    isUnpaid: state === 'unpaid',
    canAskRefund: !isOverseas && state === 'paid',
    /** The hotel's time for refunds has not passed. */
    mayRefund: asNumber(order.refundState) !== 0,
    refundInfo: asText(order.refundInfo),
    steps,
    mayInvoice: asNumber(order.hasInvoice) === 1,
    invoice: asText(order.invoice),
  };
}

export type HotelOrderRecord = ReturnType<typeof readHotelOrder>;
