export function PrefixInteger(number = 0, length = 0): string {
  const text = String(number);
  return length === 0 ? text : text.padStart(length, '0').slice(-length);
}

export function toHump(text: string): string {
  return text.replace(/_(\w)/g, (_, next: string) => next.toUpperCase());
}

export function objectToHump(record: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [toHump(key), value]));
}

/** `randomNum(max)` from 1 to max, `randomNum(min, max)` with both ends; anything else is 0. */
export function randomNum(...range: number[]): number {
  if (range.length === 0 || range.length > 2) return 0;
  const [min, max] = range.length === 1 ? [1, range[0]!] : (range as [number, number]);
  return Math.floor(Math.random() * (max - min + 1)) + min;
}

/** Cuts an address before its (n + 1)th slash; with too few slashes the search begins again in front. */
export function findPreUrlAndSufUrl(url: string, n: number): { preUrl: string; sufUrl: string } {
  const slashes = [...url.matchAll(/\//g)].map(({ index }) => index);
  if (slashes.length === 0) return { preUrl: url, sufUrl: '' };
  const cut = slashes[n % slashes.length]!;
  return { preUrl: url.slice(0, cut), sufUrl: url.slice(cut) };
}

export function programSuitId(text: string): string {
  return text.includes('-') ? text.slice(0, text.indexOf('-')) : '';
}

export function checkEnglish(text: string): string {
  return text.replace(/[^a-zA-Z]+$/, '');
}
