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
  rows: (reply: Json, page: number) => Row[];
  /** Names a row. A row that moves to the next page while the user scrolls is then shown once. */
  keyOf?: (row: Row) => Id;
  member?: MemberOption;
  /** The number that the endpoint gives its first page; 1 unless named. */
  firstPage?: number;
  /** Some endpoints say yes in their own way. */
  accept?: (outcome: Outcome) => boolean;
  /** Reads what it shows again when the member looks at its screen again: elsewhere the member may have changed it. */
  renews?: boolean;
  /** Each page begins where the one before ends, so none can be read again by itself. */
  isChain?: boolean;
  /** For what a reply brings beside its rows. */
  onReply?: (reply: Json, page: number) => void;
};

/** The rows of each page, also of one without any: later some may have moved there. */
type List<Row> = { pages: readonly Row[][]; hasMore: boolean };

/**
 * A list that comes in pages. A page is added on success only, one request counts at a time, and the answer to a
 * superseded one is dropped.
 */
export class Pager<Row> {
  state: 'loading' | 'ready' | 'failed' = 'loading';
  refreshing = false;
  loadingMore = false;
  /** The next page did not come; it is asked for again by the user, or when the line is back. */
  moreFailed = false;
  hasMore = true;
  /** Why the server gave nothing, in its own words; empty when the network failed. */
  refusal = '';
  private pages: readonly Row[][] = [];
  /** The numbers of the pages that were read before the member last came back. */
  private old: readonly number[] = [];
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

  get rows(): Row[] {
    return this.once(this.pages).flat();
  }

  /** There is nothing to show, and no word from the server why. */
  get isCutOff(): boolean {
    return this.state === 'failed' && this.refusal === '';
  }

  /** The rows still answer the former question: they are shown, but not for use. */
  get isOutdated(): boolean {
    return this.state === 'loading' && this.rows.length > 0;
  }

  /** The first load, a retry, and every new question: other filter, tab, keyword or member. */
  async load(): Promise<void> {
    this.state = 'loading';
    this.hasMore = true;
    await this.refresh();
  }

  /** Back to an empty first load, as for another member. */
  reset(): void {
    this.source.drop();
    this.begin();
    this.refreshing = false;
    this.state = 'loading';
    this.pages = [];
  }

  /** Begins again at the first page; what is shown stays until that has come. True when it has. */
  refresh(): Promise<boolean> {
    if (this.state === 'failed') this.state = 'loading';
    this.begin();
    this.refreshing = true;
    return this.fetch(1);
  }

  async loadMore(): Promise<void> {
    while (this.renewal) await this.renewal;
    if (this.state !== 'ready' || this.refreshing || this.loadingMore || !this.hasMore) return;
    this.loadingMore = true;
    this.moreFailed = false;
    await this.fetch(this.pages.length + 1);
    await this.readAgain();
  }

  /** Changes rows where they stand. */
  change(next: (row: Row) => Row): void {
    this.pages = this.pages.map((rows) => rows.map(next));
  }

  /** Puts newer rows on top. */
  add(rows: readonly Row[]): void {
    const [first = [], ...others] = this.pages;
    this.pages = [[...rows, ...first], ...others];
  }

  /** Which rows the member is looking at. */
  look(first: number, last: number): void {
    this.inSight = { first, last };
    void this.readAgain();
  }

  /** Reads the first page and those in sight again; true when they have come. */
  async renew(): Promise<boolean> {
    if (this.state === 'failed' && !this.isCutOff) void this.load();
    if (this.options.isChain || this.state !== 'ready' || this.refreshing) return false;
    const wantsMore = this.loadingMore;
    this.loadingMore = false;
    this.old = this.pages.map((_, index) => index + 1);
    // An answer that is still on its way may be older than what the member has just done elsewhere.
    this.renewal = undefined;
    const came = await this.readAgain();
    if (wantsMore) void this.loadMore();
    return came;
  }

