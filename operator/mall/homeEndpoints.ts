import { shopMall, ShopHomeListURL } from '../../src/core/api/shopPaths';
import { seconds } from '../kernel/clock';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { hash } from '../pictures/palette';
import { cartOf } from './cart';
import { catalogue } from './catalogue';
import { flashGoods, flashPrice, flashSlots, slotTime } from './flash';
import type { Goods } from './goods';
import { homeContent } from './homeContent';
import { firstSku, goodRow, goodsRow } from './rows';

/** So many goods of the running sale stand at the top of the home page, and not in the list further down. */
const featured = 3;
const slotNames = { [-1]: '已结束', 0: '抢购中', 1: '即将开始' };

function soldPercent(goods: Goods, phase: -1 | 0 | 1): number {
  if (phase === 1) return 0;
  return phase === -1 ? 100 : 15 + (hash(`sold ${goods.id}`) % 80);
}

export function homeEndpoints(op: Operator): void {
  op.onSystem('POST', `${at.shop + shopMall}/V2`, (call, state) => {
    const running = flashSlots(state.clock).find((slot) => slot.phase === 0)!;
    const seckill = flashGoods(state.get(catalogue), running.id).slice(0, featured);
    return ok({
      data: {
        cartTotal: cartOf(state, call.number('uid')).length,
        newIndexQl: homeContent(state.get(catalogue)),
        newFlashGoods: {
          data: seckill.map((goods) => ({ ...goodRow(goods), goodVipPrice: flashPrice(firstSku(goods)), isBuy: 1 })),
          startTime: seconds(running.start),
          endTime: seconds(running.end),
          nowTime: seconds(state.clock.now()),
        },
      },
    });
  });

  op.onSystem('GET', `${at.shop}mall/getFlashTime`, (_call, state) =>
    ok({
      data: flashSlots(state.clock).map((slot) => ({
        id: slot.id,
        timeHour: slotTime(slot, state.clock),
        statusName: slotNames[slot.phase],
        status: slot.phase === 0 ? 1 : 0,
        isBuy: slot.phase === 0 ? 1 : 0,
      })),
    }),
  );

  op.onSystem('GET', `${at.shop}mall/getFlashGoodsV2`, (call, state) => {
    const slot = flashSlots(state.clock).find((one) => one.id === call.number('actId'));
    const all = slot ? flashGoods(state.get(catalogue), slot.id) : [];
    const goods = slot?.phase === 0 ? all.slice(featured) : all;
    return ok({
      data: goods.map((one) => ({
        ...goodRow(one),
        goodKillPrice: flashPrice(firstSku(one)),
        goodsRate: soldPercent(one, slot!.phase),
      })),
    });
  });

  op.onSystem('GET', `${at.shop + ShopHomeListURL}/v2`, (call, state) => {
    const mixed = state.get(catalogue).mixed('liked');
    const totalPage = Math.ceil(mixed.length / call.number('pageSize', 10));
    return ok({ data: { goodsInfo: call.page(mixed).map(goodsRow), totalPage } });
  });
}
