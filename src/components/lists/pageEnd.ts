import { asNumber, type Json } from '../../core/util/read';

/** What tells whether another page follows the one that has just come. */
export type PageEnd = (page: { reply: Json; count: number; number: number }) => boolean;

/** The ways in which the servers end their lists. */
export const pageEnd = {
  /** A page with fewer rows than it could hold is the last one. */
  short:
    (size = 10): PageEnd =>
    ({ count }) =>
      count >= size,
  /** Page sizes differ; only a page without rows is the end. */
  empty: ({ count }: { count: number }) => count > 0,
  /** The reply tells how many pages there are. */
  total:
    (pages: (reply: Json) => unknown): PageEnd =>
    ({ reply, number }) =>
      number < asNumber(pages(reply)),
  never: () => true,
};
