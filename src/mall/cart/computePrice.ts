import { asNumber } from '../../core/util/read';
import type { CartItem } from './cartItem';

const decimals = (factor: string) => factor.split('.')[1]?.length ?? 0;

/** The product without the noise of binary fractions: 3 × 19.9 is 59.7. */
function accMul(a: string | number, b: string | number): number {
  const factors = [String(a), String(b)];
  const whole = factors.map((factor) => asNumber(factor.replace('.', '')));
  return (whole[0]! * whole[1]!) / 10 ** (decimals(factors[0]!) + decimals(factors[1]!));
}

/** What the marked lines cost together, in yuan with two decimals. */
export function computePrice(lines: readonly Pick<CartItem, 'isChecked' | 'goodNum' | 'vipPric'>[]): string {
  return lines
    .filter(({ isChecked }) => isChecked)
    .reduce((sum, { goodNum, vipPric }) => sum + accMul(goodNum, vipPric), 0)
    .toFixed(2);
}
