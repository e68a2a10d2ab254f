import { amountOf, cents, yuan } from '../../core/util/money';
import type { CartItem } from './cartItem';

/** What the marked lines cost together. */
export function cartTotal(lines: readonly Pick<CartItem, 'isChecked' | 'number' | 'price'>[]): string {
  const marked = lines.filter(({ isChecked }) => isChecked);
  return yuan(marked.reduce((sum, { number, price }) => sum + cents(number * amountOf(price)), 0));
}
