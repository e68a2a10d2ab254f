/*
 * Answers members who ask for their collected hotels, the hotels that take vouchers, their voucher
 * balance, or a free night in exchange for a voucher. The lists are rows of hotelRow for one stay.
 * Balance and exchange read the same vouchers slice, so a night taken lowers the balance shown
 * next. The exchange ends in an order of amount 0 in state.orders.
 */
import { FreeCoupon, FreeHotel, FreeHotelOrderUrl, MyCollectedListUrl } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import { slice } from '../kernel/state';
import type { Operator } from '../operator';
import { exchangeableRoom, hotelOfCall } from './booking';
import { findHotel, hotels } from './catalogue';
import { vouchers } from './coupons';
import { bookedRoom, hotelOrder, roomsLeft } from './hotelOrder';
import { hourPlans } from './hourPlans';
import { nightsOf } from './prices';
import { roomsOf } from './rooms';
import { hotelRow, stayOf } from './search';

/** Collected hotels by member; some of them for their rooms by the hour. */
const collections = slice(() => {
  const some = hotels.filter(({ city, id }) => city.isGat === 0 && id % 4 === 1);
  // By the hour are those with index 1, 4, 7 and so on: the second, fifth and eighth of the picked
  // hotels.
  return new Map([[10_001, some.map(({ id }, index) => ({ hotelId: id, hourly: index % 3 === 1 }))]]);
});

export function memberEndpoints(op: Operator): void {
  op.onMember('POST', at.main + MyCollectedListUrl, (call, state) => {
    const stay = stayOf(call, state);
    // A member without an entry has an empty list, and an id that findHotel does not know drops
    // out before paging, so pages stay full.
    const own = (state.get(collections).get(call.member.id) ?? []).flatMap(({ hotelId, hourly }) => {
      const hotel = findHotel(hotelId);
      return hotel ? [{ hotel, hourly }] : [];
    });
    const list = call.page(own).map(({ hotel, hourly }) => ({
      ...hotelRow(hotel, stay, state),
      roomName: roomsOf(hotel)[0]?.name,
      productType: hourly ? 1 : 0,
      ratePlan: hourly ? hourPlans(hotel) : [],
    }));
    return ok({ list });
  });

  op.onMember('GET', at.main + FreeHotel, (_call, state) => {
    // Neither position nor card is given, so hotelRow measures from the city centre and lowRate is
    // everybody's price.
    const stay = { nights: [state.clock.day(3)] };
    return ok({ list: hotels.filter(({ takesVouchers }) => takesVouchers).map((hotel) => hotelRow(hotel, stay, state)) });
  });
  op.onMember('GET', at.main + FreeCoupon, ({ member }, state) =>
    ok({ name: member.name, mobile: member.mobile, coupon: state.get(vouchers).get(member.id) ?? 0 }),
  );

  op.onMember('POST', at.main + FreeHotelOrderUrl, (call, state) => {
    const { member } = call;
    const hotel = hotelOfCall(call);
    const left = state.get(vouchers).get(member.id) ?? 0;
    const arrival = call.text('arrivalDate');
    const departure = call.text('departureDate');
    const room = exchangeableRoom(hotel);
    if (left < 1) throw new Refusal('没有可用的兑换券');
    // Days as "yyyy-MM-dd" compare as text in calendar order: on the 10th, day(3) is the 13th and
    // arrival on the 12th is refused. Dates that make no stay give no nights and fail here too.
    if (nightsOf(arrival, departure).length !== 1 || arrival < state.clock.day(3))
      throw new Refusal('免费兑换入住时间不能大于1晚且需要提前三天预订');
    if (!call.text('linkman') || !call.text('mobile')) throw new Refusal('请填写入住人和手机号');
    if (!room || !roomsLeft(room, [arrival], state)) throw new Refusal('该日期的免费房间已兑完，请选择其他日期');
    // Taken after the last check, so that a refused exchange leaves the balance as it was.
    state.get(vouchers).set(member.id, left - 1);
    state.orders.create(hotelOrder, {
      title: `${hotel.name} 免费兑换`,
      amount: 0,
      memberId: member.id,
      paidAt: state.clock.now(),
      detail: {
        product: 'free',
        ...bookedRoom(room),
        arrival,
        departure,
        rooms: 1,
        linkman: call.text('linkman'),
        mobile: call.text('mobile'),
        total: 0,
        payWay: '免费兑换',
      },
    });
    return { ...ok(), msg: '兑换成功' };
  });
}
