import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { catalogue } from '../mall/catalogue';
import { giveCard } from '../member/cardOrders';
import { isGiftPack } from '../member/memberCentre';
import type { Order, OrderKind } from '../pay/orders';
import { payCommission } from '../wallet/commission';
import type { Address } from './addresses';
import { setUsed } from './coupons';

export interface OrderLine {
  goodsId: number;
  skuId: number;
  name: string;
  spec: string;
  picture: string;
  supplier: string;
  channelId: number;
  /** Of one piece, in yuan. */
  price: number;
  number: number;
}

/** How a sale of its own kind goes on with an order. */
export interface Sale {
  activityId?: number;
  /** The group, or the bargain, that the order belongs to. */
  foundId?: number;
  paid?(): void;
  cancelled?(): void;
  /** It came to nothing: what was paid goes back. */
  isOff?(): boolean;
}

export interface MallOrder {
  /** As the order lists number them: 1 normal, 3 flash sale, 4 half-price sale, 6 with redeem codes; 2 in a group, 5 a bargain. */
  type: 1 | 2 | 3 | 4 | 5 | 6;
  sale?: Sale;
  lines: OrderLine[];
  address: Address;
  /** Of the goods, in yuan. */
  total: number;
  freight: number;
  coupon?: { id: number; amount: number };
  payWay?: string;
  /** When the parcel leaves; not known before the payment. */
  shipsAt?: number;
  received?: boolean;
  commented?: boolean;
}

export const piecesOf = ({ detail }: Order<MallOrder>) => detail.lines.reduce((sum, line) => sum + line.number, 0);

/** One neutral state; every endpoint numbers it in its own way. */
export type Phase = 'unpaid' | 'paid' | 'shipped' | 'completed' | 'cancelled';

/** How long after its payment an order is shipped by itself, in milliseconds. */
export const shipping = slice(() => ({ delay: 10_000 }));

export const mallOrder: OrderKind<MallOrder> = {
  name: 'mall',
  paid(order, state) {
    order.detail.shipsAt = state.clock.now() + state.get(shipping).delay;
    order.detail.sale?.paid?.();
    if (order.detail.lines.some(({ goodsId }) => isGiftPack(goodsId))) giveCard(order.memberId, state);
    payCommission(state, order, 'goods', order.detail.sale?.isOff);
  },
};

export function phaseOf(order: Order<MallOrder>, state: State): Phase {
  const { received, sale, shipsAt = Infinity } = order.detail;
  if (order.closed || sale?.isOff?.()) return 'cancelled';
  if (!order.paid) return 'unpaid';
  if (received) return 'completed';
  return shipsAt <= state.clock.now() ? 'shipped' : 'paid';
}

function need(order: Order<MallOrder>, state: State, phase: Phase, message: string): void {
  if (phaseOf(order, state) !== phase) throw new Refusal(message);
}

export function ship(order: Order<MallOrder>, state: State): void {
  need(order, state, 'paid', '订单不在待发货状态');
  order.detail.shipsAt = state.clock.now();
}

export function confirmReceipt(order: Order<MallOrder>, state: State): void {
  need(order, state, 'shipped', '订单不在待收货状态');
  order.detail.received = true;
}

export function cancel(order: Order<MallOrder>, state: State): void {
  need(order, state, 'unpaid', '只能取消未付款的订单');
  order.closed = true;
  giveBack(order, state);
}

/** Stock and coupon are free for others again. */
export function giveBack(order: Order<MallOrder>, state: State): void {
  for (const line of order.detail.lines) state.get(catalogue).findSku(line.skuId)!.sku.stock += line.number;
  if (order.detail.coupon) setUsed(state, order.detail.coupon.id, false);
  order.detail.sale?.cancelled?.();
}
