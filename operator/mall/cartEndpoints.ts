import { ShopCartCreate, ShopCartDelete, ShopCartList, ShopCartUpdate } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { addToCart, cartOf, changeNumber, lineOf, removeLines, type CartLine } from './cart';
import { catalogue } from './catalogue';
import { priceNow } from './flash';

function cartItem(line: CartLine, state: State) {
  const { goods, sku } = state.get(catalogue).findSku(line.skuId)!;
  return {
    cartId: line.id,
    goodId: goods.id,
    goodsSkuId: sku.id,
    goodCover: sku.picture,
    goodName: goods.name,
    goodSpec: sku.texts.join('，'),
    goodNum: line.number,
    vipPric: priceNow(goods, sku, state.clock),
    supplier_name: goods.supplier,
  };
}

/** Reading answers in `code`, writing in `status`. */
export function cartEndpoints(op: Operator): void {
  op.onMember('POST', at.shop + ShopCartList, (call, state) =>
    ok({ data: cartOf(state, call.member.id).map((line) => cartItem(line, state)), freightRule: '满99元免运费' }),
  );

  op.onMember('POST', at.shop + ShopCartCreate, (call, state) => {
    addToCart(state, call.member.id, call.number('product_sku_id'), call.number('product_num', 1));
    return { status: 200, msg: '已加入购物车' };
  });

  op.onMember('POST', at.shop + ShopCartUpdate, (call, state) => {
    const line = lineOf(state, call.member.id, call.text('cartId'));
    changeNumber(state, line, call.text('type') === '1' ? -1 : 1);
    return { status: 200, msg: '修改成功' };
  });

  op.onMember('POST', at.shop + ShopCartDelete, (call, state) => {
    const line = lineOf(state, call.member.id, call.text('cartId'));
    const left = removeLines(state, call.member.id, [line.id]);
    return { status: 200, msg: '删除成功', result: left.map((one) => cartItem(one, state)) };
  });
}
