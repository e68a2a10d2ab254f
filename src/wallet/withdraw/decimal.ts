/** An amount as it was typed, without the noise of binary fractions: `digits` divided by ten to the `places`. */
export type Decimal = { digits: bigint; places: number };

export const nothing: Decimal = { digits: BigInt(0), places: 0 };

/** Undefined for what is no plain number, such as "1.2.3". */
export function readDecimal(text: string): Decimal | undefined {
  const [, whole = '', part = ''] = /^(\d*)\.?(\d*)$/.exec(text.trim()) ?? [];
  return whole || part ? { digits: BigInt(whole + part), places: part.length } : undefined;
}

const shifted = ({ digits, places }: Decimal, to: number) => digits * BigInt(10) ** BigInt(to - places);

/** A percentage of an amount, in two decimals, half a cent rounded up. */
export function percentOf(amount: Decimal, percent: Decimal): Decimal {
  const places = amount.places + percent.places + 2;
  const unit = BigInt(10) ** BigInt(places);
  const digits = (amount.digits * percent.digits * BigInt(200) + unit) / (unit * BigInt(2));
  return { digits, places: 2 };
}

export function minus(a: Decimal, b: Decimal): Decimal {
  const places = Math.max(a.places, b.places);
  return { digits: shifted(a, places) - shifted(b, places), places };
}

/** "6.00" keeps its decimals; `plain` drops trailing zeros. */
export function write({ digits, places }: Decimal): string {
  const text = String(digits).padStart(places + 1, '0');
  return places > 0 ? `${text.slice(0, -places)}.${text.slice(-places)}` : text;
}

export const plain = (value: Decimal): string =>
  write(value)
    .replace(/(\.\d*?)0+$/, '$1')
    .replace(/\.$/, '');
