/*
 * Turns the server's order JSON into the records that the order list and the cashier work with.
 * One reader takes a row of the list, the other the reply about a single order; both go through
 * readStamps and readState, so stamps and status follow the same rules in either. The exported
 * types are derived from what the readers return, so a field added to a reader is in its type at
 * once.
 */
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { statusOf } from '../shared/tourOrders';

/** Stamps that paid for all of an order, and for each part of it. */
type PaidStamps = Record<'whole' | 'adult' | 'child' | 'room', number>;

/**
 * Gives stamps only when they alone paid: the amount must read as 0 and the adult stamps be above
 * 0. An amount of 0 with 9 stamps in all, 6 of them for adults, gives `whole` 9; the same stamps
 * beside an amount of 100 give undefined.
 */
function readStamps(payInfo: unknown, amount: unknown): PaidStamps | undefined {
  // The keys must match the reply letter by letter, `payChapte` as well as `proudctName` below.
  const { chapterNum, adultChapter, childChapter, roomChapter } = asRecord(asRecord(payInfo).payChapte);
  if (asNumber(amount) !== 0 || asNumber(adultChapter) <= 0) return undefined;
  return {
    whole: asNumber(chapterNum),
    adult: asNumber(adultChapter),
    child: asNumber(childChapter),
    room: asNumber(roomChapter),
  };
}

/**
 * `status` is the number to compare with OrderStatus, `statusName` the server's own words to show.
 */
const readState = (row: Json) => ({ status: statusOf(row), statusName: asText(row.orderStatusName) });

export const readOrderRow = (row: Json) => ({
  orderSn: asText(row.orderSn),
  name: asText(row.proudctName),
  createdAt: asText(row.createdAt),
  total: asText(row.totalPrice),
  payable: asText(row.actualPrice),
  stamps: readStamps(row.pay_info, row.totalPrice),
  ...readState(row),
});
export type OrderRow = ReturnType<typeof readOrderRow>;

/**
 * The reply about one order names things differently from a row of the list: payInfo and
 * orderPrice here, pay_info and totalPrice there.
 */
export function readOrder(reply: Json) {
  const data = asRecord(reply.data);
  return {
    orderSn: asText(data.orderSn),
    name: asText(data.proudctName),
    departDate: asText(data.departDate),
    endDate: asText(data.endDate),
    party: asText(data.adultChild),
    depart: asText(data.depart),
    days: asNumber(data.duration),
    total: asText(data.orderPrice),
    orderedAt: asText(data.orderAt),
    off: asText(data.deductionprice),
    adultPrice: asText(data.adultPrice),
    childPrice: asText(data.childPrice),
    roomPrice: asText(data.roomChargePrice),
    payable: asText(data.actualPrice),
    contact: { name: asText(data.attnName), phone: asText(data.attnTel), email: asText(data.attnEmail) },
    travellers: asRecords(data.tourist).map(({ name, paperType, paperNum }) => ({
      name: asText(name),
      paper: asText(paperType),
      number: asText(paperNum),
    })),
    stamps: readStamps(data.payInfo, data.orderPrice),
    ...readState(data),
  };
}
export type TourOrder = ReturnType<typeof readOrder>;
