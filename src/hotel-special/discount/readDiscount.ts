/*
 * Turns loosely typed reply values into the plan and coupon shapes, field by field, so that code
 * working with them gets typed fields.
 */
import { asId, asNumber, asRecord, asText } from '../../core/util/read';
import type { DiscountCoupon, DiscountPlan } from './discountKinds';

export function readPlan(value: unknown): DiscountPlan {
  const { hotelName, name, orgTotalRate, vipPrice } = asRecord(value);
  return { hotelName: asText(hotelName), name: asText(name), orgTotalRate: asText(orgTotalRate), vipPrice: asText(vipPrice) };
}

/** Undefined for the empty record that stands for none. */
export function readCoupon(value: unknown): DiscountCoupon | undefined {
  const { cid, name, amount, count } = asRecord(value);
  // A missing, empty or zero cid means no coupon, whatever the other fields hold.
  return cid ? { cid: asId(cid), name: asText(name), amount: asText(amount), count: asNumber(count) } : undefined;
}
