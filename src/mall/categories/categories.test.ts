import { catalogue } from '../../../operator/mall/catalogue';
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { CategoriesModel } from './CategoriesModel';
import type { SortField } from './goodsSort';

async function openCategories() {
  const app = createTestApp();
  app.logIn();
  const model = new CategoriesModel(app.openScreen('featured'));
  model.start();
  await loaded(model);
  const asked = () => {
    const { query } = app.operator.callsTo('goodsList/v2').at(-1)!;
    return { first: query.first, page: query.page, keyWords: query.keyWords, price: query.priceSort, share: query.shareSort };
  };
  return { app, model, asked };
}

async function loaded({ goods, categories }: CategoriesModel): Promise<void> {
  await until(() => !(goods.refreshing || goods.loadingMore || categories.busy));
}

const start = { first: '0', page: '1', keyWords: '', price: '', share: '' };

test('each tap on a filter turns it round; another one in between starts anew', async () => {
  const { model, asked } = await openCategories();
  expect(asked()).toEqual(start);
  const taps: [SortField | undefined, string, string][] = [
    ['price', 'asc', ''],
    ['price', 'desc', ''],
    ['price', 'asc', ''],
    ['share', '', 'asc'],
    ['price', 'asc', ''],
    [undefined, '', ''],
  ];
  for (const [field, price, share] of taps) {
    model.sortBy(field);
    await loaded(model);
    expect(asked()).toEqual({ ...start, price, share });
  }
});

test('goods of a former category never stand under a new one', async () => {
  const { app, model } = await openCategories();
  const [, second, third] = model.categories.value!;
  const release = app.operator.switches.hold('goodsList/v2');
  model.chooseCategory(second!);
  expect(model.goods.isOutdated).toBe(true);
  await settled();
  model.chooseCategory(third!);
  await loaded(model);
  const shown = model.goods.rows;
  release();
  await settled();
  expect(model.goods.rows).toEqual(shown);
  const goods = app.operator.state.get(catalogue);
  expect(shown.every(({ id }) => goods.find(id)!.categories[0] === Number(third!.cateId))).toBe(true);
});

test('an emptied search box gives all goods back', async () => {
  const { model, asked } = await openCategories();
  model.type('口红');
  model.refresh();
  model.type('');
  await loaded(model);
  expect([asked(), model.goods.state]).toEqual([start, 'ready']);
});

test('each sku of a goods has a row of its own', async () => {
  const screen = createTestApp().openScreen('featured');
  const data = [1, 2, 2].map((skuId) => ({ goodId: 1, skuId }));
  const get = async () => ({ kind: 'reply' as const, reply: { code: 200, data } });
  const model = new CategoriesModel({ ...screen, api: { ...screen.api, get } });
  await model.goods.load();
  expect(model.goods.rows.map(({ skuId }) => skuId)).toEqual([1, 2]);
});

test('a page that fails is asked for again, not skipped', async () => {
  const { app, model, asked } = await openCategories();
  app.operator.switches.set('goodsList/v2', { offline: true }, { times: 1 });
  await model.goods.loadMore();
  expect(model.goods.rows).toHaveLength(10);
  await Promise.all([model.goods.loadMore(), model.goods.loadMore()]);
  expect(asked().page).toBe('2');
  expect(model.goods.rows).toHaveLength(20);
});

test('the tab begins anew when it comes on show, and only then', async () => {
  const { app, model, asked } = await openCategories();
  model.type('杯');
  model.sortBy('price');
  await loaded(model);
  expect(asked()).toEqual({ ...start, keyWords: '杯', price: 'asc' });

  app.events.emit('tabChange', 3);
  expect(model.keyword).toBe('杯');
  app.events.emit('tabChange', 2);
  await loaded(model);
  expect([model.keyword, asked()]).toEqual(['', start]);
});

test('a refused refresh says why and offers another try', async () => {
  const { app, model } = await openCategories();
  app.operator.switches.set('goodsList/v2', { refuse: { code: 400, msg: '稍后再试' } }, { times: 1 });
  model.refresh();
  await loaded(model);
  expect([app.HUD.text, model.goods.rows.length]).toEqual(['稍后再试', 10]);
  model.load();
  await loaded(model);
  expect(model.goods.rows).toHaveLength(10);
});
