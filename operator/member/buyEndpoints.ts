/*
 * Sells membership cards, by order or by PayPal transfer. An order is created first and answered
 * with the body for the native payment, which can be requested again later for the same order. A
 * transfer bypasses the orders: the member leaves a payment address in a shared map, and a control
 * page later takes it out and gives the card. The remaining handlers show offers, orders and the
 * member's level.
 */
import { buyPayPalGet, buyPayPalSave, MemberLevelUrl, OrderListUrl, PayOrder } from '../../src/core/api/mainPaths';
import { OrderDetailUrl } from '../../src/core/api/mixedPaths';
import { GetImageUrl, LoginBuyCard, VipApiForVesk } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import { slice } from '../kernel/state';
import { levelName } from '../people/levels';
import type { Operator } from '../operator';
import { nativePayBody } from '../pay/nativePayBody';
import { cardOffers, cardOrderRecord, cardOrdersOf, createCardOrder, findCardOrder, findOffer, giveCard } from './cardOrders';
import { memberCentre } from './memberCentre';

/** PayPal addresses that wait for the staff, with the member who sent each. */
const transfers = slice(() => new Map<string, number>());

export function buyEndpoints(op: Operator): void {
  // Answers with code 1000, so the reply is written out here instead of going through `ok`.
  op.on('POST', at.shop + VipApiForVesk, (call, state) => ({ code: 1000, data: memberCentre(call.member, state) }));

  // The card type is the first path segment after the address. A missing one becomes NaN, which
  // equals no type, so `findOffer` refuses it.
  op.on('GET', `${at.shop}${GetImageUrl}`, (call) => ok(findOffer(Number(call.segments[0]))));

  op.onMember('POST', at.shop + LoginBuyCard, (call, state) => {
    const order = createCardOrder(state, call.member.id, call.number('cardType', 1), call.number('type', 1));
    return ok({ orderNo: order.number, pay: { getwayBody: nativePayBody(order.number) } });
  });

  op.onMember('POST', at.main + OrderListUrl, (call, state) => {
    // 0 asks for all orders; other values must equal the status, 1 for waiting and 5 for paid.
    // Closed orders have status 0 themselves, so they appear just in the full list.
    const wanted = call.number('type');
    const rows = cardOrdersOf(state, call.member.id).map((order) => cardOrderRecord(order, state));
    return ok({ list: rows.filter(({ status }) => wanted === 0 || status === wanted) });
  });

  op.onMember('POST', at.main + OrderDetailUrl, (call, state) =>
    ok(cardOrderRecord(findCardOrder(state, call.text('orderNo'), call.member.id), state)),
  );

  op.onMember('POST', at.main + PayOrder, (call, state) => {
    // The search comes first because it keeps to the member's own orders; `payable` is given the
    // number alone and couldn't tell whose it is.
    const { number } = findCardOrder(state, call.text('orderNo'), call.member.id);
    return ok({ pay: { getwayBody: nativePayBody(state.orders.payable(number).number) } });
  });

  op.onMember('GET', at.main + buyPayPalGet, () =>
    ok({
      data: {
        email: 'pay@quilo.example',
        list: [
          '1. 请在PayPal中向上方账户转账 42 USD；',
          '2. 转账后填写您的PayPal付款地址并提交；',
          '3. 我们将在1个工作日内完成审核并开通会员。',
        ],
      },
    }),
  );

  op.onMember('POST', at.main + buyPayPalSave, (call, state) => {
    if (!call.text('email')) throw new Refusal('请填写付款地址');
    // The address is the key, so sending the same one again replaces the entry instead of adding a
    // second.
    state.get(transfers).set(call.text('email'), call.member.id);
    return ok();
  });

  /** What the staff would do: curl -d '{"email":"..."}' localhost:8090/control/transfer */
  op.onPage('POST', '/control/transfer', (call, state) => {
    const memberId = state.get(transfers).get(call.text('email'));
    if (memberId === undefined) throw new Refusal('没有待审核的付款');
    // Removed before the card is given, so a repeated call finds nothing and is refused.
    state.get(transfers).delete(call.text('email'));
    // Without a type this gives card type 1. No order is paid on this way, so the commission in
    // `cardOrder.paid` is not paid either.
    giveCard(memberId, state);
    return ok();
  });

  op.onMember('GET', at.main + MemberLevelUrl, ({ member }) =>
    ok({
      cardImg: cardOffers[0]?.image,
      cardType: member.isCard,
      totalPrice: '0.00',
      totalOrder: 0,
      levelText: levelName(member.rank),
      money: 0,
      rights: {},
    }),
  );
}
