import { onLineBack } from '../../platform/network/onLineBack';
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
  /** Reads what it shows again when the member looks at its screen again: elsewhere the member may have changed it. */
  renews?: boolean;
  /** For what a reply brings beside its rows. */
  onReply?: (reply: Json, page: number) => void;
};

/** The rows with the page that each came on, the last page read, and whether another one follows. */
type Shown<Row> = { rows: Row[]; pageOf: number[]; page: number; hasMore: boolean };

const nothing = { rows: [], pageOf: [], page: 0, hasMore: true };

/**
 * A list that comes in pages. The page number moves on success only, one request counts at a time, and
 * the answer to a superseded one is dropped.
 */
export class Pager<Row> {
  rows: Row[] = [];
  state: 'loading' | 'ready' | 'failed' = 'loading';
  refreshing = false;
  loadingMore = false;
  /** The next page did not come; it is asked for again by the user, or when the line is back. */
  moreFailed = false;
  hasMore = true;
  /** Why the server gave nothing, in its own words; empty when the network failed. */
  refusal = '';
  private page = 0;
  private pageOf: number[] = [];
  /** Pages that were read before the member last came back. */
  private aged: number[] = [];
  private inSight = { first: 0, last: Infinity };
  /** Further rows wait for it: they must not throw away newer ones above. */
  private renewal: Promise<boolean> | undefined = undefined;
  private readonly source: Source;

  constructor(
    needs: LoadNeeds,
    readonly options: PagerOptions<Row>,
  ) {
    makeModel(this);
    this.source = new Source(needs, options.member, this);
    if (options.renews) needs.life.onLook(() => void this.renew());
    needs.life.onEnd(onLineBack(() => void (this.moreFailed && this.loadMore())));
  }

  /** There is nothing to show, and no word from the server why. */
  get isCutOff(): boolean {
    return this.state === 'failed' && this.refusal === '';
  }

  /** The first load, a retry, and every new question: other filter, tab, keyword or member. */
  load(): Promise<void> {
    const { rows } = this;
    this.reset();
    this.rows = rows;
    return this.refresh();
  }

  /** The rows still answer the former question: they are shown, but not for use. */
  get isOutdated(): boolean {
    return this.state === 'loading' && this.rows.length > 0;
  }

  /** Back to an empty first load, as for another member. */
  reset(): void {
    this.source.drop();
    Object.assign(this, nothing);
    this.state = 'loading';
    this.refreshing = false;
    this.loadingMore = false;
    this.moreFailed = false;
    this.aged = [];
  }

  /** Begins again at the first page; what is shown stays until that has come. */
  refresh(): Promise<void> {
    if (this.state === 'failed') this.state = 'loading';
    this.refreshing = true;
    this.renewal = undefined;
    this.loadingMore = false;
    this.moreFailed = false;
    return this.fetch(1);
  }

  async loadMore(): Promise<void> {
    if (this.renewal) await this.renewal;
    if (this.state !== 'ready' || this.refreshing || this.loadingMore || !this.hasMore) return;
    this.loadingMore = true;
    this.moreFailed = false;
    await this.fetch(this.page + 1);
    await this.readAgain();
  }

  /** Which rows the member is looking at. */
  look(first: number, last: number): void {
    this.inSight = { first, last };
    void this.readAgain();
  }

  /** Reads the first page and the rows in sight again; true when they have come. */
  async renew(): Promise<boolean> {
    if (this.state === 'failed' && !this.isCutOff) void this.load();
    if (this.state !== 'ready' || this.refreshing) return false;
    this.loadingMore = false;
    this.aged = [1, ...this.pageOf];
    return this.readAgain();
  }

  private async readAgain(): Promise<boolean> {
    if (this.renewal || this.refreshing || this.loadingMore || !this.nextAged(this.pageOf)) return false;
    const renewal = this.readAged();
    this.renewal = renewal;
    const came = await renewal;
    if (this.renewal === renewal) this.renewal = undefined;
    return came;
  }

  /** Put in place together: who has scrolled far down stays there. */
  private async readAged(): Promise<boolean> {
    const shown = this.rows;
    let list: Shown<Row> = this.list;
    let first: Json | undefined;
    for (let page; (page = this.nextAged(list.pageOf));) {
      const outcome = await this.ask(page, list.pageOf);
      if (!outcome) return false;
      // A row that was changed meanwhile is newer than this answer.
      if (!outcome.reply || !this.accepts(outcome) || this.rows !== shown) {
        this.aged = [];
        return false;
      }
      this.aged = this.aged.filter((other) => other !== page);
      list = this.placed(list, outcome.reply, page);
      if (page === 1) first = outcome.reply;
    }
    Object.assign(this, list);
    if (first) this.options.onReply?.(first, 1);
    return true;
  }

  /** What is new stands on the first page; the others can wait until they come into sight. */
  private nextAged(pageOf: number[]): number | undefined {
    const { first, last } = this.inSight;
    const inSight = pageOf.slice(first, last + 1);
    return this.aged.find((page) => page === 1 || inSight.includes(page));
  }

  private async fetch(page: number): Promise<void> {
    const outcome = await this.ask(page, this.pageOf);
    if (!outcome) return;
    this.refreshing = false;
    this.loadingMore = false;
    if (outcome.reply && this.accepts(outcome)) {
      this.take(outcome.reply, page);
      return;
    }
    this.refusal = this.source.refusal(outcome, this.state === 'ready');
    if (page > 1) this.moreFailed = true;
    else if (this.state === 'loading') Object.assign(this, { state: 'failed', rows: [] });
  }

  private take(reply: Json, page: number): void {
    if (page === 1) this.aged = [];
    Object.assign(this, this.placed(page === 1 ? nothing : this.list, reply, page));
    this.state = 'ready';
    this.options.onReply?.(reply, page);
  }

  private ask(page: number, pageOf: number[]): Promise<Outcome | undefined> {
    const { ask, firstPage = 1 } = this.options;
    const held = pageOf.filter((one) => one < page).length;
    return this.source.ask((api) => ask(api, page - 1 + firstPage, held));
  }

  private accepts(outcome: Outcome): boolean {
    return (this.options.accept ?? isOk)(outcome);
  }

  private get list(): Shown<Row> {
    const { rows, pageOf, page, hasMore } = this;
    return { rows, pageOf, page, hasMore };
  }

  /** The list with this answer as its page of that number, and no row twice. */
  private placed({ rows, pageOf, page: last, hasMore }: Shown<Row>, reply: Json, page: number): Shown<Row> {
    const { rows: read, end = pageEnd.short(), keyOf } = this.options;
    const shown = rows.map((row, index) => ({ row, page: pageOf[index] ?? 0 }));
    const above = shown.filter((one) => one.page < page);
    const held = above.map(({ row }) => row);
    const came = read(reply, held).map((row) => ({ row, page }));
    const follows = end({ reply, count: came.length, number: page });
    const below = follows ? shown.filter((one) => one.page > page) : [];
    const all = [...above, ...came, ...below];
    const seen = new Set<Id>();
    const once = keyOf ? all.filter(({ row }) => !seen.has(keyOf(row)) && seen.add(keyOf(row))) : all;
    return {
      rows: once.map(({ row }) => row),
      pageOf: once.map((one) => one.page),
      page: follows ? Math.max(page, last) : page,
      hasMore: follows && (page >= last || hasMore),
    };
  }
}
