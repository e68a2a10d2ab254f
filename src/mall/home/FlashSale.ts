import { LunvikShopBaseUrl } from '../../core/api/hosts';
import type { Api } from '../../core/request/api';
import { apiFromNow } from '../../core/request/quietly';
import { isOk, refusalOf, type Outcome } from '../../core/request/reply';
import { retryCutOff } from '../../core/screen/retryCutOff';
import type { Latest } from '../../core/screen/ScreenLife';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecords, asText, type Json } from '../../core/util/read';
import { readGoods } from '../shared/goodsListItem';
import type { SaleGoods } from './homeContent';

type FlashTimeSlot = { id: number; timeHour: string; statusName: string; status: number; isBuy: number };

export type FlashGoods = SaleGoods & {
  /** Percent that are sold. */
  soldPercent: number;
  salePrice: string;
};

type Needs = Pick<ScreenContext, 'api' | 'life'>;

const readSlot = (row: Json): FlashTimeSlot => ({
  id: asNumber(row.id),
  timeHour: asText(row.timeHour),
  statusName: asText(row.statusName),
  status: asNumber(row.status),
  isBuy: asNumber(row.isBuy),
});

/** The sales of the day, each with its own goods. */
export class FlashSale {
  slots: FlashTimeSlot[] = [];
  selected: FlashTimeSlot | undefined = undefined;
  goods: FlashGoods[] = [];
  /** The slot whose goods these are. */
  private shown: FlashTimeSlot | undefined = undefined;
  /** The slot that was chosen when the line failed. */
  private lost: FlashTimeSlot | undefined = undefined;
  /** Failed: there are no goods to show. */
  state: 'ready' | 'failed' = 'ready';
  /** Why the server gave nothing, in its own words. */
  refusal = '';
  /** A bad line kept the sales or their goods away. */
  isCutOff = false;
  private readonly latestSlots: Latest;
  private readonly latestGoods: Latest;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.latestSlots = needs.life.latest();
    this.latestGoods = needs.life.latest();
    retryCutOff(needs.life, this);
  }

  /** Another slot was chosen, and its goods are on their way. */
  get isChanging(): boolean {
    return this.selected !== undefined && this.selected.id !== this.shown?.id && this.goods.length > 0;
  }

  async load(): Promise<void> {
    this.isCutOff = false;
    const api = apiFromNow(this.needs.api);
    const outcome = await this.latestSlots(api.get(`${LunvikShopBaseUrl}mall/getFlashTime`));
    if (!outcome) return;
    this.isCutOff = outcome.kind === 'none';
    if (!isOk(outcome)) return this.giveUp(outcome);
    this.state = 'ready';
    const slots = asRecords(outcome.reply.data).map(readSlot);
    if (slots.length > 0) await this.takeSlots(slots, api);
  }

  /** A tap on a slot. The selected one answers only when its goods did not come. */
  async press(slot: FlashTimeSlot): Promise<void> {
    if (slot.id !== this.selected?.id || this.state === 'failed') await this.select(slot);
  }

  private async takeSlots(slots: FlashTimeSlot[], api: Api): Promise<void> {
    this.slots = slots;
    // Hours later, the sale that was chosen may be over.
    const { lost } = this;
    const chosen = slots.find(({ id, statusName }) => id === lost?.id && statusName === lost.statusName);
    const current = chosen ?? slots.filter(({ status }) => status === 1).at(-1);
    if (current) return this.select(current, api);
    const kept = slots.find(({ id }) => id === this.shown?.id);
    this.selected = kept ?? slots[0];
    if (!kept) this.goods = [];
  }

  private async select(slot: FlashTimeSlot, api = this.needs.api): Promise<void> {
    this.selected = slot;
    this.state = 'ready';
    const outcome = await this.latestGoods(api.get(`${LunvikShopBaseUrl}mall/getFlashGoodsV2`, { actId: slot.id }));
    if (!outcome) return;
    this.isCutOff = outcome.kind === 'none';
    this.lost = this.isCutOff ? slot : undefined;
    if (isOk(outcome)) this.show(slot, outcome.reply);
    else this.giveUp(outcome);
  }

  private show(slot: FlashTimeSlot, reply: Json): void {
    this.shown = slot;
    this.goods = asRecords(reply.data).map((row) => ({
      ...readGoods(row),
      soldPercent: asNumber(row.goodsRate),
      salePrice: asText(row.goodKillPrice),
      isBuy: slot.isBuy,
    }));
  }

  /** Goods never stand under a slot that is not theirs. */
  private giveUp(outcome: Outcome): void {
    this.refusal = refusalOf(outcome);
    this.state = this.shown ? 'ready' : 'failed';
    this.selected = this.shown ?? this.selected;
  }
}
