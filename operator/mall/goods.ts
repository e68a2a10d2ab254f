import { hash, palettes, pick } from '../pictures/palette';
import type { Department, Shelf } from './stock/shelf';
import { showcase } from './showcase';

export interface Sku {
  id: number;
  goodsId: number;
  /** One text for each spec row. */
  texts: string[];
  price: number;
  listPrice: number;
  stock: number;
  picture: string;
}

export interface Goods {
  id: number;
  name: string;
  info: string;
  brand: string;
  supplier: string;
  channelId: Department['channelId'];
  /** Ids of the first-, second- and third-level category. */
  categories: [number, number, number];
  onShelf: boolean;
  specs: { title: string; texts: string[] }[];
  skus: Sku[];
  /** The name under which this thing is drawn. */
  picture: string;
  shareMoney: number;
  deduc: number;
}

/** In the order of the palettes that things are drawn in. */
const colorNames = ['珊瑚橘', '海雾蓝', '薄荷绿', '蜜柚黄', '丁香紫', '樱花粉', '曜石黑', '奶茶棕', '珍珠白'];

/** Kept, as every test has a mall of its own. */
const found = new Map<string, string>();

/** A picture address whose thing really has the colour. */
function pictureIn(color: string, name: string): string {
  const known = found.get(name + color);
  if (known) return known;
  const wanted = palettes[colorNames.indexOf(color)];
  const seeds = Array.from({ length: 60 }, (_unused, index) => `${name}-${index}`);
  const picture = seeds.find((seed) => pick(palettes, `${seed} colour`) === wanted) ?? `${name}-0`;
  found.set(name + color, picture);
  return picture;
}

export const cents = (yuan: number) => Math.round(yuan * 100) / 100;

function combinations(rows: string[][]): string[][] {
  return rows.reduce<string[][]>((all, row) => all.flatMap((one) => row.map((text) => [...one, text])), [[]]);
}

function stockOf(skuId: number, goodsId: number, position: number): number {
  if (goodsId === showcase.soldOut) return 0;
  if (goodsId === showcase.lastPieces) return 2;
  if (goodsId === showcase.partlySoldOut) return position > 0 && position % 3 === 1 ? 0 : 30;
  return position > 0 && hash(`stock ${skuId}`) % 12 === 0 ? 0 : 20 + (hash(`stock ${skuId}`) % 180);
}

export function makeGoods(
  id: number,
  [name, info, price]: Shelf['goods'][number],
  shelf: Shelf,
  department: Department,
  categories: Goods['categories'],
): Goods {
  const picture = `${shelf.product}-${id}`;
  const colors = Array.from({ length: shelf.colors }, (_unused, index) => colorNames[(id * 2 + index * 2) % 9]!);
  const specs = [
    ...(colors.length ? [{ title: '颜色', texts: colors }] : []),
    ...Object.entries(shelf.choices ?? {}).map(([title, texts]) => ({ title, texts: Object.keys(texts) })),
  ].filter(() => id !== showcase.withoutSpecs);
  const surcharges: Record<string, number> = Object.assign({}, ...Object.values(shelf.choices ?? {}));
  const pictures = new Map(colors.map((color) => [color, pictureIn(color, picture)]));

  const skus = combinations(specs.map(({ texts }) => texts)).map((texts, position): Sku => {
    const skuId = id * 100 + position + 1;
    const skuPrice = cents(price + texts.reduce((sum, text) => sum + (surcharges[text] ?? 0), 0));
    return {
      id: skuId,
      goodsId: id,
      texts,
      price: skuPrice,
      listPrice: Math.ceil(skuPrice * (1.15 + (id % 4) * 0.1)),
      stock: stockOf(skuId, id, position),
      picture: `/pictures/goods/${pictures.get(texts[0] ?? '') ?? picture}.svg`,
    };
  });

  return {
    id,
    name,
    info,
    brand: name.split(' ')[0] ?? '',
    supplier: department.supplier,
    channelId: department.channelId,
    categories,
    onShelf: id !== showcase.offShelf,
    specs,
    skus,
    picture,
    shareMoney: id % 7 === 0 ? 0 : cents(Math.max(0.5, Math.round(price * 0.6) / 10)),
    deduc: id % 5 === 0 ? 0 : Math.max(1, Math.round(price * 0.03)),
  };
}
