import { SignStaticUrl } from '../../src/core/api/mainPaths';
import { GetProductCommentListUrl, GetProductSkuDatailUrl, ShopPreferentialDetail } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { defaultAddress } from '../orders/addresses';
import { freightText, hindrance } from './availability';
import { cartOf } from './cart';
import { catalogue, type Catalogue } from './catalogue';
import { commentSummary } from './comments';
import { description } from './description';
import { flashPrice, flashSaleOf, slotTime } from './flash';
import type { Goods, Sku } from './goods';
import { firstSku, goodRow } from './rows';
import { showcase } from './showcase';

const specRows = (goods: Goods) =>
  goods.specs.map(({ title, texts }, row) => ({
    title,
    buttons: texts.map((text, index) => ({
      text,
      no: index + 1,
      skuList: goods.skus.filter((sku) => sku.texts[row] === text).map((sku) => sku.id),
    })),
  }));

/** One picture of each colour, then the thing in use. */
const banner = (goods: Goods) => [...new Set(goods.skus.map((sku) => sku.picture))].concat(
  `/pictures/goods/${goods.picture}-side.svg`,
);

const similar = (goods: Goods, all: Catalogue) =>
  all
    .onShelf()
    .filter((other) => other.categories[0] === goods.categories[0] && other.id !== goods.id)
    .sort((a, b) => Math.abs(a.id - goods.id) - Math.abs(b.id - goods.id))
    .slice(0, 6);

function saleOf(goods: Goods, sku: Sku, state: State) {
  const sale = flashSaleOf(goods, state.clock);
  if (!sale) return { isSeckillAct: 0, actType: 0 };
  return {
    isSeckillAct: 1,
    actType: sale.phase === 0 ? 2 : 1,
    actPrice: flashPrice(sku),
    actStartTimeStr: `${slotTime(sale, state.clock)} 开抢`,
    actEndTime: Math.floor(sale.end.getTime() / 1000),
  };
}

export function detailEndpoints(op: Operator): void {
  op.on('POST', at.shop + ShopPreferentialDetail, (call, state) => {
    const all = state.get(catalogue);
    const goods = all.find(call.number('product_id'));
    if (!goods?.onShelf) throw new Refusal('商品已下架');
    const { goodVipPrice, goodPrice, priceName, deduc, shareMoney } = goodRow(goods);
    return ok({
      data: {
        goodName: goods.name,
        goodsInfo: goods.info,
        goodSupplier: goods.supplier,
        goodFreight: freightText(firstSku(goods).price),
        freeFreight: '满99元免运费',
        banner: banner(goods),
        goodContent: description(goods, call.origin),
        collectState: 0,
        shareMoney,
        describe: goods.info,
        priceName,
        remind: 0,
        deduc,
        recommend: similar(goods, all).map(goodRow),
        isSend: goods.id === showcase.free && (call.member?.rank ?? rankOf(state, call.text('uid'))) > 0 ? 1 : 0,
        channelId: goods.channelId,
        isVilla: goods.id === showcase.onlyAtOnce ? 1 : 0,
        saleList: specRows(goods),
        cartTotal: cartOf(state, call.number('uid')).length,
        goodVipPrice,
        goodPrice,
        comment: commentSummary(goods),
      },
    });
  });

  op.on('POST', at.shop + GetProductSkuDatailUrl, (call, state) => {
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

  op.on('POST', at.shop + GetProductCommentListUrl, (call, state) => {
    const goods = state.get(catalogue).find(call.number('product_id'));
    if (!goods) throw new Refusal('商品不存在');
    return ok({ data: commentSummary(goods, (rows) => call.page(rows)) });
  });

  op.on('POST', `${at.main + SignStaticUrl}/`, (call, state) => {
    const member = state.members.byId(call.segments[0] ?? '');
    return ok({ data: { coin: member?.coins ?? 0 } });
  });
}

const rankOf = (state: State, memberId: string) => state.members.byId(memberId)?.rank ?? 0;
