/** Dates by pattern: y, M, d, h (24 hours), m, s, q for the quarter, S for milliseconds. */
export function formatDate(date: Date, pattern: string): string {
  const fields: [RegExp, number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor((date.getMonth() + 3) / 3)],
  ];
  const withYear = pattern.replace(/y+/, (run) => String(date.getFullYear()).slice(-run.length));
  return fields
    .reduce(
      (text, [token, value]) => text.replace(token, (run) => (run.length === 1 ? String(value) : String(value).padStart(2, '0'))),
      withYear,
    )
    .replace('S', String(date.getMilliseconds()));
}

/** The day as it is called where the user is. */
export function localDay(date: Date): string {
  return formatDate(date, 'yyyy-MM-dd');
}

/** A "yyyy-MM-dd" text names a local day; the built-in parser would take it for midnight in Greenwich. */
export function parseDay(text: string): Date | undefined {
  const [, year, month, day] = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(text) ?? [];
  if (!year || !month || !day) return undefined;
  const date = new Date(Number(year), Number(month) - 1, Number(day));
  return date.getMonth() === Number(month) - 1 && date.getDate() === Number(day) ? date : undefined;
}

export type TimeSpan = { d: number; h: number; m: number; s: number };

export function getDateFromSeconds(seconds = 0): TimeSpan {
  const span = Math.abs(seconds);
  return {
    d: Math.floor(span / 86_400),
    h: Math.floor(span / 3600) % 24,
    m: Math.floor(span / 60) % 60,
    s: Math.floor(span % 60),
  };
}

/** "01天 01: 01: 01"; the days stand only when there are any. */
export function getDateFromInterval(seconds = 0): string {
  const { d, h, m, s } = getDateFromSeconds(seconds);
  const two = (value: number) => String(value).padStart(2, '0');
  return (d > 0 ? `${two(d)}天 ` : '') + [h, m, s].map(two).join(': ');
}
