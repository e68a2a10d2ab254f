import { Refusal } from '../kernel/replies';
import { slice } from '../kernel/state';
import { hash } from '../pictures/palette';
import { makeGoods, type Goods, type Sku } from './goods';
import { departments } from './stock/departments';

export interface Category {
  id: number;
  name: string;
  level: 0 | 1 | 2;
}

/** Everything the mall sells, with its stock. */
export class Catalogue {
  readonly goods: Goods[] = [];
  /** The first level has ids 1 to 12, each level below two more digits. */
  readonly categories: Category[] = [];

  constructor() {
    for (const [index, department] of departments.entries()) {
      const first = this.category(index + 1, department.name, 0);
      for (const shelf of department.shelves) {
        const second = this.category(first * 100, shelf.below[0], 1);
        const third = this.category(second * 100, shelf.below[1], 2);
        for (const entry of shelf.goods) {
          const id = 1001 + this.goods.length;
          this.goods.push(makeGoods(id, entry, shelf, department, [first, second, third]));
        }
      }
    }
  }

  onShelf(): Goods[] {
    return this.goods.filter((goods) => goods.onShelf);
  }

  /** Goods of all kinds side by side; each page that recommends some has an order of its own. */
  mixed(page: string): Goods[] {
    const places = new Map(this.onShelf().map((goods) => [goods, hash(`${goods.id} ${page}`)]));
    return [...places.keys()].sort((a, b) => places.get(a)! - places.get(b)!);
  }

  find(goodsId: number): Goods | undefined {
    return this.goods[goodsId - 1001];
  }

  findSku(skuId: number): { goods: Goods; sku: Sku } | undefined {
    const goods = this.find(Math.floor(skuId / 100));
    const sku = goods?.skus.find((one) => one.id === skuId);
    return goods && sku && { goods, sku };
  }

  /** A sku that can be bought at all; anything else is refused. */
  sku(skuId: number): { goods: Goods; sku: Sku } {
    const found = this.findSku(skuId);
    if (!found?.goods.onShelf) throw new Refusal('商品已下架');
    return found;
  }

  categoryName(id: number): string {
    return this.categories.find((category) => category.id === id)?.name ?? '';
  }

  /** The id of a named category; below the first level ids grow from their parent's. */
  private category(from: number, name: string, level: Category['level']): number {
    const siblings = this.categories.filter(
      (category) => category.level === level && (level === 0 || Math.floor(category.id / 100) * 100 === from),
    );
    const known = level > 0 && siblings.find((category) => category.name === name);
    if (known) return known.id;
    const id = level === 0 ? from : from + siblings.length + 1;
    this.categories.push({ id, name, level });
    return id;
  }
}

export const catalogue = slice(() => new Catalogue());
