/*
 * Turns a stored tour order into the row and the detail that the client shows. Both take the
 * status from statusOf and the split of stamps from stampShares. An order covered wholly by stamps
 * shows its price in stamps, and its money total as 0.
 */
import { addDays } from '../../src/core/util/days';
import type { State } from '../kernel/state';
import type { Order } from '../pay/orders';
import { statusOf, type TourOrder } from './tourOrder';
import { paperNames } from './travellers';

/** What each part of an order cost in stamps; nothing unless they paid for all of it. */
function stampShares({ amount, detail }: Order<TourOrder>) {
  const { found, adults, children, total, stamps } = detail;
  // An order paid partly in stamps still shows its price in money, so its shares are zero here.
  if (amount > 0 || stamps === 0) return { chapterNum: 0, adultChapter: 0, childChapter: 0, roomChapter: 0 };
  const share = (part: number) => Math.floor((stamps * part) / total);
  const childChapter = share(found.departure.child * children);
  const roomChapter = adults % 2 ? share(found.departure.room) : 0;
  // Shares are rounded down and the adults get the rest, so the parts add up. With 11 stamps for a
  // total of 1050, a child at 300 gets 3, a room at 150 gets 1 and the adult 7.
  return { chapterNum: stamps, adultChapter: stamps - childChapter - roomChapter, childChapter, roomChapter };
}

const inMoney = (order: Order<TourOrder>) => (stampShares(order).chapterNum > 0 ? 0 : order.detail.total);

export const orderRow = (order: Order<TourOrder>, state: State) => ({
  orderSn: order.number,
  proudctName: order.detail.name,
  createdAt: state.clock.format(order.createdAt),
  totalPrice: inMoney(order),
  actualPrice: order.amount,
  ...statusOf(order),
  pay_info: { payChapte: stampShares(order) },
});

/**
 * The day of departure counts as the first, so a journey of 5 days ends 4 days later. The
 * deduction is what the amount lacks to the total: 3000 less 2800 shows 200.
 */
export function orderDetail(order: Order<TourOrder>, state: State) {
  const { found, name, adults, children, contact, travellers } = order.detail;
  const { tour, journey, departure } = found;
  return {
    proudctName: name,
    orderSn: order.number,
    departDate: departure.day,
    endDate: addDays(departure.day, journey.days - 1),
    adultChild: `${adults}成人${children ? `${children}儿童` : ''}`,
    depart: `${tour.departCity}出发`,
    duration: journey.days,
    orderPrice: inMoney(order),
    orderAt: state.clock.format(order.createdAt),
    deductionprice: stampShares(order).chapterNum ? 0 : order.detail.total - order.amount,
    adultPrice: departure.adult,
    childPrice: departure.child,
    roomChargePrice: departure.room,
    actualPrice: order.amount,
    attnName: contact.name,
    attnTel: contact.tel,
    attnEmail: contact.email,
    tourist: travellers.map((one) => ({
      name: one.name,
      paperType: paperNames[one.paperType] ?? '其他',
      paperNum: one.paperNum,
    })),
    ...statusOf(order),
    payInfo: { payChapte: stampShares(order) },
  };
}
