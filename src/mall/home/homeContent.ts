import { Deadline } from '../../components/time/Deadline';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { readEntries, type Entry } from '../shared/entry';
import { readGoods, type GoodsListItem } from '../shared/goodsListItem';

export type SaleGoods = GoodsListItem & { isBuy: number };

export type Seckill = {
  goods: SaleGoods[];
  /** Until the sale's end, or until its start; a mall without a clock sends none. */
  deadline?: Deadline;
  isOver: boolean;
};

export type HomeContent = {
  banners: Entry[];
  advert: string;
  seckill: Seckill;
  icons: Entry[];
  /** Tiles; some are shared by several entries. */
  activity: Entry[][];
};

export const emptyHome: HomeContent = {
  banners: [],
  advert: '',
  seckill: { goods: [], isOver: true },
  icons: [],
  activity: [],
};

const readTiles = (value: unknown) =>
  (Array.isArray(value) ? value : [])
    .map((tile) => readEntries(Array.isArray(tile) ? tile : [tile]))
    .filter((tile) => tile.length > 0);

/** The server's times are seconds of its own clock, so only their distances count here. */
export function readSeckill(block: Json): Seckill {
  const [start, end, now] = [block.startTime, block.endTime, block.nowTime].map((time) => asNumber(time)) as [
    number,
    number,
    number,
  ];
  return {
    goods: asRecords(block.data).map((row) => ({ ...readGoods(row), isBuy: asNumber(row.isBuy) })),
    deadline: now === 0 ? undefined : new Deadline(now >= start ? end - now : start - now),
    isOver: end <= now,
  };
}

const miniProgramOnly = [5, 30];

/**
 * What the home shows after an answer. Parts that the answer leaves out stay as they were, except for
 * the activity tiles, which go.
 */
export function mergeHome(shown: HomeContent, data: Json, withMiniProgram: boolean): HomeContent {
  const index = asRecord(data.newIndexQl);
  const allowed = ({ jump }: Entry) => withMiniProgram || !miniProgramOnly.includes(asNumber(jump.redirectType, -1));
  const entries = (value: unknown, before: Entry[]) => {
    const sent = readEntries(value);
    return sent.length > 0 ? sent.filter(allowed) : before;
  };
  const seckill = readSeckill(asRecord(data.newFlashGoods));
  return {
    banners: entries(index.newLunbo, shown.banners),
    advert: asText(index.newVipAdImage) || shown.advert,
    seckill: seckill.goods.length > 0 ? seckill : shown.seckill,
    icons: entries(index.newIndexTypesQl, shown.icons),
    activity: readTiles(index.newActivityQl),
  };
}
