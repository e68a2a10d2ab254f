/*
 * Lists the coupons of local shops, hands them out and shows the code to those who hold one. All
 * three handlers work on one slice, where a coupon carries both its remaining count and its
 * holders. They take the member from the `uid` field of the call. Receiving has to come before the
 * detail, which is refused to anyone not in `heldBy`.
 */
import { CouponDetailUrl, GetSecooCouponList, ReceiveSiKuCouponUrl } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Operator } from '../operator';
import { hash } from '../pictures/palette';

interface LifeCoupon {
  typeId: number;
  shop: string;
  amount: number;
  remind: string;
  /**
   * Pieces still to be had; at 0 the list shows `couponState` 1 and receiving is refused.
   */
  left: number;
  /** Members who hold one. */
  heldBy: number[];
}

const coupons = slice((): LifeCoupon[] => [
  { typeId: 1, shop: '云朵咖啡', amount: 20, remind: '无门槛使用', left: 36, heldBy: [10_001] },
  { typeId: 2, shop: '小满花店', amount: 50, remind: '满199元可用', left: 12, heldBy: [] },
  { typeId: 3, shop: '青禾洗护', amount: 30, remind: '满99元可用', left: 0, heldBy: [] },
  { typeId: 4, shop: '知味面馆', amount: 15, remind: '满49元可用', left: 88, heldBy: [] },
  { typeId: 5, shop: '拾光影院', amount: 25, remind: '周一至周四可用', left: 5, heldBy: [] },
]);

function couponOf(call: Call, state: State): LifeCoupon {
  const coupon = state.get(coupons).find(({ typeId }) => typeId === call.number('typeId'));
  if (!coupon) throw new Refusal('优惠券不存在');
  return coupon;
}

/** Coupons of shops in town, each redeemed there with a code. */
export function lifeCouponEndpoints(op: Operator): void {
  op.onSystem('POST', at.shop + GetSecooCouponList, (call, state) =>
    ok({
      data: call.page(state.get(coupons)).map(({ typeId, shop, amount, remind, left, heldBy }) => ({
        typeId,
        img: `/pictures/lifeCoupon/${typeId}.svg`,
        couponBelong: `${shop}优惠券`,
        amount,
        remind,
        couponState: left > 0 ? 0 : 1,
        userCouponState: heldBy.includes(call.number('uid')) ? 1 : 0,
        time: `${state.clock.day(-10)} 至 ${state.clock.day(80)}`,
      })),
    }),
  );

  op.onSystem('POST', at.shop + ReceiveSiKuCouponUrl, (call, state) => {
    const coupon = couponOf(call, state);
    const member = state.members.byId(call.number('uid'));
    if (!member) throw new Refusal('请先登录');
    // Checked before the stock, so a holder hears that the coupon is already theirs even when none
    // are left.
    if (coupon.heldBy.includes(member.id)) throw new Refusal('您已领取过该优惠券');
    if (coupon.left === 0) throw new Refusal('优惠券已领完');
    // Count and holder change together, after every check has passed, so a refusal leaves both as
    // they were. The first member to take typeId 5 brings it from 5 to 4.
    coupon.left -= 1;
    coupon.heldBy.push(member.id);
    return ok();
  });

  op.onSystem('POST', at.shop + CouponDetailUrl, (call, state) => {
    const { typeId, shop, heldBy } = couponOf(call, state);
    const uid = call.number('uid');
    if (!heldBy.includes(uid)) throw new Refusal('您还没有领取该优惠券');
    // The code is worked out from coupon and member rather than stored, so each reading shows the
    // same one. A hash shorter than ten digits is filled with sixes in front.
    return ok({
      data: {
        code: String(hash(`${typeId} ${uid}`)).padStart(10, '6'),
        msg: [`1. 打开${shop}小程序，进入“我的优惠券”`, '2. 点击“兑换”，输入上方激活码', '3. 结账时选择该优惠券即可抵扣'],
        remind: '激活码仅限本人使用一次，请勿告诉他人',
      },
    });
  });
}
