import type { State } from '../kernel/state';
import { catalogue } from '../mall/catalogue';
import type { Quote } from '../orders/checkout';

const sums = ({ total, freight }: Quote) => ({
  goodsTotalprice: total.toFixed(2),
  totalPrice: (total + freight).toFixed(2),
});

/** What a purchase in a group or by a bargain comes to. */
export function groupPreview(state: State, quote: Quote) {
  const { lines, freight, address } = quote;
  return {
    ...sums(quote),
    goodsreight: freight.toFixed(2),
    productInfo: lines.map(({ picture, name, spec, price, number, skuId }) => ({
      goods_img: picture,
      goods_name: name,
      skuText: spec,
      team_price: price.toFixed(2),
      origin_price: state.get(catalogue).sku(skuId).sku.listPrice,
      goodNum: number,
    })),
    areaInfo: address && { ...address, receiver_name: address.receiverName, is_default: address.isDefault },
  };
}

/** The same for flash sales and half-price sales, in their own words. */
export function flashPreview(state: State, quote: Quote) {
  const [line] = quote.lines;
  return {
    ...sums(quote),
    goodsFreight: quote.freight.toFixed(2),
    productInfo: line && {
      goodsImg: line.picture,
      goodsName: line.name,
      skuText: line.spec,
      goodsVipPrice: line.price.toFixed(2),
      goodsPrice: state.get(catalogue).sku(line.skuId).sku.listPrice,
      goodNum: line.number,
    },
    areaInfo: quote.address,
  };
}
