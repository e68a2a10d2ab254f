import { Refusal } from '../kernel/replies';
import { slice, type State } from '../kernel/state';
import { hash } from '../pictures/palette';
import { catalogue } from './catalogue';
import { flashPrice, flashSaleOf } from './flash';
import { cents, type Goods, type Sku } from './goods';

/** Flash sales last some hours; bought in a group, bargained for, and at half price goods can be had for days. */
export type ActivityKind = 'flash' | 'group' | 'bargain' | 'half';

/** One goods in one sale. */
export interface Activity {
  id: number;
  kind: ActivityKind;
  goods: Goods;
  start: Date;
  end: Date;
  /** -1 over, 0 running, 1 to come. */
  phase: -1 | 0 | 1;
  /** Pieces that may still be sold this way. */
  left: number;
}

const kinds: ActivityKind[] = ['flash', 'group', 'bargain', 'half'];
/** An id names both, so that it says enough alone: 21004 is the group buy of goods 1004. */
const idOf = (kind: ActivityKind, goods: Goods) => (kinds.indexOf(kind) + 1) * 10_000 + goods.id;

/** What is left of the price; a bargain may reach it. */
const shares = { group: 0.85, bargain: 0.4, half: 0.5 };

export const activityPrice = ({ kind }: Pick<Activity, 'kind'>, sku: Sku): number =>
  kind === 'flash' ? flashPrice(sku) : cents(Math.floor(sku.price * shares[kind] * 10) / 10);

/** Some sales are gone as soon as they begin. */
const quota = (id: number, phase: Activity['phase']) =>
  phase === 0 && hash(`away ${id}`) % 7 === 0 ? 0 : 5 + (hash(`quota ${id}`) % 60);

/** Pieces sold, by activity and its start. */
const sold = slice(() => new Map<string, number>());
const nameOf = ({ id, start }: Pick<Activity, 'id' | 'start'>) => `${id} ${start.getTime()}`;

function timesOf(kind: ActivityKind, goods: Goods, state: State): Pick<Activity, 'start' | 'end' | 'phase'> | undefined {
  const { clock } = state;
  if (kind === 'flash') return flashSaleOf(goods, clock);
  if (goods.id % 5 !== { group: 1, bargain: 2, half: 4 }[kind]) return undefined;
  return { start: clock.moment(-1), end: clock.moment(2 + (goods.id % 3)), phase: 0 };
}

function activityOf(kind: ActivityKind, goods: Goods, state: State): Activity | undefined {
  const times = timesOf(kind, goods, state);
  if (!times) return undefined;
  const { start, end, phase } = times;
  const id = idOf(kind, goods);
  const left = Math.max(0, quota(id, phase) - (state.get(sold).get(nameOf({ id, start })) ?? 0));
  return { id, kind, goods, start, end, phase, left };
}

/** What runs now, or will soon. */
export const activitiesOf = (state: State, kind: ActivityKind): Activity[] =>
  state
    .get(catalogue)
    .onShelf()
    .flatMap((goods) => activityOf(kind, goods, state) ?? []);

export function findActivity(state: State, id: number): Activity | undefined {
  const kind = kinds[Math.floor(id / 10_000) - 1];
  const goods = state.get(catalogue).find(id % 10_000);
  return kind && goods?.onShelf ? activityOf(kind, goods, state) : undefined;
}

/** Refuses what a sale cannot give now. */
export function needLeft(activity: Activity, number: number): void {
  if (number > 0 && activity.phase !== 0) throw new Refusal(activity.phase > 0 ? '活动尚未开始' : '活动已结束');
  if (number > activity.left) throw new Refusal(activity.left > 0 ? `活动库存仅剩${activity.left}件` : '活动商品已抢完');
}

/** Takes pieces out of a running sale; a negative number gives them back. */
export function sellInActivity(state: State, activity: Activity, number: number): void {
  needLeft(activity, number);
  const pieces = state.get(sold);
  pieces.set(nameOf(activity), (pieces.get(nameOf(activity)) ?? 0) + number);
}