  private async readAgain(): Promise<boolean> {
    if (this.renewal || this.refreshing || this.loadingMore || !this.nextOld(this.pages)) return false;
    const renewal = this.readOld();
    this.renewal = renewal;
    const came = await renewal;
    if (this.renewal === renewal) this.renewal = undefined;
    return came;
  }

  /** Put in place together: who has scrolled far down stays there. */
  private async readOld(): Promise<boolean> {
    const { pages: shown, hasMore } = this;
    let list: List<Row> = { pages: shown, hasMore };
    let first: Json | undefined;
    for (let number; (number = this.nextOld(list.pages));) {
      const outcome = await this.ask(number);
      if (!outcome) return false;
      // A row that was changed meanwhile is newer than this answer.
      if (!outcome.reply || !this.accepts(outcome) || this.pages !== shown) {
        this.old = [];
        return false;
      }
      this.old = this.old.filter((other) => other !== number);
      list = this.placed(list, outcome.reply, number);
      if (number === 1) first = outcome.reply;
    }
    this.show(list);
    if (first) this.options.onReply?.(first, 1);
    return true;
  }

  /**
   * What is new stands on the first page; the others can wait until they come into sight. Those right beside it count
   * too: one without rows may have got some.
   */
  private nextOld(pages: List<Row>['pages']): number | undefined {
    const { first, last } = this.inSight;
    let end = 0;
    const inSight = this.once(pages).map(({ length }) => {
      const begin = end;
      end += length;
      return begin <= last + 1 && end >= first;
    });
    return this.old.find((number) => number === 1 || inSight[number - 1]);
  }

  private begin(): void {
    this.renewal = undefined;
    this.loadingMore = false;
    this.moreFailed = false;
  }

  /** True when the page has come. */
  private async fetch(number: number): Promise<boolean> {
    const outcome = await this.ask(number);
    if (!outcome) return false;
    this.refreshing = false;
    this.loadingMore = false;
    if (outcome.reply && this.accepts(outcome)) {
      if (number === 1) this.old = [];
      this.show(this.placed({ pages: number === 1 ? [] : this.pages, hasMore: true }, outcome.reply, number));
      this.state = 'ready';
      this.options.onReply?.(outcome.reply, number);
      return true;
    }
    this.refusal = this.source.refusal(outcome, this.state === 'ready');
    if (number > 1) this.moreFailed = true;
    else if (this.state === 'loading') {
      this.state = 'failed';
      this.pages = [];
    }
    return false;
  }

  private ask(number: number): Promise<Outcome | undefined> {
    const { ask, firstPage = 1 } = this.options;
    return this.source.ask((api) => ask(api, number - 1 + firstPage));
  }

  private accepts(outcome: Outcome): boolean {
    return (this.options.accept ?? isOk)(outcome);
  }

  private show({ pages, hasMore }: List<Row>): void {
    this.pages = pages;
    this.hasMore = hasMore;
  }

  /** The list with this answer as its page of that number. */
  private placed({ pages, hasMore }: List<Row>, reply: Json, number: number): List<Row> {
    const { rows: read, end = pageEnd.short() } = this.options;
    const rows = read(reply, number);
    const fresh = this.once([...pages.slice(0, number - 1), rows]).at(-1)!.length;
    const follows = end({ reply, count: rows.length, fresh, number });
    const below = follows ? pages.slice(number) : [];
    return { pages: [...pages.slice(0, number - 1), rows, ...below], hasMore: follows && (below.length === 0 || hasMore) };
  }

  /** A row that has moved from one page to another is shown where it comes first. */
  private once(pages: List<Row>['pages']): readonly Row[][] {
    const { keyOf } = this.options;
    if (!keyOf) return pages;
    const seen = new Set<Id>();
    return pages.map((rows) => rows.filter((row) => !seen.has(keyOf(row)) && seen.add(keyOf(row))));
  }
}
