import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import type { Latest, ScreenLife } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import type { Id, Json } from '../../core/util/read';
import { pageEnd, type PageEnd } from './pageEnd';

export type PagerOptions<Row> = {
  /** Asks for one page, in the way of its endpoint. `held` counts the rows that came before it. */
  ask: (page: number, held: number) => Promise<Outcome>;
  rows: (reply: Json) => Row[];
  /** Names a row. A row that moves to the next page while the user scrolls is then shown once. */
  keyOf?: (row: Row) => Id;
  /** The number that the endpoint gives its first page; 1 unless named. */
  firstPage?: number;
  end?: PageEnd;
  /** Some endpoints say yes in their own way. */
  accept?: (outcome: Outcome) => boolean;
  /** For what a reply brings beside its rows. */
  onReply?: (reply: Json, page: number) => void;
  onRefused?: (message: string) => void;
};

/**
 * A list that comes in pages. The page number moves on success only, one request counts at a time, and
 * the answer to a superseded one is dropped.
 */
export class Pager<Row> {
  rows: Row[] = [];
  state: 'loading' | 'ready' | 'failed' = 'loading';
  refreshing = false;
  loadingMore = false;
  /** The next page did not come; it is asked for again only by the user. */
  moreFailed = false;
  hasMore = true;
  private page = 0;
  private readonly latest: Latest;

  constructor(
    life: Pick<ScreenLife, 'latest'>,
    readonly options: PagerOptions<Row>,
  ) {
    makeModel(this);
    this.latest = life.latest();
  }

  /** The first load, a retry, and every new question: other filter, tab, keyword or member. */
  load(): Promise<void> {
    this.rows = [];
    this.state = 'loading';
    this.hasMore = true;
    return this.refresh();
  }

  /** Begins again at the first page; what is shown stays until that has come. */
  refresh(): Promise<void> {
    if (this.state === 'failed') this.state = 'loading';
    this.refreshing = true;
    this.loadingMore = false;
    this.moreFailed = false;
    return this.fetch(1);
  }

  async loadMore(): Promise<void> {
    if (this.state !== 'ready' || this.refreshing || this.loadingMore || !this.hasMore) return;
    this.loadingMore = true;
    this.moreFailed = false;
    await this.fetch(this.page + 1);
  }

  private async fetch(page: number): Promise<void> {
    const more = this.loadingMore;
    const { ask, firstPage = 1, accept = isOk, onRefused } = this.options;
    const outcome = await this.latest(ask(page - 1 + firstPage, more ? this.rows.length : 0));
    if (!outcome) return;
    this.refreshing = false;
    this.loadingMore = false;
    if (outcome.reply && accept(outcome)) {
      this.take(outcome.reply, page, more);
      return;
    }
    if (more) this.moreFailed = true;
    else if (this.state === 'loading') this.state = 'failed';
    onRefused?.(messageOf(outcome));
  }

  private take(reply: Json, page: number, more: boolean): void {
    const { rows: read, end = pageEnd.short(), onReply } = this.options;
    const rows = read(reply);
    this.page = page;
    this.rows = this.once(more ? [...this.rows, ...rows] : rows);
    this.hasMore = end({ reply, count: rows.length, number: page });
    this.state = 'ready';
    onReply?.(reply, page);
  }

  private once(rows: Row[]): Row[] {
    const { keyOf } = this.options;
    if (!keyOf) return rows;
    const seen = new Set<Id>();
    return rows.filter((row) => !seen.has(keyOf(row)) && seen.add(keyOf(row)));
  }
}
