import { SignStaticUrl } from '../../src/core/api/mainPaths';
import { GetProductCommentListUrl, GetProductSkuDatailUrl, ShopPreferentialDetail } from '../../src/core/api/shopPaths';
import { seconds } from '../kernel/clock';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { defaultAddress } from '../orders/addresses';
import { hindrance } from './availability';
import { catalogue } from './catalogue';
import { commentSummary } from './comments';
import { flashPrice, flashSaleOf, slotTime } from './flash';
import type { Goods, Sku } from './goods';
import { goodsRecord } from './goodsRecord';

function saleOf(goods: Goods, sku: Sku, state: State) {
  const sale = flashSaleOf(goods, state.clock);
  if (!sale) return { isSeckillAct: 0, actType: 0 };
  return {
    isSeckillAct: 1,
    actType: sale.phase === 0 ? 2 : 1,
    actPrice: flashPrice(sku),
    actStartTimeStr: `${slotTime(sale, state.clock)} 开抢`,
    actEndTime: seconds(sale.end),
  };
}

export function detailEndpoints(op: Operator): void {
  op.onSystem('POST', at.shop + ShopPreferentialDetail, (call, state) => {
    const goods = state.get(catalogue).find(call.number('product_id'));
    if (!goods?.onShelf) throw new Refusal('商品已下架');
    const sku = goods.skus.find(({ id }) => id === call.number('product_sku_id'));
    const sale = flashSaleOf(goods, state.clock);
    const isFlash = sale?.phase === 1 ? 1 : 0;
    return ok({
      data: {
        ...goodsRecord(goods, call, state),
        skuSale: sku?.texts.join('，'),
        isFlash,
        activityTime: isFlash ? slotTime(sale!, state.clock) : '',
      },
    });
  });

  op.onSystem('POST', at.shop + GetProductSkuDatailUrl, (call, state) => {
    const all = state.get(catalogue);
    const found = all.findSku(call.number('product_sku_id'));
    if (!found) throw new Refusal('商品规格不存在');
    const { goods, sku } = found;
    const address = defaultAddress(state, call.number('uid'));
    const provinceId = Number(call.text('addressCode').split('_')[0]) || (address?.proviceId ?? 0);
    const obstacle = hindrance(goods, sku, provinceId);
    const [first, second] = goods.categories;
    return ok({
      data: {
        address,
        isSale: { saleState: obstacle ? 0 : 1, saleDetail: obstacle ?? '有货' },
        inventory: sku.stock,
        img: sku.picture,
        vipPrice: sku.price,
        nowPrice: sku.listPrice,
        skuSale: sku.texts.join('，'),
        actInfo: saleOf(goods, sku, state),
        productId: goods.id,
        productSkuId: sku.id,
        categoryArr: { first, second },
        channelId: goods.channelId,
        topCategoryName: all.categoryName(first),
      },
    });
  });

  op.onSystem('POST', at.shop + GetProductCommentListUrl, (call, state) => {
    const goods = state.get(catalogue).find(call.number('product_id'));
    if (!goods) throw new Refusal('商品不存在');
    return ok({ data: commentSummary(goods, state, (rows) => call.page(rows)) });
  });

  op.onSystem('POST', `${at.main + SignStaticUrl}/`, (call, state) => {
    const member = state.members.byId(call.segments[0] ?? '');
    return ok({ data: { coin: member?.coins ?? 0 } });
  });
}
