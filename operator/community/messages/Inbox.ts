import { yuan } from '../../../src/core/util/money';
import { Refusal } from '../../kernel/replies';
import { slice, type State } from '../../kernel/state';
import { catalogue } from '../../mall/catalogue';
import type { Member } from '../../people/member';
import { ordersOf } from '../../orders/seeds';
import { phaseOf, piecesOf, type MallOrder, type Phase } from '../../orders/mallOrder';
import { mallNumbers } from '../../orders/orderEndpoints';
import type { Order } from '../../pay/orders';
import { accountOf } from '../../wallet/account';
import { activities } from './activities';
import { aboutBookings } from './bookings';
import { channels, type Channel, type Draft, type Message } from './message';
import { notices } from './notices';

/** Each sort of order has a page of its own; on that of sales nobody can pay. */
function orderPage(order: Order<MallOrder>, state: State): string {
  const { number, detail } = order;
  if (detail.type === 2 || detail.type === 5) return `router://PartnerOrderDetail?ordersn=${number}`;
  const phase = phaseOf(order, state);
  if (detail.type === 3 || detail.type === 4)
    return phase === 'unpaid'
      ? `router://ShopOrderConfirm?orderNo=${number}`
      : `router://ActivityOrderDetail?orderSn=${number}&isNew=1`;
  const known = `orderState=${mallNumbers[phase]}&orderType=${detail.type}&isNew=1`;
  return `router://shopOrderDetail?orderSn=${number}&${known}`;
}

const hour = 3_600_000;
/** What came longer ago than this counts as read. */
const newsLast = 36 * hour;

const news: Record<Phase, string> = {
  unpaid: '订单等待付款',
  paid: '付款成功，正在备货',
  shipped: '您的订单已发货',
  completed: '订单已完成，感谢购买',
  cancelled: '订单已取消',
};

/** All messages, and who has read which. Lists, counts and pages are told from here alone. */
export class Inbox {
  private readonly read = new Set<string>();

  constructor(private readonly state: State) {}

  /** The newest first. */
  of(channel: Channel, reader: Member | undefined): Message[] {
    const messages = this.written(channel, reader);
    return messages.sort((a, b) => b.time - a.time);
  }

  isRead({ id, time }: Message, reader: Member | undefined): boolean {
    return time < this.state.clock.now() - newsLast || (reader !== undefined && this.read.has(`${reader.id} ${id}`));
  }

  unread(channel: Channel, reader: Member | undefined): number {
    return this.of(channel, reader).filter((message) => !this.isRead(message, reader)).length;
  }

  /** The number at every bell of the app. */
  allUnread(reader: Member | undefined): number {
    return channels.reduce((sum, channel) => sum + this.unread(channel, reader), 0);
  }

  markRead(id: string, reader: Member): void {
    this.read.add(`${reader.id} ${this.find(id, reader).id}`);
  }

  find(id: string, reader: Member | undefined): Message {
    const found = channels.flatMap((channel) => this.written(channel, reader)).find((message) => message.id === id);
    if (!found) throw new Refusal('消息不存在或已删除');
    return found;
  }

  private written(channel: Channel, reader: Member | undefined): Message[] {
    if (channel === 'notice') return this.fromDrafts(notices, channel, reader);
    if (channel === 'activity') return this.fromDrafts(activities, channel, reader);
    if (channel === 'product') return this.newGoods();
    if (!reader) return [];
    return channel === 'trade'
      ? [...this.aboutOrders(reader), ...aboutBookings(this.state, reader)]
      : this.aboutCommission(reader);
  }

  private fromDrafts(drafts: Draft[], channel: Channel, reader: Member | undefined): Message[] {
    return drafts.map(({ daysAgo, jump, ...draft }, index) => {
      const id = draft.id ?? `${channel === 'notice' ? 1 : 2}${String(index + 1).padStart(3, '0')}`;
      const own = channel === 'activity' ? { redirectType: 1000, id } : undefined;
      const time = Math.min(this.state.clock.moment(-daysAgo, 9, 30 - index).getTime(), this.state.clock.now() - hour);
      return { ...draft, id, channel, time, jump: typeof jump === 'function' ? jump(reader) : (jump ?? own) };
    });
  }

  /** Three a day; every fifth comes without a picture. */
  private newGoods(): Message[] {
    return this.state
      .get(catalogue)
      .mixed('new')
      .slice(0, 24)
      .map((goods, index) => ({
        id: `3${goods.id}`,
        channel: 'product',
        title: goods.name,
        summary: `${goods.info}。会员价 ${goods.skus[0]!.price} 元起，现在就去看看。`,
        picture:
          index % 5 === 4
            ? ''
            : `/pictures/banner/${goods.picture}.svg?text=${encodeURIComponent(`${goods.brand}|新品上线`)}&size=750x300`,
        time: this.state.clock.moment(-1 - Math.floor(index / 3), 18 - (index % 3)).getTime(),
        jump: { redirectType: 3, id: goods.id, skuId: goods.skus[0]!.id },
      }));
  }

  /** One for each order: where it stands now. */
  private aboutOrders(reader: Member): Message[] {
    return ordersOf(this.state, reader.id).map((order) => {
      const phase = phaseOf(order, this.state);
      const { lines, shipsAt } = order.detail;
      return {
        id: `${order.number}-${phase}`,
        channel: 'trade',
        title: news[phase],
        summary: '',
        picture: lines[0]!.picture,
        time: (phase === 'shipped' && shipsAt) || order.paidAt || order.createdAt,
        jump: { redirectType: 21, orderSn: order.number, path: orderPage(order, this.state) },
        facts: [
          ['商品', lines[0]!.name],
          ['数量', `${piecesOf(order)}件`],
          ['金额', `${order.amount.toFixed(2)}元`],
        ],
      };
    });
  }

  /** One for each purchase that brings money. */
  private aboutCommission(reader: Member): Message[] {
    const { incomes } = accountOf(this.state, reader);
    return incomes.map(({ id, name, product, amount, at, state }) => ({
      id: `5${reader.id}${id}`,
      channel: 'commission',
      title: `佣金${state === 'credited' ? '到账' : '待入账'} ${yuan(amount)} 元`,
      summary: `${name}购买了${product}`,
      picture: '',
      time: at,
    }));
  }
}

export const inbox = slice((state) => new Inbox(state));
