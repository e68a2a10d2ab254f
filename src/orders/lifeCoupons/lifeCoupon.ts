import { asId, asNumber, asText, type Id, type Json } from '../../core/util/read';

/** A coupon of a shop in town, which takes a code for it. */
export type LifeCoupon = {
  typeId: Id;
  img: string;
  couponBelong: string;
  amount: string;
  remind: string;
  action?: 'code' | 'receive' | 'gone';
};

/** By what the member holds, then by what is left. */
function actionOf(held: number, gone: number): LifeCoupon['action'] {
  if (held === 1) return 'code';
  if (held !== 0) return undefined;
  return gone === 1 ? 'gone' : gone === 0 ? 'receive' : undefined;
}

export const readLifeCoupon = (row: Json): LifeCoupon => ({
  typeId: asId(row.typeId),
  img: asText(row.img),
  couponBelong: asText(row.couponBelong),
  amount: asText(row.amount),
  remind: asText(row.remind),
  action: actionOf(asNumber(row.userCouponState, NaN), asNumber(row.couponState, NaN)),
});
