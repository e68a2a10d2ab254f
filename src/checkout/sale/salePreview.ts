import { asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';
import { knownAddress, type SettleGoods, type SettlePreview } from '../settle/settlePreview';

const readGoods = (goods: Json): SettleGoods => ({
  picture: asText(goods.goods_img ?? goods.goodsImg),
  name: asText(goods.goods_name ?? goods.goodsName),
  spec: asText(goods.skuText),
  price: asText(goods.team_price ?? goods.goodsVipPrice),
  was: asText(goods.origin_price ?? goods.goodsPrice),
  number: asText(goods.goodNum),
});

/** What a purchase in a sale comes to. Groups and bargains name the fields in one way, flash sales in another. */
export function readSalePreview(reply: Json): SettlePreview {
  const { areaInfo, goodsFreight, goodsreight, goodsTotalprice, productInfo, team, totalPrice } = asRecord(reply.data);
  const rows = Array.isArray(productInfo) ? asRecords(productInfo) : productInfo ? [asRecord(productInfo)] : [];
  return {
    goodsList: rows.map(readGoods),
    goodsTotal: asText(goodsTotalprice),
    actualPrice: asText(goodsTotalprice),
    payPrice: asText(totalPrice, '0'),
    freight: asText(goodsreight ?? goodsFreight, '0'),
    couponList: [],
    address: knownAddress(areaInfo),
    team: asTexts(asRecords(team).map(({ headpic }) => headpic)),
  };
}
