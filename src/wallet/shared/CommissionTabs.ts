import { onMemberChange } from '../../core/screen/onMemberChange';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

const readEntry = (row: Json) => ({
  avatar: asText(row.headerUrl),
  name: asText(row.trueName),
  level: asText(row.levelName),
  time: asText(row.createTime),
  content: asText(row.content),
  product: asText(row.productName),
  /** Purchases, whose product stands out. */
  isPurchase: [2, 4].includes(asNumber(row.type)),
  isIncome: asNumber(row.action) === 1,
  /** Not to be drawn yet. */
  isHeld: asNumber(row.action2) === 1,
  amount: asText(row.amount),
});

export type CommissionEntry = ReturnType<typeof readEntry>;

/** Commission by where it comes from. Each answer also brings the figures that stand above the list. */
export class CommissionTabs {
  tab = 0;
  private data: Json = {};
  /** The figures are older than what the member did last. */
  isStale = false;
  readonly entries: Pager<CommissionEntry>;

  constructor(
    needs: LoadNeeds,
    url: string,
    readonly labels: readonly string[] = ['全部', '直推', '间推', '消费返佣'],
  ) {
    makeModel(this);
    this.entries = new Pager(needs, {
      ask: (api, page) => api.get(`${url}${this.tab + 1}/${page}/10`),
      end: pageEnd.empty,
      rows: ({ data }) => asRecords(asRecord(data).list).map(readEntry),
      member: true,
      renews: true,
      onReply: ({ data }, page) => {
        this.data = asRecord(data);
        this.isStale = false;
        if (page > 1 && asRecords(this.data.list).length === 0) needs.HUD.show('没有更多数据了');
      },
    });
    onMemberChange(needs, () => {
      this.data = {};
    });
  }

  load(): void {
    void this.entries.load();
  }

  async renew(): Promise<void> {
    this.isStale = true;
    await this.entries.refresh();
  }

  choose(tab: number): void {
    if (tab === this.tab) return;
    this.tab = tab;
    this.load();
  }

  /** As it was sent; empty until it is known. */
  figure(name: string): string {
    return asText(this.data[name]);
  }

  sum(name: string): string {
    return this.figure(name) && `￥${this.figure(name)}`;
  }
}
