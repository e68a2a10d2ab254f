/*
 * Shows bargains, starts them and turns them into orders. The rules and the stored list live in
 * the bargains module; the handlers here look up an activity or a bargain, call those rules and
 * shape the reply. A member's path runs from starting a bargain, through its detail page while
 * friends cut, to the balance and the order. Both of these last steps go through purchase.
 */
import {
  BargainDetailURL,
  BargainGoodsInfoURL,
  BargainRecodeListURL,
  BargainShopBalance,
  CreateBargainInfoURL,
  CreateBargainShopOrderURL,
} from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { activityPrice } from '../mall/activities';
import { catalogue } from '../mall/catalogue';
import { goodsRecord } from '../mall/goodsRecord';
import { firstSku } from '../mall/rows';
import type { Member } from '../people/member';
import type { Operator } from '../operator';
import { quote } from '../orders/checkout';
import {
  allBargains,
  bargainItem,
  isRunning,
  needBargain,
  placeBargainOrder,
  pricesOf,
  startBargain,
  type Bargain,
} from './bargains';
import { saleFreight } from './flashEndpoints';
import { ordersOf } from '../orders/seeds';
import { groupPreview } from './preview';
import { needActivity } from './saleOrder';
import { secondsLeft } from './teams';

/**
 * The index starts again for each bargain, so with six cuts the rows 0 and 3 carry a commission of
 * 0.50 and the others 0.
 */
const cutRows = (bargains: Bargain[]) =>
  bargains.flatMap(({ cuts }) =>
    cuts.map(({ name, avatar, amount }, index) => ({
      head_pic: avatar,
      nickname: name,
      help_price: amount.toFixed(2),
      commission_price: index % 3 === 0 ? '0.50' : 0,
    })),
  );

function purchase(call: Call<Member>, state: State) {
  const bargain = needBargain(state, call.number('found_id'), call.member.id);
  // isRunning would not do here, because it turns false as soon as an order exists. An unpaid
  // order still passes, so the balance page keeps working until payment or the end of the time.
  if (bargain.until <= state.clock.now() || state.orders.find(bargain.orderNumber ?? '')?.paid) throw new Refusal('砍价已结束');
  return { bargain, item: bargainItem(state, bargain) };
}

export function bargainEndpoints(op: Operator): void {
  op.onSystem('GET', at.shop + BargainGoodsInfoURL, (call, state) => {
    const activity = needActivity(state, call.number('id'));
    const { goods } = activity;
    const sku = firstSku(goods);
    // The count shown adds these to a base fixed by the goods id: id 100 gives 10 + 12 = 22, and
    // three started bargains make it 25.
    const started = allBargains(state).filter(({ activityId }) => activityId === activity.id);
    return ok({
      data: {
        productInfo: { ...goodsRecord(goods, call, state), ...saleFreight(activityPrice(activity, sku)), priceName: '单买价' },
        count: started.length + (goods.id % 90) + 12,
        assembleInfo: {
          id: activity.id,
          bargain_price: activityPrice(activity, sku),
          origin_price: sku.price,
          share_title: `${goods.name}，最低可砍至${activityPrice(activity, sku)}元`,
        },
        groupInfo: cutRows(started).slice(0, 3),
      },
    });
  });

  op.onMember('POST', at.shop + CreateBargainInfoURL, (call, state) => {
    const activity = needActivity(state, call.number('bargain_id'));
    // Returns the bargain already running for this member and activity if there is one, so asking
    // twice gives the same found_id.
    const { id } = startBargain(state, activity, call.member.id, call.number('sku_id'));
    return ok({ msg: '发起成功，快邀请好友帮砍吧', data: { found_id: id } });
  });

  op.onMember('POST', at.shop + BargainDetailURL, (call, state) => {
    const bargain = needBargain(state, call.number('found_id'), call.member.id);
    const { goods, sku } = state.get(catalogue).sku(bargain.skuId);
    // The percentage measures the cut against what can be cut at all, not against the price: full
    // 200, floor 120 and cut 28 give 28 / 80, or 35.
    const { full, floor, cut, now } = pricesOf(state, bargain);
    // Decides both the countdown and the status: 2 while running above the floor, 1 while running
    // at the floor, 3 once it is over or ordered.
    const running = isRunning(state, bargain);
    return ok({
      data: {
        bargain: {
          goods_img: sku.picture,
          goods_name: goods.name,
          origin_price: sku.listPrice,
          cyrs: bargain.cuts.length,
          yk_price: cut.toFixed(2),
          sy_price: now.toFixed(2),
          percentage: Math.round((cut / (full - floor)) * 100),
          countDown: running ? secondsLeft(state, bargain.until) : 0,
          status: running ? (now > floor ? 2 : 1) : 3,
          bargain_id: bargain.activityId,
          found_id: bargain.id,
        },
        bargainMember: cutRows([bargain]).slice(0, 3),
        share: { share_title: `帮我砍一刀，${goods.name}就差你了` },
      },
    });
  });

  /** `type` 1 is a whole activity, 2 one member's bargain. */
  op.onSystem('GET', at.shop + BargainRecodeListURL, (call, state) => {
    const key = call.number('type') === 2 ? 'id' : 'activityId';
    // Cuts are flattened before paging, so a page counts cuts and not bargains.
    return ok({ data: call.page(cutRows(allBargains(state).filter((bargain) => bargain[key] === call.number('id')))) });
  });

  op.onMember('POST', at.shop + BargainShopBalance, (call, state) => {
    const { item } = purchase(call, state);
    // Quotes one piece at the price reached so far; the floor need not be reached to buy.
    return ok({ data: groupPreview(state, quote(state, call.member.id, [item], call.text('area_id'))) });
  });

  op.onMember('POST', at.shop + CreateBargainShopOrderURL, (call, state) => {
    const { bargain } = purchase(call, state);
    // Only the bargain is taken from purchase, since placeBargainOrder builds the item itself. It
    // also refuses a second order while an unpaid one exists, which purchase lets through.
    return ok({ data: { ordersn: placeBargainOrder(state, bargain, call.text('area_id')).number } });
  });

  op.onMember('POST', `${at.shop}hd/myBargainLists`, (call, state) => {
    ordersOf(state, call.member.id); // brings what was bargained for before
    // The state has to be worked out per row before the filter on type can use it.
    const rows = allBargains(state)
      .filter(({ memberId }) => memberId === call.member.id)
      .map((bargain) => {
        const { goods, sku } = state.get(catalogue).sku(bargain.skuId);
        return {
          foundId: bargain.id,
          activityId: bargain.activityId,
          ordersn: bargain.orderNumber ?? '',
          state: isRunning(state, bargain) ? 1 : 2,
          goodsImg: sku.picture,
          goodsName: goods.name,
          remind: '官网价',
          originPrice: sku.listPrice,
          arrivePrice: pricesOf(state, bargain).now.toFixed(2),
        };
      })
      .filter((row) => [0, row.state].includes(call.number('type')));
    // Type 0 keeps all rows, 1 those still running, and 2 those that ran out or were ordered.
    return ok({ data: call.page(rows) });
  });
}
