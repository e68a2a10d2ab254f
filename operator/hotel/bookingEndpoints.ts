/*
 * Quotes a room and takes the order for it, each on two paths: one for a room the caller names and
 * one for the recommended room. Both steps build the offer anew through offerOf, so an order never
 * relies on an earlier quote. The order handler compares the price it is sent with its own, and
 * refuses when they differ. Stock, the coupon and the daily instant discount are read from the
 * shared state, and the new order is written back to it.
 */
import { BookingUrl, CreateHotelOrederUrl, SamBookingUrl, SamCreateOrderUrl } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { changeRuleOf, instantDiscountsLeft, offerOf, type Offer } from './booking';
import { takeCoupon, usableCoupons } from './coupons';
import { bookedRoom, guestsOf, hotelOrder } from './hotelOrder';
import type { StayPrice } from './prices';
import { finalSale, lateLeave } from './rooms';

const noticeOf = ({ hotel, plan }: Offer) =>
  `${hotel.stars > 3 ? '14:00' : '13:00'} 后办理入住，${plan.tags.includes(lateLeave) ? '14:00' : '12:00'} 前退房`;

/**
 * Gives one line for the guest: either the final-sale rule or the 18:00 limit with the first
 * night's price as the fee. The rule depends on the clock as well as on the plan, so the same plan
 * can read differently later.
 */
function rulesOf({ plan, nights }: Offer, price: StayPrice, state: State): string[] {
  if (changeRuleOf(plan, nights, state) === finalSale) return ['本订单一经确认不可取消、不可更改，未入住不退房费。'];
  const [first] = price.nights;
  return [`${nights[0]} 18:00 前可免费取消；之后取消或未入住，将扣除首晚房费 ¥${first?.price}，其余房费原路退回。`];
}

function quote(offer: Offer, member: Member, state: State) {
  const { hotel, room, plan, nights, price, cardPrice } = offer;
  // Card holders see their own price in the coupons, the rules and the daily rates; orgTotalRate
  // and newVipPrice still show both averages side by side.
  const own = member.isCard ? cardPrice : price;
  // Coupons are matched against the price of one room for the whole stay, the same measure the
  // order uses below.
  return {
    amount: offer.left,
    isCanBooking: offer.left > 0 ? 1 : 0,
    isOverBooking: 0,
    coupon: usableCoupons(state, member.id, own.average * nights.length).map(({ cid, name, amount, count }) => ({
      cid,
      name,
      amount,
      count,
    })),
    notice: noticeOf(offer),
    member: { truename: member.name || member.nickName, mobile: member.mobile, isCard: member.isCard, cardType: member.typeId },
    ratePlan: [
      {
        hotelName: hotel.name,
        image: hotel.pictures[0],
        name: room.name,
        newVipPrice: cardPrice.average,
        discount: offer.discount,
        deduTotal: instantDiscountsLeft(member, state),
        plans: [
          {
            name: plan.name,
            orgTotalRate: price.average,
            discountPrice: offer.instantDiscount,
            rules: rulesOf(offer, own, state),
            dailyRates: own.nights.map((night) => ({ ...night, name: plan.breakfast ? '含双份早餐' : '不含早餐' })),
          },
        ],
      },
    ],
    invoice: plan.rpType === 2 ? '由酒店前台开具发票' : '',
    hasInvoice: plan.rpType === 2 ? 0 : 1,
  };
}

export function bookingEndpoints(op: Operator): void {
  for (const [path, recommended] of [
    [BookingUrl, false],
    [SamBookingUrl, true],
  ] as const) {
    op.onMember('POST', at.shop + path, (call, state) => {
      // The member named in the body must be the one who is signed in, or no quote is made.
      if (call.number('memberId') !== call.member.id) throw new Refusal('会员信息有误');
      return ok({ data: quote(offerOf(call, state, recommended), call.member, state) });
    });
  }

  for (const [path, recommended] of [
    [CreateHotelOrederUrl, false],
    [SamCreateOrderUrl, true],
  ] as const) {
    op.onMember('POST', at.shop + path, (call, state) => {
      const { member } = call;
      const offer = offerOf(call, state, recommended);
      const { hotel, room, plan, nights } = offer;
      const rooms = call.number('roomNum', 1);
      // The average over the nights serves as the rate for each night, so the total is a plain
      // product.
      const nightly = (member.isCard ? offer.cardPrice : offer.price).average;
      // Any plan with a non-zero rpType is for card holders only.
      if (plan.rpType && !member.isCard) throw new Refusal('该价格仅限持卡会员预订');
      if (rooms < 1 || rooms > offer.left) throw new Refusal('房间库存不足，请重新选择');
      // The price sent along is only compared, never charged; it must be the nightly average, not
      // the total.
      if (call.number('price') !== nightly) throw new Refusal('房价已更新，请返回后重新预订');
      if (guestsOf(call.text('linkman')).length !== rooms || !call.text('mobile'))
        throw new Refusal('请填写每间房的入住人和手机号');

      const roomNights = rooms * nights.length;
      const total = nightly * roomNights;
      const instant = member.isCard && instantDiscountsLeft(member, state) ? offer.instantDiscount : 0;
      // Taking the coupon comes after every refusal above, so a refused order doesn't use it up.
      // Two rooms for three nights at 500 total 3000, but the coupon is measured against 1500, one
      // room's share.
      const coupon = takeCoupon(state, member.id, call.number('cid'), total / rooms);
      // For two rooms, two nights at 500, a discount of 20, an instant discount of 30 and a coupon
      // of 50, the amount is 2000 - 80 - 30 - 50 = 1840. It can't fall below 0. The detail keeps
      // the total before deductions, and tookInstantDiscount is what instantDiscountsLeft looks
      // for on the next booking that day.
      const order = state.orders.create(hotelOrder, {
        title: `${hotel.name} ${room.name}`,
        amount: Math.max(0, total - offer.discount * roomNights - instant - (coupon?.amount ?? 0)),
        memberId: member.id,
        detail: {
          product: 'room',
          ...bookedRoom(room),
          arrival: call.text('arrivalDate'),
          departure: call.text('departureDate'),
          rooms,
          linkman: call.text('linkman'),
          mobile: call.text('mobile'),
          total,
          isFinal: plan.changeRule === finalSale,
          couponId: coupon?.cid,
          tookInstantDiscount: instant > 0,
          invoice: call.number('isUse') ? call.text('title') : undefined,
        },
      });
      return ok({ ordersn: order.number });
    });
  }
}
