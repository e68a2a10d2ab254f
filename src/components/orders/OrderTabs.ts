import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';
import { Pager, type PagerOptions } from '../../core/screen/Pager';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';

type Options<Row> = Omit<PagerOptions<Row>, 'ask' | 'member' | 'renews'> & {
  labels: readonly string[];
  /** The tab that is open first. */
  initial?: number;
  ask: (api: Api, tab: number, page: number) => Promise<Outcome>;
};

/** A list of orders under tabs. Its rows are always those of the open tab, and of the member who is logged in. */
export class OrderTabs<Row> {
  readonly labels: readonly string[];
  readonly orders: Pager<Row>;
  currentIndex = 0;

  constructor(needs: LoadNeeds, { labels, initial = 0, ask, ...options }: Options<Row>) {
    makeModel(this);
    this.labels = labels;
    this.currentIndex = labels[initial] === undefined ? 0 : initial;
    this.orders = new Pager<Row>(needs, {
      ...options,
      ask: (api, page) => ask(api, this.currentIndex, page),
      member: true,
      renews: true,
    });
  }

  onTabPress(tab: number): Promise<void> {
    this.currentIndex = tab;
    return this.orders.load();
  }
}
