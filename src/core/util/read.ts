/** Readers for data from outside: they never throw and always give the type they name. */

export type Json = Record<string, unknown>;

/** The servers send the same id now as a number, now as text. */
export type Id = string | number;

export function asRecord(value: unknown): Json {
  return typeof value === 'object' && value !== null && !Array.isArray(value) ? (value as Json) : {};
}

export function asList(value: unknown): unknown[] {
  return Array.isArray(value) ? value : [];
}

export function asRecords(value: unknown): Json[] {
  return asList(value).map(asRecord);
}

export function asText(value: unknown, fallback = ''): string {
  return typeof value === 'string' ? value : typeof value === 'number' ? String(value) : fallback;
}

export function asTexts(value: unknown): string[] {
  return asList(value).map((one) => asText(one));
}

/** Ids go back to the servers as they came. */
export function asId(value: unknown): Id {
  return typeof value === 'number' ? value : asText(value);
}

export function asNumber(value: unknown, fallback = 0): number {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : fallback;
}

/** Flags come as booleans, as 1 and 0, and from links as text. */
export function asFlag(value: unknown): boolean {
  return value === true || value === 1 || value === '1' || value === 'true';
}

export function asFunction<F extends (...args: never[]) => unknown>(value: unknown): F | undefined {
  return typeof value === 'function' ? (value as F) : undefined;
}

/** An address that may be opened or loaded; anything else is none. */
export function asWebAddress(value: unknown): string | undefined {
  return typeof value === 'string' && /^https?:\/\/[^\s/]/i.test(value.trim()) ? value.trim() : undefined;
}

export function asColor(value: unknown): string | undefined {
  return typeof value === 'string' && /^(#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})|rgba?\([\d\s.,%]+\))$/i.test(value)
    ? value
    : undefined;
}
