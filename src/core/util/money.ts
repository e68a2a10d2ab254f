type Amount = string | number | null | undefined;

/** The amount at the start of a text, as the servers send them; what is missing counts as nothing. */
export function amountOf(value: Amount): number {
  const amount = typeof value === 'number' ? value : parseFloat(value ?? '');
  return Number.isFinite(amount) ? amount : 0;
}

/** Whole cents, so that sums carry no noise. */
export function cents(value: Amount): number {
  return Math.round(amountOf(value) * 100);
}

export function yuan(value: number): string {
  return (value / 100).toFixed(2);
}

/** With as many decimals as it has: "510", "99.5". */
export const plainYuan = (value: number): string => String(value / 100);

/** Two decimals, rounded on the stored floating-point value. */
export const addPrice = (a: Amount) => (b: Amount) => (amountOf(a) + amountOf(b)).toFixed(2);
export const minusPrice = (a: Amount) => (b: Amount) => (amountOf(a) - amountOf(b)).toFixed(2);
