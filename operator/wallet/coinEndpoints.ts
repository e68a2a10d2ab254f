/*
 * Serves a member's coins: the ledger with its totals, the rules, and the orders by which coins
 * are bought. The ledger is read from coinMoves and the orders from coinOrdersOf. A control page
 * creates an order for a member, and the payment request finds it again by its number.
 */
import { coinUseRuleUrl, IntegralListUrl, RechargeOrderListUrl, RechargePayUrl } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { nativePayBody } from '../pay/nativePayBody';
import { coinOrdersOf, createCoinOrder } from './coinOrders';
import { coinMoves, expiringCoins, type CoinMove } from './coins';

/**
 * Indexed by the filter number in the path, where 2 means spent; types is a different numbering,
 * which the rows carry and where spent is 1.
 */
const filters: (CoinMove['kind'] | undefined)[] = [undefined, 'earned', 'spent', 'expired'];
const types: Record<CoinMove['kind'], number> = { spent: 1, earned: 2, expired: 3 };

export function coinEndpoints(op: Operator): void {
  op.onMember('GET', at.main + IntegralListUrl, (call, state) => {
    const [page = 1, filter = 0] = call.segments.map(Number);
    const moves = coinMoves(state, call.member);
    // Adds up the whole ledger, not just the page; without a start, every move of the kind counts.
    const sum = (kind: CoinMove['kind'], since = 0) =>
      moves.reduce((total, move) => total + (move.kind === kind && move.at >= since ? move.number : 0), 0);
    // Filter 0, or a number outside the list, keeps every row.
    const rows = moves.filter(({ kind }) => !filters[filter] || filters[filter] === kind);
    const expiring = expiringCoins(call.member);
    return ok({
      list: call.page(rows, 10, page).map(({ content, at: moment, kind, number }) => ({
        content,
        addTime: state.clock.minute(moment),
        type: types[kind],
        number,
      })),
      total: rows.length,
      todayTotal: sum('earned', state.clock.moment(0).getTime()),
      tips: { flag: expiring > 0 ? 1 : 0, total: expiring, text: state.clock.day(30) },
      hisTotal: sum('earned'),
      consume: sum('spent'),
      expire: sum('expired'),
      available: call.member.coins,
    });
  });

  op.on('GET', at.main + coinUseRuleUrl, () =>
    ok({
      data: {
        title: 'Dovi币使用规则',
        list: [
          '1、Dovi币仅限会员使用，不可转赠、不可提现。',
          '2、购买精英卡赠送的Dovi币永久有效；消费返还的Dovi币有效期为30天。',
          '3、预订线路时可直接抵扣，1个Dovi币抵扣1元；也可以在积分商城兑换好礼。',
          '4、订单取消或退款后，已抵扣的Dovi币原路退回，有效期不变。',
        ],
      },
    }),
  );

  op.onMember('POST', at.main + RechargePayUrl, (call, state) => {
    // Searches the member's own orders, so the number of somebody else's order is refused like an
    // unknown one.
    const order = coinOrdersOf(state, call.member.id).find(({ number }) => number === call.text('orderNo'));
    if (!order) throw new Refusal('订单不存在');
    return ok({ pay: { getwayBody: nativePayBody(state.orders.payable(order.number).number) } });
  });

  op.onMember('GET', at.main + RechargeOrderListUrl, (call, state) => {
    // An order without paidAt shows the time at which it was created instead.
    const rows = coinOrdersOf(state, call.member.id).map((order) => ({
      title: order.title,
      price: order.amount.toFixed(2),
      payText: order.paid ? '已支付' : '待支付',
      payTime: state.clock.format(order.paidAt ?? order.createdAt),
    }));
    return ok({ list: call.page(rows, 10, Number(call.segments[0])) });
  });

  /** What the operator's site does when a member orders coins: its link opens the payment in the app. */
  op.onPage('POST', '/control/coinOrder', (call, state) => {
    const member = state.members.byMobile(call.text('mobile'));
    if (!member) throw new Refusal('Name the mobile of a member.');
    const { number, detail } = createCoinOrder(state, member.id, call.number('coins', 100));
    return ok({ link: `router://recharge?coin=${detail.coins}&orderNo=${number}` });
  });
}
