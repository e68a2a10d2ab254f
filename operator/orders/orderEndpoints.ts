/*
 * Serves a member's mall orders: the lists, the detail, the confirmation of receipt, and two
 * control paths that ship or cancel. An order's state is never stored as a number; `phaseOf` works
 * out the phase at each request and `mallNumbers` turns it into what the lists expect. Lookups for
 * a member go through `ordersOf` and `findOrder`, which also see to it that the seeded orders
 * exist.
 */
import { shopOrderConfirm } from '../../src/core/api/mixedPaths';
import { NewMallOrderList, NewMallOrderTypeList, NewShopOrderDetailUrl, shopOrderDetailUrl } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { giftsOf, receiveGift } from '../member/gifts';
import type { Operator } from '../operator';
import type { Order } from '../pay/orders';
import { cancel, confirmReceipt, mallOrder, phaseOf, piecesOf, ship, type MallOrder, type Phase } from './mallOrder';
import { orderRecord, redeemCodes } from './orderRecord';
import { findOrder, ordersOf } from './seeds';

/**
 * These don't follow the course of an order: cancelled is 2, between paid and shipped, so they
 * can't be compared to tell which phase is later.
 */
export const mallNumbers: Record<Phase, number> = { unpaid: 0, paid: 1, cancelled: 2, shipped: 3, completed: 4 };
/** By the tab that the list stands on. */
const tabs: (Phase | undefined)[] = [undefined, 'unpaid', 'paid', 'shipped', 'completed'];

const redeemCode = {
  url: '/pictures/detail/cake-redeem.svg?text=%E9%97%A8%E5%BA%97%E5%85%91%E6%8D%A2',
  width: 750,
  height: 1000,
};

/**
 * One entry of the lists. `redeemCodes` is asked for the whole order, so every line carries the
 * same codes.
 */
function row(order: Order<MallOrder>, state: State) {
  const { lines, type } = order.detail;
  return {
    orderNo: order.number,
    orderState: mallNumbers[phaseOf(order, state)],
    orderType: type,
    splName: lines[0]?.supplier,
    goodNum: piecesOf(order),
    payPrice: order.amount.toFixed(2),
    goodsInfo: lines.map((line) => ({
      goodCover: line.picture,
      goodName: line.name,
      skuName: line.spec,
      goodPrice: line.price.toFixed(2),
      goodNum: line.number,
      order_redeem_code: redeemCodes(order, state),
    })),
  };
}

export function orderEndpoints(op: Operator): void {
  for (const path of [NewMallOrderList, NewMallOrderTypeList]) {
    op.onMember('POST', at.shop + path, (call, state) => {
      // Tab 2 gives 'paid', for example. Tab 0 and any number outside the table give undefined,
      // which leaves the list unfiltered.
      const phase = path === NewMallOrderTypeList ? tabs[call.number('orderType')] : undefined;
      // Types 2 to 5, the group, bargain and sale orders, stay out. Filtering comes before paging,
      // so a page is filled with matching orders only.
      const found = ordersOf(state, call.member.id)
        .filter(({ detail }) => detail.type === 1 || detail.type === 6)
        .filter((order) => !phase || phaseOf(order, state) === phase);
      return ok({ list: call.page(found).map((order) => row(order, state)), redeemCode });
    });
  }

  for (const path of [NewShopOrderDetailUrl, shopOrderDetailUrl]) {
    op.onMember('POST', at.shop + path, (call, state) =>
      ok({ data: orderRecord(findOrder(state, call.text('orderNo'), call.member.id), state), redeemCode }),
    );
  }

  /** Some readers look for `code`, others for `status`; members' gifts are received on the main host. */
  for (const host of [at.shop, at.main]) {
    op.onMember('POST', host + shopOrderConfirm, (call, state) => {
      const number = call.text('orderNo');
      // Gifts are searched first, because `findOrder` refuses any number that isn't one of the
      // member's mall orders.
      const gift = giftsOf(state, call.member.id).find((order) => order.number === number);
      if (gift) receiveGift(state, gift);
      else confirmReceipt(findOrder(state, number, call.member.id), state);
      return ok({ status: 200 });
    });
  }

  /** What the mall's staff would do: curl -d '{"number":"..."}' localhost:8090/control/ship */
  for (const [name, act] of Object.entries({ ship, cancel })) {
    op.onPage('POST', `/control/${name}`, (call, state) => {
      const order = state.orders.find(call.text('number'));
      // Also catches a number that finds nothing, since undefined is not `mallOrder` either; only
      // after this does the cast below hold.
      if (order?.kind !== mallOrder) throw new Refusal('订单不存在');
      // `ship` accepts only the paid phase and `cancel` only the unpaid one; otherwise they refuse
      // and change nothing.
      act(order as Order<MallOrder>, state);
      return ok();
    });
  }
}
