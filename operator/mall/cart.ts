import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { catalogue } from './catalogue';
import { showcase } from './showcase';

export interface CartLine {
  id: number;
  skuId: number;
  number: number;
}

const carts = slice(() => ({
  lastId: 13,
  lines: new Map<number, CartLine[]>([
    [
      10_001,
      [
        { id: 13, skuId: 1131_01, number: 1 },
        { id: 12, skuId: 1152_01, number: 2 },
        { id: 11, skuId: showcase.mug * 100 + 1, number: 2 },
      ],
    ],
  ]),
}));

/** A member's lines, the newest first. */
export function cartOf(state: State, memberId: number): CartLine[] {
  const { lines } = state.get(carts);
  const own = lines.get(memberId) ?? [];
  lines.set(memberId, own);
  return own;
}

export function lineOf(state: State, memberId: number, id: string): CartLine {
  const line = cartOf(state, memberId).find((one) => String(one.id) === id);
  if (!line) throw new Refusal('购物车中没有该商品');
  return line;
}

/** The same sku once more only raises the number of its line. */
export function addToCart(state: State, memberId: number, skuId: number, number: number): void {
  if (!Number.isInteger(number) || number < 1) throw new Refusal('请选择商品数量');
  const cart = cartOf(state, memberId);
  const known = cart.find((line) => line.skuId === skuId);
  checkStock(state, skuId, (known?.number ?? 0) + number);
  if (known) known.number += number;
  else cart.unshift({ id: ++state.get(carts).lastId, skuId, number });
}

/** One piece more or less; the last piece is only taken out by deleting the line. */
export function changeNumber(state: State, line: CartLine, step: 1 | -1): void {
  if (line.number + step < 1) throw new Refusal('商品数量不能少于1件');
  if (step > 0) checkStock(state, line.skuId, line.number + step);
  line.number += step;
}

export function removeLines(state: State, memberId: number, ids: number[]): CartLine[] {
  const cart = cartOf(state, memberId);
  const left = cart.filter((line) => !ids.includes(line.id));
  cart.splice(0, cart.length, ...left);
  return cart;
}

function checkStock(state: State, skuId: number, number: number): void {
  const { sku } = state.get(catalogue).sku(skuId);
  if (sku.stock < number) throw new Refusal(sku.stock > 0 ? `库存不足，最多可购买${sku.stock}件` : '商品已售罄');
}
