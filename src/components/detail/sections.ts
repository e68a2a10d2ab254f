/** The last section that the page has scrolled to, or nearly so. */
export function sectionAt(offset: number, tops: readonly number[]): number {
  return Math.max(
    0,
    tops.findLastIndex((top) => offset + 5 >= top),
  );
}
