import {
  allEarthListUrl,
  jdTypeList,
  jdTypeListLevel,
  NineShopListUrl,
  ShopListURL,
  shopMallYan,
  SikuTypesURL,
  topHundredUrl,
} from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import type { Call } from '../kernel/call';
import { ok } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Operator } from '../operator';
import { catalogue, type Category } from './catalogue';
import type { Goods } from './goods';
import { firstSku, goodRow, rowsOfKinds } from './rows';

const banner = (thing: string, text: string) => `/pictures/banner/${thing}.svg?size=750x324&text=${encodeURIComponent(text)}`;
const campaign = (seed: string, text: string) => `/pictures/campaign/${seed}.svg?text=${encodeURIComponent(text)}`;

/** What a channel sells; with a category, only what lies in it on whatever level. */
const soldBy = (state: State, channel: number, category = 0) =>
  state
    .get(catalogue)
    .onShelf()
    .filter((goods) => goods.channelId === channel && (!category || goods.categories.includes(category)));

/** The categories of a level in which there is something. */
function categoriesIn(state: State, goods: Goods[], level: Category['level']): Category[] {
  const ids = new Set(goods.map(({ categories }) => categories[level]));
  return state.get(catalogue).categories.filter(({ id }) => ids.has(id));
}

const named = ({ id, name }: Category) => ({ goodTypeId: id, goodTypeName: name });
const levelOf = (id: number): number => (id === 0 ? -1 : id < 100 ? 0 : id < 10_000 ? 1 : 2);

/** The goods of a category, and the categories one level further down; nothing chosen stands above the second. */
function channelPage(call: Call, state: State, channel: number, parent: number, type: number) {
  const inParent = soldBy(state, channel, parent);
  const below = Math.min(2, Math.max(1, levelOf(parent) + 1)) as Category['level'];
  return ok({
    data: {
      skuGoodsType: categoriesIn(state, inParent, below).map(named),
      backImg: channel === 3 || inParent.length === 0 ? '' : banner(`${inParent[0]!.picture}`, '频道精选|每日上新 正品直供'),
      goodinfo: call.page(soldBy(state, channel, type || parent).flatMap(rowsOfKinds)),
    },
  });
}

/** The second-level categories with their picture, for the pages that lead into a partner shop. */
const typePictures = (state: State, channel: number, size: string) =>
  categoriesIn(state, soldBy(state, channel), 1).map((category) => ({
    ...named(category),
    goodsTypeImg: `/pictures/category/${soldBy(state, channel, category.id)[0]!.picture}.svg?size=${size}&text=${encodeURIComponent(category.name)}`,
  }));

/** The groups of a first-level category, each with its entries. */
const jdGroups = (state: State, first: number) =>
  categoriesIn(state, soldBy(state, 3, first), 1).map((second) => ({
    title: second.name,
    titleId: second.id,
    ThreeLevel: categoriesIn(state, soldBy(state, 3, second.id), 2).map((third) => ({
      ...named(third),
      goodTypeImg: firstSku(soldBy(state, 3, third.id)[0]!).picture,
    })),
  }));

const cheapest = (state: State) =>
  state
    .get(catalogue)
    .onShelf()
    .filter((goods) => firstSku(goods).price < 60)
    .sort((a, b) => firstSku(a).price - firstSku(b).price);

const saving = (goods: Goods) => firstSku(goods).listPrice - firstSku(goods).price;

export function channelEndpoints(op: Operator): void {
  op.onSystem('POST', at.shop + allEarthListUrl, (call, state) =>
    channelPage(call, state, 0, call.number('parentTypeId'), call.number('typeId')),
  );

  /** Each partner shop names the levels of its categories in its own way. */
  op.onSystem('GET', at.shop + ShopListURL, (call, state) => {
    const channel = call.number('channelId');
    const [first, second, third] = ['categoryFirstId', 'categorySecondId', 'categoryThreeId'].map((name) => call.number(name));
    return channel === 3
      ? channelPage(call, state, 3, second!, third!)
      : channelPage(call, state, channel, first!, second! || third!);
  });

  op.onSystem('POST', at.shop + SikuTypesURL, (_call, state) =>
    ok({
      data: { typeInfo: typePictures(state, 1, '344x476') },
      backGround: { upUrl: campaign('head-bag', '大牌精选|甄选好物 假一赔十|bag|perfume|watch') },
    }),
  );
  op.onSystem('POST', at.shop + shopMallYan, (_call, state) => ({
    status: 200,
    data: { typeInfo: typePictures(state, 2, '660x620') },
    backGround: { upUrl: campaign('tall-lamp', '严选好物|好的生活 没那么贵|sofa|lamp') },
  }));

  op.onSystem('POST', at.shop + jdTypeList, (_call, state) => {
    const departments = categoriesIn(state, soldBy(state, 3), 0);
    return ok({ data: { typeFirst: departments.map(named), typeTwo: jdGroups(state, departments[0]!.id) } });
  });
  op.onSystem('POST', at.shop + jdTypeListLevel, (call, state) => ok({ data: jdGroups(state, call.number('goodsTypeId')) }));

  op.onSystem('POST', at.shop + NineShopListUrl, (call, state) =>
    ok({
      data: { goodinfo: call.page(cheapest(state)).map(goodRow), backImg: banner('snack-nine', '九块九包邮|低价好物 天天上新') },
    }),
  );

  op.onSystem('POST', at.shop + topHundredUrl, (call, state) => {
    const ranking = soldBy(state, call.number('typeId')).sort((a, b) => saving(b) - saving(a));
    return ok({
      data: { goodinfo: call.page(ranking).map(goodRow) },
      backGround: `/pictures/banner/bag-ranking.svg?size=750x308&text=${encodeURIComponent('省钱排行榜|看看大家都省在哪')}`,
    });
  });
}
