/*
 * Turns a stored hotel order into the row of the order list and into the record of the detail
 * page. Both ask phaseOf for the order's phase and look up texts and numbers in the tables by it,
 * so that status, hint and progress of one answer agree. Nothing here changes the order; the
 * detail page also tells which steps, refund or invoice, are open.
 */
import type { State } from '../kernel/state';
import type { Order } from '../pay/orders';
import { isFreeToCancel, mayRefund, phaseOf, type HotelOrder, type Phase } from './hotelOrder';
import { nightsOf } from './prices';

/**
 * Codes for orderStatus. The gap at 3 belongs to no phase, so the numbers cannot be taken from the
 * order of the keys.
 */
const statuses: Record<Phase, number> = { unpaid: 0, closed: 1, waiting: 2, refunding: 4, stayed: 5 };
const names: Record<Phase, string> = {
  unpaid: '待付款',
  closed: '已取消',
  waiting: '待入住',
  refunding: '退款中',
  stayed: '已完成',
};
/**
 * The detail page words two phases by their payment; the others keep the name from the list.
 */
const hints: Record<Phase, string> = { ...names, waiting: '已付款', stayed: '已付款' };

/**
 * The number counts the steps reached from the left: for waiting, 3 lights 已下单, 已支付 and 待入住 and
 * leaves 已完成 ahead.
 */
const ways: Record<Phase, [names: string[], reached: number]> = {
  unpaid: [['已下单', '待付款', '待入住', '已完成'], 2],
  waiting: [['已下单', '已支付', '待入住', '已完成'], 3],
  stayed: [['已下单', '已支付', '已入住', '已完成'], 4],
  refunding: [['已下单', '已支付', '退款中', '已退款'], 3],
  closed: [['已下单', '已取消'], 2],
};

/** 1 is reached, 0 still ahead. */
function progress(phase: Phase) {
  const [stateNames, reached] = ways[phase];
  return stateNames.map((stateName, index) => ({ stateName, showType: index < reached ? 1 : 0 }));
}

export function orderRow(order: Order<HotelOrder>, state: State) {
  const { detail } = order;
  // Closed is tested before paid for payStatus, so a closed order shows 2 whether or not it was
  // paid.
  const phase = phaseOf(order, state);
  return {
    name: detail.hotelName,
    litpic: detail.picture,
    roomName: detail.roomName,
    roomStatus: names[phase],
    ordersn: order.number,
    createTime: state.clock.format(order.createdAt),
    price: detail.total,
    discountPrice: order.amount,
    payStatus: phase === 'closed' ? 2 : order.paid ? 1 : 0,
    refundStatus: detail.refundAsked ? 1 : 0,
    payText: order.paid ? '已付款' : names[phase],
    refundText: detail.refundAsked ? '退款中' : '',
  };
}

/**
 * The first reason that applies wins, so the order matters: the kind of product comes before the
 * dates, and the promise of a full refund is left for a room order that is not final, not being
 * refunded and still free to cancel.
 */
function refundInfo(order: Order<HotelOrder>, state: State): string {
  if (order.closed) return '';
  if (order.detail.product === 'free') return '免费兑换的房间不可取消';
  if (order.detail.product !== 'room') return '本产品一旦预定成功不可退款';
  if (phaseOf(order, state) === 'refunding') return '退款申请已提交，预计 1 至 3 个工作日原路退回';
  if (order.detail.isFinal) return '本订单一经确认不可取消';
  if (!isFreeToCancel(order.detail.arrival, state)) return '已过免费取消时间，不可申请退款';
  return `${order.detail.arrival} 18:00 前可申请全额退款`;
}

export function orderDetail(order: Order<HotelOrder>, state: State) {
  const { detail } = order;
  const phase = phaseOf(order, state);
  // A free exchange has amount 0 and so offers no invoice; an order with an invoice or a refund
  // under way offers none either.
  const mayInvoice = order.paid && order.amount > 0 && !detail.invoice && phase !== 'refunding';
  // A stay by the hour begins and ends on the arrival day: hours of 14:00 and 18:00 give that date
  // twice with the two times, and daynum is 0.
  return {
    ordersn: order.number,
    createTime: state.clock.format(order.createdAt),
    hotel_id: detail.hotelId,
    hotelName: detail.hotelName,
    litpic: detail.picture,
    roomName: detail.roomName,
    nArrivalDate: detail.hours ? `${detail.arrival} ${detail.hours[0]}` : detail.arrival,
    departureDate: detail.hours ? `${detail.arrival} ${detail.hours[1]}` : detail.departure,
    daynum: detail.product === 'hour' ? 0 : nightsOf(detail.arrival, detail.departure).length,
    linkman: detail.linkman,
    mobile: detail.mobile,
    email: detail.email ?? '',
    paySource: order.paid ? (detail.payWay ?? '') : '',
    price: detail.total,
    discountPrice: order.amount,
    orderText: hints[phase],
    orderStatus: statuses[phase],
    hotelType: detail.product === 'overseas' ? 1 : 0,
    refundState: mayRefund(order, state) ? 1 : 0,
    refundInfo: refundInfo(order, state),
    orderProcess: progress(phase),
    hasInvoice: mayInvoice ? 1 : 0,
    invoice: detail.invoice ? `电子发票（${detail.invoice}）` : '',
    cardType: state.members.byId(order.memberId)?.typeId ?? 0,
  };
}
