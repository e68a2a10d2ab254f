/*
 * Sells hotel rooms by the hour within one day. The list, the page, the form and the order all go
 * through openPlans, which drops a plan once no starting hour is left or its room is full for that
 * night. Form and order share bookedPlan, so a plan that closes in between is refused at the
 * order. The order itself is made by bookSpecial, which checks stock, price and guests.
 */
import { HourHotelBookingUrl, HourHotelDetailUrl, HourHotelListUrl } from '../../src/core/api/mainPaths';
import { HourHotelCreateOrderUrl } from '../../src/core/api/shopPaths';
import { addDays } from '../../src/core/util/days';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { hotelOfCall } from '../hotel/booking';
import type { Hotel } from '../hotel/catalogue';
import { findCity } from '../hotel/cities/cities';
import { hotelDetail } from '../hotel/detail';
import { roomsLeft } from '../hotel/hotelOrder';
import { hourPlans } from '../hotel/hourPlans';
import { findRoom, roomsOf } from '../hotel/rooms';
import { hotelRow, searchHotels, stayOf } from '../hotel/search';
import { bookSpecial, guestOf } from './bookSpecial';
import { nightsFrom, paddedDay } from './days';

const dayOf = (call: Call) => paddedDay(call.text('arrivalDate'));

type HourPlan = ReturnType<typeof hourPlans>[number];

/** Until when the room may be held, so that its hours still fit into what is left of the day. */
function choiceTime({ duringTime, stayTime }: HourPlan, day: string, state: State) {
  // Open from 10 to 18 with a stay of 4 hours, starts run from 10 to 18 - 4 = 14 and are listed
  // latest first. At 12:30 on the day itself only 14 and 13 remain, since the current hour is no
  // longer offered. A stay longer than the opening hours gives an empty list.
  const [opens = 10, closes = 18] = duringTime.split('-').map((time) => parseInt(time, 10));
  const [today, time] = state.clock.format().split(' ');
  return Array.from({ length: closes - stayTime - opens + 1 }, (_, index) => opens + index)
    .filter((hour) => day !== today || hour > parseInt(time ?? '', 10))
    .reverse()
    .map((hour) => ({ time: `${hour}:00`, msg: `最晚 ${hour + stayTime}:00 离店` }));
}

/** Nobody sells by the hour what is full for the night. */
const openPlans = (hotel: Hotel, day: string, state: State) =>
  hourPlans(hotel).filter(
    (plan) => choiceTime(plan, day, state).length > 0 && roomsLeft(findRoom(hotel, plan.roomId)!, [day], state) > 0,
  );

/**
 * Looks the plan up among those open now, not among all of the hotel's plans, so a wrong id and a
 * sold-out plan get the same refusal. Days before today are refused earlier, by nightsFrom.
 */
function bookedPlan(call: Call, state: State) {
  const hotel = hotelOfCall(call);
  const nights = nightsFrom(state, 0, dayOf(call));
  const plan = openPlans(hotel, nights[0]!, state).find(({ ratePlanId }) => ratePlanId === call.text('ratePlanId'));
  if (!plan) throw new Refusal('该钟点房已售罄，请选择其它房型');
  return { hotel, nights, plan };
}

export function hourlyEndpoints(op: Operator): void {
  op.on('POST', at.main + HourHotelListUrl, (call, state) => {
    const city = findCity(call.number('cityCode'));
    const day = dayOf(call);
    // The stay's nights are replaced by the one day of use, so search and rows look at that day
    // alone.
    const stay = { ...stayOf(call, state), nights: [day] };
    // Hotels without an open plan must go before paging, or pages would come up short. It also
    // means that the lowest price below is taken from at least one plan.
    const found = (city ? searchHotels(call, city, stay) : []).filter((hotel) => openPlans(hotel, day, state).length);
    const list = call.page(found).map((hotel) => {
      const ratePlan = openPlans(hotel, day, state);
      const vipPrice = Math.min(...ratePlan.map((plan) => plan.vipPrice));
      return { ...hotelRow(hotel, stay, state), roomName: roomsOf(hotel)[0]?.name, vipPrice, ratePlan };
    });
    return ok({ list });
  });

  op.on('GET', at.main + HourHotelDetailUrl, (call, state) => {
    const hotel = hotelOfCall(call);
    const day = dayOf(call);
    const { base } = hotelDetail(hotel, [day], state);
    return ok({ data: { base: { ...base, review: { score: hotel.score } }, ratePlan: openPlans(hotel, day, state) } });
  });

  op.onMember('POST', at.main + HourHotelBookingUrl, (call, state) => {
    const { hotel, nights, plan } = bookedPlan(call, state);
    const ratePlan = [{ ...plan, hotelName: hotel.name, choiceTime: choiceTime(plan, nights[0]!, state) }];
    return ok({ data: { member: guestOf(call.member), ratePlan } });
  });

  op.onMember('POST', at.shop + HourHotelCreateOrderUrl, (call, state) => {
    const { hotel, nights, plan } = bookedPlan(call, state);
    const price = call.member.typeId > 0 ? plan.vipPrice : plan.orgTotalRate;
    // The total covers every room, but the price checked below is that of one room: for two rooms
    // at 180 the app sends 180 and pays 360.
    const total = price * call.number('roomNum', 1);
    const from = call.text('arriveTime');
    // The hours are worked out again because time has passed since the form. The text must match
    // an offered start exactly, such as 14:00.
    if (!choiceTime(plan, nights[0]!, state).some(({ time }) => time === from)) throw new Refusal('请选择房间保留时间');
    // The stay counts as one night in the order, with departure on the next day, while hours holds
    // the real times: from 14:00 with 4 hours gives 14:00 to 18:00.
    return bookSpecial(call, state, {
      product: 'hour',
      room: findRoom(hotel, plan.roomId)!,
      roomName: plan.name,
      nights,
      departure: addDays(nights[0]!, 1),
      hours: [from, `${parseInt(from, 10) + plan.stayTime}:00`],
      linkman: call.text('linkman'),
      shown: call.number('price'),
      price,
      total,
      amount: total,
    });
  });
}
