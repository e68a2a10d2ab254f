import { cardOrdersOf } from '../../member/cardOrders';
import { hotelOrdersOf } from '../../hotel/seedOrders';
import type { State } from '../../kernel/state';
import type { Member } from '../../people/member';
import type { Order } from '../../pay/orders';
import { customOrdersOf } from '../../travel-booking/customOrder';
import { seedOrders } from '../../travel-booking/seedOrders';
import { tourOrder } from '../../travel-booking/tourOrder';
import type { Message } from './message';

/** The newest card, hotel and journey of a member, each with the page that it leads to. */
export function aboutBookings(state: State, { id }: Member): Message[] {
  seedOrders(state);
  const cards = cardOrdersOf(state, id);
  const [hotel] = hotelOrdersOf(state, id);
  const newsOf = (order: Order) =>
    order.closed ? '已取消' : !order.paid ? '等待付款' : order === hotel && hotel.detail.refundAsked ? '正在退款' : '已支付';
  const kinds: [name: string, icon: string, redirectType: number, order: Order | undefined][] = [
    ['会员卡', 'crown', 17, cards.find(({ paid, closed }) => !paid && !closed)],
    ['会员卡', 'crown', 17, cards.find(({ paid }) => paid)],
    ['酒店', 'hotel', 18, hotel],
    ['线路', 'map', 19, state.orders.of(tourOrder, id)[0]],
    ['定制游', 'compass', 20, customOrdersOf(state, id)[0]],
  ];
  return kinds.flatMap(([name, icon, redirectType, order]) =>
    order
      ? {
          id: `${order.number}-${newsOf(order)}`,
          channel: 'trade',
          title: `${name}订单${newsOf(order)}`,
          summary: '',
          picture: `/pictures/icon/${icon}.svg`,
          time: order.paidAt ?? order.createdAt,
          jump: { redirectType, orderSn: order.number },
          facts: [
            ['商品', order.title],
            ['金额', `${order.amount.toFixed(2)}元`],
          ],
        }
      : [],
  );
}
