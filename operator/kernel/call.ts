import type { Member } from '../people/member';

export interface OperatorRequest {
  method: string;
  /** The whole address. */
  url: string;
  /** Names in lower case. */
  headers: Record<string, string | undefined>;
  body?: string;
}

/** One request, as a handler sees it. */
export class Call<M extends Member | undefined = Member | undefined> {
  /** Gives back what the call had used up before it was refused. */
  undo: () => void = () => undefined;

  constructor(
    readonly method: string,
    readonly path: string,
    /** What the caller appended to a path that ends in a slash. */
    readonly segments: string[],
    readonly query: Record<string, string | undefined>,
    readonly body: Record<string, unknown>,
    readonly member: M,
    readonly leaderId: string | undefined,
    readonly origin: string,
  ) {}

  /** A field of the body, or else of the query, as text; missing fields are empty. */
  text(name: string): string {
    const value = this.body[name] ?? this.query[name];
    return typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';
  }

  /** The same as a number; whatever is no number counts as the fallback. */
  number(name: string, fallback = 0): number {
    const text = this.text(name);
    const value = Number(text);
    return text !== '' && Number.isFinite(value) ? value : fallback;
  }

  /** One page of rows, by the caller's `page` (from 1) and `pageSize`. */
  page<T>(rows: readonly T[], pageSize = this.number('pageSize', 10), page = this.number('page', 1)): T[] {
    const start = (Math.max(1, page) - 1) * pageSize;
    return rows.slice(start, start + pageSize);
  }

  /** The same for addresses that end in `…/2/10`, with what such lists tell beside their rows. */
  pageOfPath<T>(rows: readonly T[]) {
    const [pageIndex = 1, pageSize = 10] = this.segments.slice(-2).map(Number);
    return { list: this.page(rows, pageSize, pageIndex), pageIndex, totalPage: Math.ceil(rows.length / pageSize) };
  }
}

export function readBody(text = ''): Record<string, unknown> {
  try {
    const parsed: unknown = JSON.parse(text);
    return typeof parsed === 'object' && parsed !== null ? (parsed as Record<string, unknown>) : {};
  } catch {
    return Object.fromEntries(new URLSearchParams(text));
  }
}
