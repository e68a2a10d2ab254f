import { MallOrderList, MallOrderTypeList } from '../../src/core/api/mainPaths';
import { newMallOrderDetailUrl, PartnerOrderDetailURL } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { activityNumbers, activityTabs } from '../orders/activityOrderEndpoints';
import { phaseOf, piecesOf, type MallOrder, type Phase } from '../orders/mallOrder';
import { orderRecord } from '../orders/orderRecord';
import { findOrder, ordersOf } from '../orders/seeds';
import type { Order } from '../pay/orders';
import { findGroup, teamState, TeamState } from './teams';

const steps: { name: string; from: Phase[] }[] = [
  { name: '提交订单', from: ['unpaid', 'paid', 'shipped', 'completed'] },
  { name: '付款成功', from: ['paid', 'shipped', 'completed'] },
  { name: '商家发货', from: ['shipped', 'completed'] },
  { name: '交易完成', from: ['completed'] },
];

/** The channel whose parcels are followed by messages. */
const followed = 3;

function groupOrderRecord(order: Order<MallOrder>, state: State) {
  const { lines, sale, total, payWay } = order.detail;
  const phase = phaseOf(order, state);
  const group = order.detail.type === 2 && order.paid ? findGroup(state, sale?.foundId ?? 0) : undefined;
  const isFull = teamState(state, group) === TeamState.full;
  return {
    ...orderRecord(order, state),
    orderStatus: activityNumbers[phase],
    assembleState:
      phase === 'cancelled' ? [] : steps.map(({ name, from }) => ({ stateName: name, showType: from.includes(phase) ? 1 : 0 })),
    orderThreePartner: lines[0]!.channelId === followed ? followed : 1,
    isShow: isFull ? 1 : 0,
    memberInfo: isFull ? group!.people.map(({ avatar }, index) => ({ head_pic: avatar, isTeam: index === 0 ? 1 : 0 })) : [],
    payType: payWay === '支付宝' ? 2 : 1,
    totalMoney: total.toFixed(2),
  };
}

/** Orders of every sale, for the lists and pages that know them all. */
export function saleOrderEndpoints(op: Operator): void {
  op.onMember('POST', at.shop + PartnerOrderDetailURL, (call, state) =>
    ok({ data: groupOrderRecord(findOrder(state, call.text('ordersn'), call.member.id), state) }),
  );

  op.onMember('POST', at.shop + newMallOrderDetailUrl, (call, state) => {
    const order = findOrder(state, call.text('orderNo'), call.member.id);
    const phase = phaseOf(order, state);
    if (phase !== 'unpaid') throw new Refusal(phase === 'cancelled' ? '订单已取消' : '订单已支付');
    const { coupon, total } = order.detail;
    return ok({ data: { ...orderRecord(order, state), totalMoney: total.toFixed(2), couponPrice: coupon?.amount ?? 0 } });
  });

  for (const path of [MallOrderList, MallOrderTypeList]) {
    op.onMember('POST', at.main + path, (call, state) => {
      const phases = path === MallOrderTypeList ? activityTabs[call.number('orderType')] : undefined;
      const found = ordersOf(state, call.member.id).filter((order) => !phases || phases.includes(phaseOf(order, state)));
      return ok({
        totalPage: Math.ceil(found.length / call.number('pageSize', 10)),
        list: call.page(found).map((order) => ({
          orderNo: order.number,
          orderState: activityNumbers[phaseOf(order, state)],
          goodCover: order.detail.lines.map(({ picture }) => picture),
          goodName: order.detail.lines[0]!.name,
          goodNum: piecesOf(order),
          payStatus: order.paid ? 1 : 0,
          payPrice: order.amount.toFixed(2),
          version: order.detail.type === 1 ? 2 : 1,
          goodId: order.detail.lines[0]!.goodsId,
          productSkuId: order.detail.lines[0]!.skuId,
        })),
      });
    });
  }
}
