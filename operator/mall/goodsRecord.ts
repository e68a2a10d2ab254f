import type { Call } from '../kernel/call';
import type { State } from '../kernel/state';
import { freightText } from './availability';
import { cartOf } from './cart';
import { catalogue, type Catalogue } from './catalogue';
import { mayClaim } from './claim';
import { commentSummary } from './comments';
import { description } from './description';
import type { Goods } from './goods';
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
const banner = (goods: Goods) =>
  [...new Set(goods.skus.map((sku) => sku.picture))].concat(`/pictures/goods/${goods.picture}-side.svg`);

const similar = (goods: Goods, all: Catalogue) =>
  all
    .onShelf()
    .filter((other) => other.categories[0] === goods.categories[0] && other.id !== goods.id)
    .sort((a, b) => Math.abs(a.id - goods.id) - Math.abs(b.id - goods.id))
    .slice(0, 6);

/** A goods as every goods page reads it, whatever else its sale brings. */
export function goodsRecord(goods: Goods, call: Call, state: State) {
  const { goodVipPrice, goodPrice, priceName, deduc, shareMoney } = goodRow(goods);
  return {
    goodName: goods.name,
    goodsInfo: goods.info,
    goodSupplier: goods.supplier,
    skuSale: firstSku(goods).texts.join('，'),
    goodFreight: freightText(firstSku(goods).price),
    freeFreight: '满99元免运费',
    banner: banner(goods),
    goodContent: description(goods, call.origin),
    collectState: 0,
    shareMoney,
    describe: { title: '会员专享', content: '会员可免费领取1件，仅需支付运费', example: '每位会员限领一次，领完即止' },
    coupon: goods.id % 3 === 0 ? '满99元减10元' : '暂无可用',
    priceName,
    remind: 0,
    deduc,
    recommend: similar(goods, state.get(catalogue)).map(goodRow),
    isSend: mayClaim(state, call.member?.id ?? call.number('uid'), goods) ? 1 : 0,
    channelId: goods.channelId,
    isVilla: goods.id === showcase.onlyAtOnce ? 1 : 0,
    saleList: specRows(goods),
    cartTotal: cartOf(state, call.number('uid')).length,
    goodVipPrice,
    goodPrice,
    nowPrice: goodPrice,
    comment: commentSummary(goods, state),
  };
}
