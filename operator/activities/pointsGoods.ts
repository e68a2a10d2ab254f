import { Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import { catalogue } from '../mall/catalogue';
import type { Goods, Sku } from '../mall/goods';
import { firstSku } from '../mall/rows';
import type { Address } from '../orders/addresses';
import type { OrderKind } from '../pay/orders';

interface Exchange {
  goodsId: number;
  picture: string;
  spec: string;
  number: number;
  /** For one piece. */
  coins: number;
  address: Address;
}

/** Paid in coins when it is made, so that no payment follows. */
export const pointsOrder: OrderKind<Exchange> = { name: 'points' };

const eachMember = 3;

export interface PointsGoods {
  goods: Goods;
  sku: Sku;
  coins: number;
}

const toPoints = (goods: Goods): PointsGoods => {
  const sku = firstSku(goods);
  return { goods, sku, coins: Math.max(50, Math.round(sku.price) * 5) };
};

/** Smaller things of the mall, from its own stock. */
export const pointsGoods = (state: State): PointsGoods[] =>
  state
    .get(catalogue)
    .mixed('points')
    .filter((goods) => firstSku(goods).price < 300)
    .slice(0, 26)
    .map(toPoints);

export function needPointsGoods(state: State, id: number): PointsGoods {
  const found = pointsGoods(state).find(({ goods }) => goods.id === id);
  if (!found) throw new Refusal('商品已下架');
  return found;
}

/** How many more pieces the member may have. */
export const leftFor = (state: State, memberId: number, goodsId: number): number =>
  state.orders
    .of(pointsOrder, memberId)
    .filter(({ detail }) => detail.goodsId === goodsId)
    .reduce((left, { detail }) => left - detail.number, eachMember);
