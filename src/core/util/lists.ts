/* The servers send the same value now as a number, now as text, so values in lists are compared loosely. */

type Plain = string | number | boolean | null | undefined;

function looseEqual(a: unknown, b: unknown): boolean {
  const plain = (value: unknown): value is Plain => typeof value !== 'object' && typeof value !== 'function';
  // eslint-disable-next-line eqeqeq
  return plain(a) && plain(b) ? a == b : a === b;
}

export function looseIndexOf(list: readonly unknown[], value: unknown): number {
  return list.findIndex((entry) => looseEqual(entry, value));
}

/** The value itself, or a record that carries it as its id, name or keyword, or equals it as JSON. */
export function inArray(list: readonly unknown[], value: unknown): boolean {
  return list.some((entry) => {
    if (looseEqual(entry, value) || JSON.stringify(entry) === value) return true;
    if (typeof entry !== 'object' || entry === null) return false;
    const { id, goodName, keyword } = entry as Record<string, unknown>;
    return [id, goodName, keyword].some((field) => field !== undefined && looseEqual(field, value));
  });
}

/** Takes the first equal entry out of the list itself. */
export function removeValue(list: unknown[], value: unknown): void {
  const index = looseIndexOf(list, value);
  if (index >= 0) list.splice(index, 1);
}

export function combine<T>(append: boolean, old: readonly T[] = [], next: readonly T[] = []): T[] {
  return append ? [...old, ...next] : [...next];
}

/** Follows the keys of `path`; an empty path leads to nothing. */
export function extract(record: unknown, path: readonly string[]): unknown {
  if (path.length === 0) return null;
  let value = record;
  for (const key of path) {
    if (value === null || value === undefined) return value;
    value = (value as Record<string, unknown>)[key];
  }
  return value;
}
