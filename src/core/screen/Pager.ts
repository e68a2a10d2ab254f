import { isOk, type Outcome } from '../request/reply';
import { makeModel } from '../util/makeModel';
import type { Id, Json } from '../util/read';
import { pageEnd, type AskPage, type PageEnd } from './pages';
import { Source, type LoadNeeds, type MemberOption } from './Source';

export type PagerOptions<Row> = {
  /** Mostly one of `pages`, which brings its `end` along. */
  ask: AskPage;
  end?: PageEnd;
  /** `held` are the rows that a further page is added to. */
  rows: (reply: Json, held: readonly Row[]) => Row[];
  /** Names a row. A row that moves to the next page while the user scrolls is then shown once. */
  keyOf?: (row: Row) => Id;
  member?: MemberOption;
  /** The number that the endpoint gives its first page; 1 unless named. */
  firstPage?: number;
  /** Some endpoints say yes in their own way. */
  accept?: (outcome: Outcome) => boolean;
  /** For what a reply brings beside its rows. */
  onReply?: (reply: Json, page: number) => void;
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
  /** Why the server gave nothing, in its own words; empty when the network failed. */
  refusal = '';
  private page = 0;
  private readonly source: Source;

  constructor(
    needs: LoadNeeds,
    readonly options: PagerOptions<Row>,
  ) {
    makeModel(this);
    this.source = new Source(needs, options.member, this);
  }

  /** The first load, a retry, and every new question: other filter, tab, keyword or member. */
  load(): Promise<void> {
    this.reset();
    return this.refresh();
  }

  /** Back to an empty first load, as for another member. */
  reset(): void {
    this.source.drop();
    this.rows = [];
    this.state = 'loading';
    this.refreshing = false;
    this.loadingMore = false;
    this.moreFailed = false;
    this.hasMore = true;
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
    const { ask, firstPage = 1, accept = isOk } = this.options;
    const held = more ? this.rows.length : 0;
    const outcome = await this.source.ask((api) => ask(api, page - 1 + firstPage, held));
    if (!outcome) return;
    this.refreshing = false;
    this.loadingMore = false;
    if (outcome.reply && accept(outcome)) {
      this.take(outcome.reply, page, more);
      return;
    }
    this.refusal = this.source.refusal(outcome, this.state === 'ready');
    if (more) this.moreFailed = true;
    else if (this.state === 'loading') this.state = 'failed';
  }

  private take(reply: Json, page: number, more: boolean): void {
    const { rows: read, end = pageEnd.short(), onReply } = this.options;
    const held = more ? this.rows : [];
    const rows = read(reply, held);
    this.page = page;
    this.rows = this.once([...held, ...rows]);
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
