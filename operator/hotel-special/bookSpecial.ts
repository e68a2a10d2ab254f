import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import { bookedRoom, guestsOf, hotelOrder, roomsLeft, type HotelOrder } from '../hotel/hotelOrder';
import type { RoomType } from '../hotel/rooms';

type Booking = {
  product: HotelOrder['product'];
  room: RoomType;
  /** As the order names it. */
  roomName: string;
  nights: string[];
  departure: string;
  linkman: string;
  /** What the app has shown: of one room, or of all. */
  shown: number;
  price: number;
  total: number;
  amount: number;
  email?: string;
  couponId?: number;
  hours?: HotelOrder['hours'];
};

/** Makes the order of a special product, unless it is sold out or costs another price by now. */
export function bookSpecial(call: Call<Member>, state: State, booking: Booking) {
  const { room, nights, departure, shown, price, amount, ...detail } = booking;
  const rooms = call.number('roomNum', 1);
  if (rooms < 1 || rooms > roomsLeft(room, nights, state)) throw new Refusal('房间库存不足，请重新选择');
  if (shown !== price) throw new Refusal('房价已更新，请返回后重新预订');
  if (!detail.linkman.trim()) throw new Refusal('请填写入住人');
  if (guestsOf(detail.linkman).length !== rooms) throw new Refusal('请填写每间房的入住人');
  if (!/^\+?[\d -]{6,}$/.test(call.text('mobile'))) throw new Refusal('请填写正确的手机号');
  const order = state.orders.create(hotelOrder, {
    title: `${room.hotel.name} ${detail.roomName}`,
    amount,
    memberId: call.member.id,
    detail: {
      ...bookedRoom(room),
      ...detail,
      arrival: nights[0] ?? '',
      departure,
      rooms,
      mobile: call.text('mobile'),
    },
  });
  return ok({ ordersn: order.number });
}

/** The member, as booking forms are filled in. */
export const guestOf = ({ name, nickName, mobile, typeId }: Member) => ({ truename: name || nickName, mobile, cardType: typeId });
