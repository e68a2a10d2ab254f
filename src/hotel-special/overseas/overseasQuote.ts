import { asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';

export type OverseasCoupon = { cid: Id; name: string; count: number };

export const noOverseasCoupon: OverseasCoupon = { cid: '', name: '不使用优惠券', count: 1 };

/** An offer, priced for the rooms and the coupon that were asked for. */
export function readOverseasQuote({ ratePlan, member, coupon }: Json) {
  const plan = asRecord(ratePlan);
  const guest = asRecord(member);
  return {
    productName: asText(plan.productName),
    /** 0 when somebody else was faster. */
    nights: asNumber(plan.totalNight),
    left: asNumber(plan.currentAlloment),
    maxPersonNum: asNumber(plan.maxPersonNum, 2),
    notice: asText(plan.notice),
    totalPrice: asText(plan.totalPrice),
    /** Taken off already. */
    save: asNumber(plan.save),
    mobile: asText(guest.mobile),
    /** The first name is the family's. */
    surname: asText(guest.first_name),
    given: asText(guest.last_name),
    coupons: asRecords(coupon).map((row): OverseasCoupon => ({
      cid: asId(row.cid),
      name: asText(row.name),
      count: asNumber(row.count),
    })),
  };
}

export type OverseasQuote = ReturnType<typeof readOverseasQuote>;
