import { Pager, type PagerOptions } from '../../components/lists/Pager';
import type { Outcome } from '../../core/request/reply';
import type { ScreenLife } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';

type Options<Row> = Omit<PagerOptions<Row>, 'ask'> & {
  labels: readonly string[];
  /** The tab that is open first. */
  initial?: number;
  ask: (tab: number, page: number) => Promise<Outcome>;
};

/** A list of orders under tabs. Its rows are always those of the open tab, and of the member who is logged in. */
export class OrderTabs<Row> {
  readonly labels: readonly string[];
  readonly orders: Pager<Row>;
  currentIndex = 0;

  constructor(life: Pick<ScreenLife, 'latest' | 'on'>, { labels, initial = 0, ask, ...options }: Options<Row>) {
    makeModel(this);
    this.labels = labels;
    this.currentIndex = labels[initial] === undefined ? 0 : initial;
    this.orders = new Pager<Row>(life, { ...options, ask: (page) => ask(this.currentIndex, page) });
    life.on('setLogin', () => void this.orders.load());
  }

  onTabPress(tab: number): Promise<void> {
    this.currentIndex = tab;
    return this.orders.load();
  }
}
