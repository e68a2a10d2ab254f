import type { Goods, Sku } from './goods';
import { showcase } from './showcase';

const farProvinces = [540_000, 650_000];

/** Why a sku can't be sold to a province, or nothing when it can. 0 stands for an unknown province. */
export function hindrance(goods: Goods, sku: Sku, provinceId: number): string | undefined {
  if (!goods.onShelf) return '商品已下架';
  if (sku.stock < 1) return '该规格暂时无货';
  if (goods.id === showcase.notEverywhere && farProvinces.includes(provinceId)) return '该地区暂不支持配送';
  return undefined;
}

const freeFrom = 99;
const standardFreight = 10;

/** Free from 99 yuan on. */
export const freightOf = (total: number) => (total >= freeFrom ? 0 : standardFreight);

export const freightText = (price: number) =>
  freightOf(price) === 0 ? ' 免运费' : `${standardFreight}元，满${freeFrom}元免运费`;
