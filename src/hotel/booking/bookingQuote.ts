import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../core/util/read';
import type { DailyRate } from '../shared/booking/PriceDetailSheet';

export type HotelCoupon = { cid: Id; name: string; amount: string; count: number };

export const noCoupon: HotelCoupon = { cid: 0, name: '不使用优惠券', amount: '0', count: 1 };

const readCoupon = ({ cid, name, amount, count }: Json): HotelCoupon => ({
  cid: asId(cid),
  name: asText(name),
  amount: asText(amount),
  count: asNumber(count),
});

export const readDailyRates = (rows: unknown): DailyRate[] =>
  asRecords(rows).map(({ date, name, price }) => ({ date: asText(date), name: asText(name), price: asText(price) }));

/** What the server offers for a room and a stay. */
export function readQuote(reply: Json) {
  const data = asRecord(reply.data);
  const member = asRecord(data.member);
  const [room] = asRecords(data.ratePlan);
  const [plan] = asRecords(room?.plans);
  const holdsCard = asNumber(member.isCard) > 0;
  return {
    isCanBooking: asNumber(data.isCanBooking) === 1,
    /** Rooms left; Infinity where the hotel takes more bookings than it has rooms. */
    amount: asNumber(data.isOverBooking) === 0 ? asNumber(data.amount) : Infinity,
    coupons: asRecords(data.coupon).map(readCoupon),
    notice: asText(data.notice),
    name: asText(member.truename),
    mobile: asText(member.mobile),
    holdsCard,
    hasCardType: asNumber(member.cardType) > 0,
    hasRoom: room !== undefined,
    hotelName: asText(room?.hotelName),
    picture: asText(room?.image),
    roomName: asText(room?.name),
    planName: asText(plan?.name),
    /** Of one room for one night; undefined while there is no plan, and so no price. */
    nightly: plan && asText(holdsCard ? room?.newVipPrice : plan.orgTotalRate),
    discount: asText(room?.discount),
    /** Taken off once a day, while the allowance lasts. */
    instantDiscount: asNumber(plan?.discountPrice),
    hasAllowance: asNumber(room?.deduTotal) > 0,
    rule: asTexts(plan?.rules)[0] ?? '',
    dailyRates: readDailyRates(plan?.dailyRates),
    invoice: asText(data.invoice),
    hasInvoice: asNumber(data.hasInvoice) === 1,
  };
}

export type BookingQuote = ReturnType<typeof readQuote>;
