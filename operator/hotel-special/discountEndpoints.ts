/*
 * Sells one room per order for one night at a discount, in two ways that kindOf assigns by hotel.
 * List, detail, booking form and order all price through offerOf, so they agree on the room and
 * its two prices. The form and the order also check the date with nightOf. Coupon counts are kept
 * in the state: the form shows them, and a successful order takes one away.
 */
import { HotelSpecialDetailUrl, HotelSpecialUrl } from '../../src/core/api/hotelPaths';
import { HotelSpecialBookingUrl, HotelSpecialCreateUrl } from '../../src/core/api/mainPaths';
import { SpecialPayUrl } from '../../src/core/api/shopPaths';
import { addDays } from '../../src/core/util/days';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import type { Operator } from '../operator';
import { hotelOfCall } from '../hotel/booking';
import { hotels, type Hotel } from '../hotel/catalogue';
import { hotelDetail } from '../hotel/detail';
import { payHotelOrder } from '../hotel/orderEndpoints';
import { priceOf } from '../hotel/prices';
import { roomsOf } from '../hotel/rooms';
import { bookSpecial, guestOf } from './bookSpecial';
import { nightsFrom, paddedDay } from './days';

/** 33: a coupon of 500 yuan counts. 34: card holders pay three tenths. */
type Kind = 33 | 34;
/**
 * The earliest arrival, in days from today: two for the coupon offer, four for the offer at three
 * tenths.
 */
const daysAhead: Record<Kind, number> = { 33: 2, 34: 4 };
const couponAmount = 500;

/** How many such coupons a member holds. */
const coupons = slice(() => new Map([[10_001, 1]]));

/** Each hotel sells its rooms in one of the two ways, or in none. */
function kindOf({ city, full, price, id }: Hotel): Kind | undefined {
  // A hotel at 600 yuan is above 560 and takes the coupon offer, whatever its id. One at 400 gets
  // the other offer only if its id divides by three.
  if (city.isGat !== 0 || full) return undefined;
  return price > couponAmount + 60 ? 33 : id % 3 === 0 ? 34 : undefined;
}

/** One room at one price, whatever the day. */
function offerOf(hotel: Hotel) {
  const kind = kindOf(hotel);
  const [room] = roomsOf(hotel);
  if (!kind || !room) throw new Refusal('该酒店暂无折扣房');
  // One fixed date and a neutral factor keep the price the same for whatever night is asked. A
  // rate of 800 becomes 300 with the coupon; in the other offer, 400 becomes 120.
  const orgTotalRate = priceOf(room, { factor: 1 }, ['2027-01-04']).average;
  const vipPrice = kind === 33 ? orgTotalRate - couponAmount : Math.round(orgTotalRate * 0.3);
  return { kind, room, plan: { hotelName: hotel.name, name: room.name, orgTotalRate, vipPrice } };
}

const nightOf = (call: Call, state: State, kind: Kind) => nightsFrom(state, daysAhead[kind], paddedDay(call.text('arrivalDate')));

const couponOf = (memberId: number, state: State) => ({
  cid: 833,
  name: '500元折扣券',
  amount: couponAmount,
  count: state.get(coupons).get(memberId) ?? 0,
});

export function discountEndpoints(op: Operator): void {
  op.on('POST', at.hotel + HotelSpecialUrl, (call) => {
    // Any typeId other than 33 is read as 34, so the list never fails on it.
    const kind: Kind = call.number('typeId') === 33 ? 33 : 34;
    const list = call.page(hotels.filter((hotel) => kindOf(hotel) === kind)).map((hotel) => {
      const { plan } = offerOf(hotel);
      return {
        hotelId: hotel.id,
        image: hotel.pictures[0],
        city: hotel.city.title,
        hotelName: hotel.name,
        score: hotel.satisfaction,
        roomName: plan.name,
        address: hotel.address,
        vipPrice: plan.vipPrice,
      };
    });
    return ok({ list });
  });

  op.on('GET', at.hotel + HotelSpecialDetailUrl, (call, state) => {
    const hotel = hotelOfCall(call);
    const { base } = hotelDetail(hotel, [state.clock.day(2)], state);
    // A hotel without an offer still shows its page, with an empty plan; without this check
    // offerOf would refuse the whole call.
    if (!kindOf(hotel)) return ok({ data: { base, ratePlan: {} } });
    const { room, plan } = offerOf(hotel);
    const { picture: image, area, bed, tags } = room;
    return ok({ data: { base, ratePlan: { ...plan, image, desc: `${area} 平米，${bed}，${room.desc}`, tags } } });
  });

  op.onMember('POST', at.main + HotelSpecialBookingUrl, (call, state) => {
    const { kind, plan } = offerOf(hotelOfCall(call));
    // Called only for its refusal: a date that comes too soon stops the member at the form
    // already.
    nightOf(call, state, kind);
    return ok({ data: { member: guestOf(call.member), ratePlan: { ratePlan: plan }, coupon: couponOf(call.member.id, state) } });
  });

  op.onMember('POST', at.main + HotelSpecialCreateUrl, (call, state) => {
    const { member } = call;
    const { kind, room, plan } = offerOf(hotelOfCall(call));
    const nights = nightOf(call, state, kind);
    // Card holders get the low price here only for kind 34. For kind 33 everybody starts from the
    // full rate, and the coupon comes off the amount further down.
    const price = kind === 34 && member.typeId > 0 ? plan.vipPrice : plan.orgTotalRate;
    const coupon = call.number('cid') ? couponOf(member.id, state) : undefined;
    if (call.number('roomNum') !== 1) throw new Refusal('每单限订一间');
    if (coupon && (!member.typeId || kind !== 33 || coupon.count < 1 || coupon.cid !== call.number('cid')))
      throw new Refusal('优惠券不可用，请重新选择');
    // The app's price is checked against the rate before the coupon. At 800 with a coupon, price
    // and total stay 800 and the amount to pay is 300.
    const reply = bookSpecial(call, state, {
      product: 'discount',
      room,
      roomName: plan.name,
      nights,
      departure: addDays(nights[0]!, 1),
      linkman: call.text('linkman'),
      shown: call.number('price'),
      price,
      total: price,
      amount: price - (coupon?.amount ?? 0),
      couponId: coupon?.cid,
    });
    // The coupon goes only after bookSpecial has made the order; a refusal there throws first and
    // leaves the count untouched.
    if (coupon) state.get(coupons).set(member.id, coupon.count - 1);
    return reply;
  });

  op.onMember('GET', at.shop + SpecialPayUrl, payHotelOrder);
}
