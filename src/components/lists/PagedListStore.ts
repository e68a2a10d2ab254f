import type { Services } from '../../core/services';
import type { Query } from '../../core/request/client';
import { isOk, type Outcome } from '../../core/request/reply';
import { AuthKind } from '../../core/request/authorization';
import { combine, extract } from '../../core/util/lists';
import { makeModel } from '../../core/util/makeModel';
import { asList, asNumber, asRecord, type Id, type Json } from '../../core/util/read';
import { NineShopCache } from './NineShopCache';

type Needs = Pick<Services, 'api' | 'http' | 'appStore' | 'storage'>;
type Load = {
  more: boolean;
  path: readonly string[];
  ask: () => Promise<Outcome>;
  hasMore: (rows: readonly unknown[], reply: Json) => boolean;
};

/**
 * Lists of the endpoints that share one manner of paging. A call resolves with the whole reply and
 * rejects with a refused one, or with nothing when there was none. A call while another one runs, or
 * past the end, is ignored: it never settles, so nothing may wait for it.
 */
export class PagedListStore<Row = Json> {
  isRefreshing = false;
  isLoadingMore = false;
  hasMore = true;
  list: Row[] = [];
  isFirstRefreshing = true;
  /** The last refresh brought nothing. */
  isFailed = false;
  private page = 1;
  private readonly nineShop: NineShopCache;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.nineShop = new NineShopCache(needs.storage);
  }

  fetchData(url: string, params: Json = {}, isLoadMore = false, path: readonly string[] = [], signed = false): Promise<Json> {
    const ask = () =>
      this.needs.api.post(url, { ...params, page: this.nextPage(isLoadMore, 10), pageSize: 10 }, { as: signed ? 'member' : 'system' });
    return this.run({
      more: isLoadMore,
      path,
      ask: !isLoadMore && NineShopCache.covers(url) ? () => this.nineShop.through(ask) : ask,
      hasMore: (rows) => rows.length === 10,
    });
  }

  getData(
    url: string,
    params: Query = {},
    isLoadMore = false,
    path: readonly string[] = [],
    pageSize = 10,
    reset = false,
  ): Promise<Json> {
    if (reset) this.list = [];
    return this.run({
      more: isLoadMore,
      path,
      ask: () => this.needs.api.get(url, { ...params, page: this.nextPage(isLoadMore, pageSize), pageSize }),
      hasMore: (rows) => rows.length > 0 && rows.length === pageSize,
    });
  }

  async getDingData(
    url: string,
    _params?: unknown,
    isLoadMore = false,
    path: readonly string[] = [],
    kind: AuthKind = AuthKind.system,
    key = this.needs.appStore.token,
    signed = true,
    userId: Id = this.needs.appStore.id,
    leaderId?: Id,
  ): Promise<Json> {
    const reply = await this.run({
      more: isLoadMore,
      path,
      ask: () => this.get(`${url}/${isLoadMore ? this.page : 1}/10`, kind, key, signed, userId, leaderId),
      hasMore: (_, { data }) => asNumber(asRecord(data).totalPage) > asNumber(asRecord(data).pageIndex),
    });
    this.page = asNumber(asRecord(reply.data).pageIndex) + 1;
    return reply;
  }

  getChatRoomData(
    url: string,
    _params?: unknown,
    isLoadMore = false,
    path: readonly string[] = [],
    kind: AuthKind = AuthKind.system,
    key?: string,
    signed?: boolean,
    userId?: Id,
    leaderId?: Id,
  ): Promise<Json> {
    return this.run({
      more: isLoadMore,
      path,
      ask: () => this.get(`${url}/${this.list.length}/5`, kind, key, signed, userId, leaderId),
      hasMore: (rows) => rows.length === 5,
    });
  }

  private get(url: string, kind: AuthKind, key?: string, signed?: boolean, userId?: Id, leaderId?: Id): Promise<Outcome> {
    return new Promise((resolve) => {
      const settle = (reply?: Json) => resolve(reply ? { kind: 'reply', reply } : { kind: 'none' });
      this.needs.http.get(url, null, settle, kind, key, signed, userId, leaderId);
    });
  }

  private nextPage(isLoadMore: boolean, size: number): number {
    return isLoadMore ? Math.floor((this.list.length + size - 1) / size + 1) : 1;
  }

  private async run({ more, path, ask, hasMore }: Load): Promise<Json> {
    if (this.isRefreshing || this.isLoadingMore || (more && !this.hasMore)) return new Promise(() => undefined);
    this.isRefreshing = !more;
    this.isLoadingMore = more;
    const outcome = await ask();
    const good = isOk(outcome, 'either');
    this.isFirstRefreshing = false;
    if (good) {
      const rows = asList(extract(outcome.reply, path)) as Row[];
      this.hasMore = hasMore(rows, outcome.reply);
      this.list = combine(more, this.list, rows);
    } else if (more) {
      this.hasMore = false;
    }
    if (!more) this.isFailed = !good;
    this.isRefreshing = false;
    this.isLoadingMore = false;
    if (good) return outcome.reply;
    throw outcome.reply;
  }
}
