import { Deadline } from '../../components/time/Deadline';
import { ShopBaseUrl } from '../../core/api/hosts';
import { FlashSaleListURL } from '../../core/api/shopPaths';
import { pages } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber } from '../../core/util/read';
import { MallList } from '../shared/MallList';
import { onTopOfHour } from '../shared/onTopOfHour';
import { activityRows, activityTarget, type ActivityGoods } from './activityGoods';

/** As the mall numbers its lists: what runs, and what comes next. */
export type FlashSaleListState = 0 | 1;

type FlashAction = 'buy' | 'soldOut' | 'look' | undefined;

export function flashAction(state: FlashSaleListState, { goodsStock }: Pick<ActivityGoods, 'goodsStock'>): FlashAction {
  if (state !== 0) return 'look';
  if (goodsStock === 0) return 'soldOut';
  return goodsStock !== undefined && goodsStock > 0 ? 'buy' : undefined;
}

/** The goods of one sale, until it ends or begins; then the list shows the next one. */
export function flashSaleTab(context: ScreenContext, state: FlashSaleListState) {
  const { appStore, life, navigator } = context;
  const list = new MallList(context, {
    ...pages.inBody(ShopBaseUrl + FlashSaleListURL, () => ({ type: state, uid: appStore.id || 0, fromType: '7' })),
    ...activityRows,
    head: { deadline: undefined as Deadline | undefined },
    readHead: ({ startTime, endTime, nowTime }) => {
      const left = asNumber(state === 0 ? endTime : startTime) - asNumber(nowTime);
      return { deadline: left > 0 ? new Deadline(left) : undefined };
    },
  });
  const refresh = () => void list.pager.refresh();
  onTopOfHour(life, refresh);

  function open(goods: ActivityGoods): void {
    const action = flashAction(state, goods);
    if (action === 'buy') navigator.push('FlashSaleGoodsDetail', activityTarget(goods));
    if (action === 'look') navigator.push('NewGoodsDetail', activityTarget(goods));
  }
  return { state, list, refresh, open, load: list.load };
}
