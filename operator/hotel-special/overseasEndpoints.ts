/*
 * Lists, shows and books overseas hotels, where guests are named in Latin letters and a coupon may
 * lower the price. Form and order both run quote on what the app sends, so dates, offer, coupon
 * and card rule are checked again when the order is placed. The order then passes to bookSpecial,
 * and the coupon is taken last. Paying uses the handler that the discount rooms use too.
 */
import {
  overseaHotelBookingUrl,
  overseaHotelCreatOrderUrl,
  overseaHotelDetailUrl,
  overseaHotelListUrl,
} from '../../src/core/api/mainPaths';
import { overseaHotelPayUrl } from '../../src/core/api/mixedPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { hotelOfCall } from '../hotel/booking';
import { starNames } from '../hotel/catalogue';
import { findCity } from '../hotel/cities/cities';
import { takeCoupon, usableCoupons } from '../hotel/coupons';
import { hotelDetail } from '../hotel/detail';
import { roomsLeft } from '../hotel/hotelOrder';
import { payHotelOrder } from '../hotel/orderEndpoints';
import { priceOf } from '../hotel/prices';
import { isSoldOut, lowestPrices, searchHotels, stayOf } from '../hotel/search';
import { bookSpecial } from './bookSpecial';
import { nightsFrom } from './days';
import { capacity, englishNames, offerOf, openRooms, productName, roomRecord } from './overseasOffers';

/** As in the passport; the first name is the family's. */
const passportNames: Record<number, [first: string, last: string]> = { 10_001: ['LIN', 'XIAOMAN'], 10_002: ['ZHOU', 'YUAN'] };

const facilities = [
  ['免费WiFi', '全部区域'],
  ['室外泳池', '07:00-21:00'],
  ['行李寄存', '免费'],
  ['机场接送', '另收费'],
  ['24小时前台', '中英文服务'],
].map(([NameChn, FacDesc]) => ({ NameChn, FacDesc }));

/**
 * Works out the whole stay for the form and for the order, or refuses it. Both must send the same
 * dates, product, rooms and coupon to arrive at the same sum.
 */
function quote(call: Call<Member>, state: State) {
  const departure = call.text('departureDate');
  const nights = nightsFrom(state, 0, call.text('arrivalDate'), departure);
  const { room, plan } = offerOf(hotelOfCall(call), call.text('productId'));
  const rooms = call.number('roomNum', 1);
  if (call.number('adults', 1) > capacity(room)) throw new Refusal('入住人数超过房间可住人数，请增加房间');
  // The average is per room and night: 400 over 3 nights in 2 rooms makes 2400. It has to be known
  // before the coupons, as which of them are usable depends on it.
  const total = priceOf(room, plan, nights).average * nights.length * rooms;
  const coupons = usableCoupons(state, call.member.id, total);
  const cid = call.number('cid');
  const coupon = coupons.find((one) => one.cid === cid);
  // A cid of 0 means that no coupon was chosen. A chosen one that is not usable for this total is
  // refused, so the member never pays more than expected without being told.
  if (cid && !coupon) throw new Refusal('优惠券不可用，请重新选择');
  if (plan.rpType === 1 && !call.member.isCard) throw new Refusal('该价格仅限持卡会员预订');
  return { room, plan, nights, departure, total, coupons, save: coupon?.amount ?? 0 };
}

