/*
 * Answers the requests for pictures that go with a shared product. Each one passes through the
 * same lookup, which refuses goods that are off the shelf and settles sku and price. Two replies
 * then turn the result into the address of a drawing with text on it, and the third hands out the
 * sku's own picture.
 */
import { newShareGoodsUrl, newShopShareImgURL, ShopShareImgURL } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { catalogue } from './catalogue';

/** Pictures for a share of one goods: two cards, the small picture of the mini-program card, a poster. */
export function shareEndpoints(op: Operator): void {
  const shared = (call: Call, state: State) => {
    const goods = state.get(catalogue).find(call.number('product_id'));
    if (!goods?.onShelf) throw new Refusal('商品已下架');
    // A sku id that doesn't belong to these goods falls back to the first sku instead of a
    // refusal.
    const sku = goods.skus.find((one) => one.id === call.number('product_sku_id')) ?? goods.skus[0]!;
    return { goods, sku, price: call.number('share_price', sku.price) };
  };
  const card = (call: Call, state: State, part: string) => {
    const { goods, price } = shared(call, state);
    // The bar separates price and name. Encoding keeps characters such as & or # in a name from
    // cutting the query short.
    const text = encodeURIComponent(`会员价 ￥${price}|${goods.name}`);
    return { img: `/pictures/detail/${goods.picture}-${part}.svg?text=${text}` };
  };

  op.onMember('POST', at.shop + newShareGoodsUrl, (call, state) => ok(card(call, state, `card${call.number('temp_id', 1)}`)));
  op.onMember('POST', at.shop + newShopShareImgURL, (call, state) =>
    ok({ img: shared(call, state).sku.picture, tips: '给你推荐一件好物' }),
  );
  op.onMember('POST', at.shop + ShopShareImgURL, (call, state) => ok(card(call, state, 'poster')));
}
