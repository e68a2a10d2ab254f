import type { Goods, Sku } from './goods';

/** The sku that lists lead to: one that can be bought, if there is any. */
export const firstSku = (goods: Goods): Sku => goods.skus.find((sku) => sku.stock > 0) ?? goods.skus[0]!;

const tags = ['包邮', '会员专享', '新品', '热卖'];

/** A goods row of most lists. */
export const goodRow = (goods: Goods) => skuRow(goods, firstSku(goods));

/** The partner shops list each colour, size or set of a goods for itself. */
export const rowsOfKinds = (goods: Goods) =>
  [...new Map(goods.skus.map((sku) => [sku.texts[0], sku])).values()].map((sku) => ({
    ...skuRow(goods, sku),
    goodName: [goods.name, sku.texts[0]].filter(Boolean).join(' '),
  }));

function skuRow(goods: Goods, sku: Sku) {
  return {
    goodId: goods.id,
    productSkuId: sku.id,
    goodCover: sku.picture,
    goodName: goods.name,
    goodsInfo: goods.info,
    goodVipPrice: sku.price,
    goodPrice: sku.listPrice,
    priceName: '官网价',
    deduc: goods.deduc,
    shareMoney: goods.shareMoney,
    tag: [{ label_name: tags[goods.id % tags.length] }],
    isCoupon: goods.id % 3,
  };
}

/** The same under the names of the category tab and the home tab. */
export function goodsRow(goods: Goods) {
  const sku = firstSku(goods);
  return {
    goodsId: goods.id,
    skuId: sku.id,
    goodsCover: sku.picture,
    goodsName: goods.name,
    goodsVipPrice: sku.price,
    goodsPrice: sku.listPrice,
    shareMoney: goods.shareMoney,
  };
}
