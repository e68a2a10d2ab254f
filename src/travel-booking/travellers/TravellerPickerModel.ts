import { NewBaseUrl } from '../../core/api/hosts';
import { OrderDeleteTourist, OrderGetTouristByUserId } from '../../core/api/tourPaths';
import { isOk, messageOf, pathSegment } from '../../core/request/reply';
import { KeyedLatch } from '../../core/screen/KeyedLatch';
import { pageEnd } from '../../core/screen/pages';
import { Pager } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, type Id } from '../../core/util/read';
import { readTourists, TouristType, type Tourist } from '../shared/tourist';

export type SetOutMan = (adults: readonly Tourist[], children: readonly Tourist[]) => void;
type Params = { adultCount: number; childrenCount: number; setOutMan?: SetOutMan };

const pageSize = 15;
const openTime = 10_000;

/** The member's book of travellers, to choose as many from as were booked. */
export class TravellerPickerModel {
  readonly travellers: Pager<Tourist>;
  /** In the order in which they were chosen. */
  private chosen: readonly Tourist[] = [];
  /** The row that shows its way to be deleted. */
  openRow: Id | undefined = undefined;
  private closeRow: (() => void) | undefined = undefined;
  private readonly deleting = new KeyedLatch<Id>();

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.travellers = new Pager(needs, {
      ask: (api, page) => api.get(`${NewBaseUrl + OrderGetTouristByUserId + page}/${pageSize}`),
      end: pageEnd.totalIfKnown(({ data }) => asRecord(data).totalNum),
      rows: readTourists,
      keyOf: ({ touristId }) => touristId,
      member: true,
    });
  }

  start(): void {
    void this.travellers.load();
  }

  isChosen({ touristId }: Tourist): boolean {
    return this.chosen.some((one) => one.touristId === touristId);
  }

  toggle(tourist: Tourist): void {
    if (this.isChosen(tourist)) this.unchoose(tourist.touristId);
    else this.chosen = [...this.chosen, tourist];
  }

  /** One at a time, and not for long. */
  open(row: Id, isOpen: boolean): void {
    if (!isOpen && this.openRow !== row) return;
    this.closeRow?.();
    this.openRow = isOpen ? row : undefined;
    this.closeRow = isOpen ? this.needs.life.later(openTime, () => (this.openRow = undefined)) : undefined;
  }

  add(): void {
    this.needs.navigator.push('addOutManInfo', { type: 1, refresh: this.refresh });
  }

  edit(item: Tourist): void {
    this.needs.navigator.push('addOutManInfo', { type: 2, refresh: this.refresh, item });
  }

  remove({ touristId }: Tourist): Promise<void> {
    return this.deleting.run(touristId, async () => {
      const { api, HUD } = this.needs;
      const outcome = await api.get(`${NewBaseUrl + OrderDeleteTourist}/${pathSegment(touristId)}`, {}, { as: 'member' });
      if (!isOk(outcome)) return HUD.showOnTop(messageOf(outcome));
      HUD.showOnTop('删除成功');
      this.unchoose(touristId);
      await this.travellers.refresh();
    });
  }

  finish(): void {
    const { HUD, navigator } = this.needs;
    const { adultCount, childrenCount, setOutMan } = this.params;
    // A link opens the book as such.
    if (!setOutMan) return navigator.pop();
    const [adults, children] = [TouristType.adult, TouristType.child].map((type) =>
      this.latest.filter(({ touristType }) => touristType === type),
    ) as [Tourist[], Tourist[]];
    if (adults.length !== adultCount || children.length !== childrenCount)
      return HUD.showOnTop(`请选择${adultCount}位成人${childrenCount ? `${childrenCount}位儿童` : ''}`);
    setOutMan(adults, children);
    navigator.pop();
  }

  /** As they stand in the book by now. */
  private get latest(): readonly Tourist[] {
    return this.chosen.map((one) => this.travellers.rows.find(({ touristId }) => touristId === one.touristId) ?? one);
  }

  private refresh(): void {
    void this.travellers.refresh();
  }

  private unchoose(id: Id): void {
    this.chosen = this.chosen.filter(({ touristId }) => touristId !== id);
  }
}
