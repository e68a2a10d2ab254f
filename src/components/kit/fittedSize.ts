/** The text size at which a sum fits into so many points: it gets smaller, it is never cut. Browsers don't shrink words by themselves. */
export function fittedSize(sum: string | number | undefined, room: number, size: number): number {
  const digits = String(sum ?? '').length || 1;
  return Math.min(size, Math.floor(room / (digits * 0.6)));
}