export function overseasEndpoints(op: Operator): void {
  op.on('POST', at.main + overseaHotelListUrl, (call, state) => {
    const city = findCity(call.number('cityCode'), true);
    const stay = stayOf(call, state);
    const found = city ? searchHotels(call, city, stay) : [];
    // Pages hold six hotels, while totalCount below counts everything found. Sold-out hotels stay
    // in the list and are only marked.
    const list = call.page(found, 6).map((hotel) => ({
      hotelId: hotel.id,
      image: hotel.pictures[0],
      hotelNameCn: hotel.name,
      hotelNameEn: englishNames[hotel.name],
      score: hotel.score,
      starRate: starNames[hotel.stars],
      address: hotel.address,
      price: lowestPrices(hotel, stay.nights).vipPrice,
      tag: ['立即确认', ...(hotel.stars > 3 ? ['含双早'] : [])],
      isSellOut: isSoldOut(hotel, stay.nights, state) ? 1 : 0,
    }));
    return ok({ data: { totalCount: found.length, list } });
  });

  op.on('GET', at.main + overseaHotelDetailUrl, (call, state) => {
    const hotel = hotelOfCall(call);
    const { nights } = stayOf(call, state);
    const { base } = hotelDetail(hotel, nights, state);
    // This reply carries detail and ratePlan at its top level, whereas the list above wraps its
    // content in data.
    return ok({
      detail: {
        ...base,
        hotelName: hotel.name,
        hotelNameEn: englishNames[hotel.name],
        facility: facilities,
        hotelPlicy: '<p>入住时需出示护照，并支付 1000 泰铢押金，离店时退还。</p>',
      },
      ratePlan: openRooms(hotel, nights, call.number('adults', 2), state).map((room) => roomRecord(room, nights)),
    });
  });

  op.onMember('POST', at.main + overseaHotelBookingUrl, (call, state) => {
    const { room, plan, nights, departure, total, coupons, save } = quote(call, state);
    // A member without an entry gets neither name, and the form has to be filled in by hand.
    const [first_name, last_name] = passportNames[call.member.id] ?? [];
    // A full room does not refuse the form: it answers with 0 nights and 0 rooms left. The order
    // is refused later, in bookSpecial.
    const left = roomsLeft(room, nights, state);
    return ok({
      ratePlan: {
        productName: productName(room, plan),
        arrivalDate: nights[0],
        departureDate: departure,
        totalNight: left ? nights.length : 0,
        currentAlloment: left,
        maxPersonNum: capacity(room),
        notice: '入住时需出示护照，并支付押金',
        totalPrice: total - save,
        save,
      },
      member: { mobile: call.member.mobile, first_name, last_name },
      coupon: coupons.map(({ cid, name, count }) => ({ cid, name, count })),
    });
  });

  op.onMember('POST', at.main + overseaHotelCreatOrderUrl, (call, state) => {
    const { room, plan, nights, departure, total, save } = quote(call, state);
    // Anything but an array counts as no guests, which then fails the check against the number of
    // rooms.
    const guests = Array.isArray(call.body.customer) ? call.body.customer.map(String) : [];
    if (guests.length !== call.number('roomNum')) throw new Refusal('请填写每间房的入住人');
    // A name is two parts of letters and spaces with exactly one comma between them; digits,
    // hyphens and Chinese characters are refused.
    if (!guests.every((guest) => /^[a-z ]+,[a-z ]+$/i.test(guest))) throw new Refusal('入住人姓名请填写拼音或英文');
    if (!call.text('email')) throw new Refusal('请填写电子邮件');
    const price = total - save;
    // The comma within a name becomes a space before the names are joined, so commas separate
    // guests only: "A,B" and "C,D" become "A B,C D". Unlike the hourly rooms, the price checked
    // here is the whole stay less the coupon: 2400 with 100 off must arrive as 2300.
    const reply = bookSpecial(call, state, {
      product: 'overseas',
      room,
      roomName: productName(room, plan),
      nights,
      departure,
      linkman: guests.map((guest) => guest.replace(',', ' ')).join(','),
      email: call.text('email'),
      shown: call.number('price'),
      price,
      total,
      amount: price,
      couponId: call.number('cid') || undefined,
    });
    // Comes after bookSpecial, so that a refused order costs no coupon. It is given the total
    // before the reduction, the same sum that usableCoupons was asked with.
    takeCoupon(state, call.member.id, call.number('cid'), total);
    return reply;
  });

  op.onMember('GET', at.main + overseaHotelPayUrl, payHotelOrder);
}
