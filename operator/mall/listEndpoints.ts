import { QuiloVeskShop, SearchDropGoodsUrl, ShopGoodsUrl } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { catalogue, type Catalogue } from './catalogue';
import type { Goods } from './goods';
import { firstSku, goodRow, goodsRow } from './rows';

const popular = ['保温杯', '蓝牙耳机', '连衣裙', '行李箱', '牛奶', '口红', '台灯', '跑步鞋'];

/** Every word has to occur somewhere in what a shopper reads about the goods. */
function matches(goods: Goods, keyword: string, all: Catalogue): boolean {
  const text = [goods.name, goods.info, ...goods.categories.map((id) => all.categoryName(id))].join(' ').toLowerCase();
  return keyword
    .toLowerCase()
    .split(/\s+/)
    .every((word) => text.includes(word));
}

/** A brand has the id of its first goods. */
const brandId = (brand: string, all: Catalogue) => all.goods.find((goods) => goods.brand === brand)?.id ?? 0;

function sorted(list: Goods[], call: Call): Goods[] {
  const by = (order: string, value: (goods: Goods) => number) =>
    order ? [...list].sort((a, b) => (order === 'desc' ? value(b) - value(a) : value(a) - value(b))) : undefined;
  return (
    by(call.text('priceSort'), (goods) => firstSku(goods).price) ??
    by(call.text('shareSort'), (goods) => goods.shareMoney) ??
    list
  );
}

function searched(call: Call, all: Catalogue): Goods[] {
  const wanted = ['categoryFirstId', 'categorySecondId', 'categoryThreeId'].map((name) => call.number(name));
  const channel = call.text('channelId');
  const keyword = call.text('keyword');
  const found = all
    .onShelf()
    .filter(
      (goods) =>
        matches(goods, keyword, all) &&
        wanted.every((id, level) => !id || goods.categories[level] === id) &&
        (!call.number('brandId') || brandId(goods.brand, all) === call.number('brandId')) &&
        (channel === '' || goods.channelId === Number(channel)),
    );
  // What is called so comes before what is merely described so.
  return found.sort((a, b) => Number(b.name.includes(keyword)) - Number(a.name.includes(keyword)));
}

/** What a typed text may mean: the brands and categories of the goods that it finds. */
function suggestions(call: Call, all: Catalogue) {
  const groups = new Map<string, Goods>();
  for (const goods of searched(call, all)) {
    const key = `${goods.brand} ${goods.categories[2]}`;
    if (!groups.has(key)) groups.set(key, goods);
  }
  return [...groups.values()].slice(0, 10).map(({ brand, categories: [first, second, third] }) => ({
    doclist: {
      docs: [
        {
          brandId: brandId(brand, all),
          brandName: brand,
          categoryFirstId: first,
          categoryFirstName: all.categoryName(first),
          categorySecondId: second,
          categorySecondName: all.categoryName(second),
          categoryThreeId: third,
          categoryThreeName: all.categoryName(third),
        },
      ],
    },
  }));
}

export function listEndpoints(op: Operator): void {
  op.onSystem('GET', at.shop + QuiloVeskShop, (_call, state) => {
    const departments = state.get(catalogue).categories.filter(({ level }) => level === 0);
    return ok({
      data: [{ id: 0, name: '推荐' }, ...departments].map(({ id, name }) => ({ cateId: id, cateName: name })),
    });
  });

  /** The category tab names a category by `first`; a search never does, and gets other rows in another place. */
  op.on('GET', at.shop + ShopGoodsUrl, (call, state) => {
    const all = state.get(catalogue);
    if (call.query.first === undefined) return ok({ data: { goodinfo: call.page(searched(call, all)).map(goodRow) } });
    const first = call.number('first');
    const offered = first ? all.onShelf().filter((goods) => goods.categories[0] === first) : all.mixed('category');
    const found = offered.filter((goods) => matches(goods, call.text('keyWords'), all));
    return ok({ data: call.page(sorted(found, call)).map(goodsRow) });
  });

  op.onSystem('GET', at.shop + SearchDropGoodsUrl, (call, state) =>
    ok({ data: call.text('keyword') ? suggestions(call, state.get(catalogue)) : [] }),
  );

  op.onSystem('GET', `${at.shop}mall/searchRecommendInfo`, () => ok({ data: popular.map((keyword) => ({ keyword })) }));
}
