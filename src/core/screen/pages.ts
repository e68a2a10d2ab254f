import type { Api } from '../request/api';
import type { Query } from '../request/client';
import type { Outcome } from '../request/reply';
import { asNumber, asRecord, type Json } from '../util/read';

export type AskPage = (api: Api, page: number) => Promise<Outcome>;

/** What tells whether another page follows the one that has just come. `fresh` rows were on none before it. */
export type PageEnd = (page: { reply: Json; count: number; fresh: number; number: number }) => boolean;

export type Pages = { ask: AskPage; end: PageEnd };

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
  /** The same, but 0 tells nothing: then a page without new rows is the end. */
  totalIfKnown:
    (pages: (reply: Json) => unknown): PageEnd =>
    ({ reply, fresh, number }) => {
      const total = asNumber(pages(reply));
      return total === 0 ? fresh > 0 : number < total;
    },
};

/** A function where they change, as with a filter: it is asked anew for each page. */
type Given<T> = T | (() => T);
const now = <T>(given: Given<T>): T => (typeof given === 'function' ? (given as () => T)() : given);

/** The ways in which the servers take a question for a page: `new Pager(context, { ...pages.inBody(url), rows })`. */
export const pages = {
  /** POST, with `page` and `pageSize` among the fields. */
  inBody: (url: string, fields: Given<Json> = {}, pageSize = 10): Pages => ({
    ask: (api, page) => api.post(url, { ...now(fields), page, pageSize }),
    end: pageEnd.short(pageSize),
  }),
  /** GET, with `page` and `pageSize` in the query. */
  inQuery: (url: string, query: Given<Query> = {}, pageSize = 10): Pages => ({
    ask: (api, page) => api.get(url, { ...now(query), page, pageSize }),
    end: pageEnd.short(pageSize),
  }),
  /** GET of `url/1/10`; the reply tells how many pages there are. */
  inPath: (url: Given<string>, pageSize = 10): Pages => ({
    ask: (api, page) => api.get(`${now(url)}/${page}/${pageSize}`),
    end: pageEnd.total(({ data }) => asRecord(data).totalPage),
  }),
};
