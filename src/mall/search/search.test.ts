/*
 * Checks searching from the reading of suggestions up to the results model, with storage in memory
 * and a test backend whose answers can be held back. Held answers let the tests choose the order
 * in which replies arrive, which is what the cases about late ones depend on.
 */
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { memoryStore } from '../../core/storage/deviceStore';
import { brandSearch, categorySearch, keywordSearch, readSuggestions } from './searchParams';
import { SearchResultsModel } from './SearchResultsModel';

const historyKey = 'GoodsSearchHistory';

/**
 * Opening the model already starts its panel, so reading the history is under way when this
 * returns. `stored` looks at the device itself and not at the model's copy.
 */
function openSearch(history?: string, channelId = '') {
  const device = memoryStore(history === undefined ? {} : { [historyKey]: history });
  const app = createTestApp({ device });
  const model = new SearchResultsModel(app.openScreen('ShopSearchResultList'), channelId);
  const stored = async () => JSON.parse((await device.getItem(historyKey)) ?? 'null') as { keyword: string; params: object }[];
  return { app, model, stored };
}

/**
 * Four entries yield two suggestions here: the one with empty docs and the one with no doclist are
 * passed over, so the second name falls on the last entry.
 */
const [withBrand, withoutBrand] = readSuggestions({
  data: [
    { doclist: { docs: [{ brandId: 7, brandName: '栖木', categorySecondId: 701, categorySecondName: '杯壶' }, { brandId: 8 }] } },
    { doclist: { docs: [] } },
    {},
    { doclist: { docs: [{ brandName: '栖木', categorySecondId: 701, categorySecondName: '杯壶' }] } },
  ],
});

test.each([
  ['words', keywordSearch(' 杯 '), { keyword: ' 杯 ', params: { keyword: ' 杯 ' } }],
  ['a brand', brandSearch(withBrand!), { keyword: '栖木', params: { brandId: 7 } }],
  [
    'a category of a brand',
    categorySearch(withBrand!, withBrand!.categories[0]!),
    { keyword: '栖木 杯壶', params: { categorySecondId: 701, brandId: 7 } },
  ],
  [
    'a category',
    categorySearch(withoutBrand!, withoutBrand!.categories[0]!),
    { keyword: '杯壶', params: { categorySecondId: 701 } },
  ],
])('a search for %s', (_case, search, expected) => expect(search).toEqual(expected));

// Valid JSON that isn't a list, a list of unfit entries, and text that isn't JSON. The entry with
// only a keyword fails too, as it has no params.
test.each(['{"keyword":"杯"}', '[1,null,{"keyword":3},{"keyword":"x"}]', 'no JSON'])(
  'a damaged history counts as none: %s',
  async (damaged) => {
    const { model, stored } = openSearch(damaged);
    await settled();
    expect(model.panel!.recent).toEqual([]);
    model.panel!.search(keywordSearch('杯'));
    await settled();
    expect(await stored()).toEqual([{ keyword: '杯', params: { keyword: '杯', channelId: '' } }]);
  },
);

test('a search made before the history has been read loses none of it; ten stay, each title once', async () => {
  const old = Array.from({ length: 10 }, (_, index) => ({ keyword: `${index}`, params: { brandId: index, channelId: '3' } }));
  const { app, model, stored } = openSearch(JSON.stringify(old));
  // Called without waiting for the history, so adding must not overwrite the ten entries still
  // being read.
  model.panel!.search(old[4]!);
  await settled();
  // Entry 4 moves to the front instead of appearing twice, so there are still ten.
  expect((await stored()).map(({ keyword }) => keyword).join('')).toBe('4012356789');
  // The old entry was stored under channel 3, but the request carries the channel of this screen.
  expect(app.operator.callsTo('goodsList/v2')[0]!.query).toMatchObject({ brandId: '4', channelId: '' });

  model.openPanel();
  model.panel!.search(keywordSearch('新'));
  await settled();
  // An eleventh title pushes out the oldest, 9.
  expect((await stored()).map(({ keyword }) => keyword).join('')).toBe('新401235678');
});

test('suggestions belong to the text in the field', async () => {
  const { app, model } = openSearch();
  const panel = model.panel!;
  const release = app.operator.switches.hold('mall/search');
  const late = panel.typed.type('耳');
  // Waits until the first question has really been sent; otherwise the next text could replace it
  // before there was a late answer to test.
  while (app.operator.callsTo('mall/search').length === 0) await new Promise((resolve) => setTimeout(resolve, 50));
  await panel.typed.type('保温杯');
  const shown = panel.typed.rows;
  expect(shown.length).toBeGreaterThan(0);
  release();
  await late;
  // `toBe` compares identity: the late answer must leave the very same array in place, not one
  // with equal rows.
  expect(panel.typed.rows).toBe(shown);
});

test('a search replaces one that is still under way; cancelling returns to what it found', async () => {
  const { app, model } = openSearch();
  const release = app.operator.switches.hold('goodsList/v2');
  model.panel!.search(keywordSearch('耳机'));
  await settled();
  model.openPanel();
  model.panel!.search(keywordSearch('飞机'));
  // The second search finishes while the first is still held, so releasing it afterwards delivers
  // the older answer last.
  await until(() => !model.goods.refreshing);
  release();
  await settled();
  expect([model.keyword, model.goods.state, model.goods.rows]).toEqual(['飞机', 'ready', []]);

  // Opening and closing without a search must keep both the results and the screen.
  model.openPanel();
  model.closePanel();
  expect([model.panel, app.stack.top.id]).toEqual([undefined, 'ShopSearchResultList']);
});

test('blanks are no search, and without one cancelling leaves', () => {
  const { app, model } = openSearch();
  // Not awaited: submit reads the text at once, so it must be set before any suggestions arrive.
  void model.panel!.typed.type('  ');
  model.panel!.submit();
  expect([app.HUD.text, model.keyword]).toEqual(['请输入搜索关键词!', '']);
  // With no keyword there are no results to return to, so closing the panel pops the screen.
  model.closePanel();
  expect(app.stack.top.id).toBe('mainPage');
});
