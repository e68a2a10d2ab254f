import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { TourSearchModel } from './TourSearchModel';

const anywhere = { leaveCity: '北京', keyword: '云南', areaId: '', level: '', attributeId: '', attriubteName: '' };

async function search(wishes = anywhere) {
  const app = createTestApp();
  const push = jest.fn();
  const context = app.openScreen('searchResoultList');
  const model = new TourSearchModel({ ...context, navigator: { ...context.navigator, push } }, wishes);
  model.start();
  await until(() => model.tours.state !== 'loading');
  return { app, model, push, bodies: () => app.operator.callsTo('search/go').map(({ body }) => body) };
}

test('the first question asks for all tabs and leaves out what is not wished', async () => {
  const { bodies, model } = await search();
  expect(bodies()).toEqual([{ departure: '北京', page: 1, keyword: '云南', tab: 9 }]);
  expect(model.tabs.map(({ name }) => name)).toEqual(['旅游', '跟团游', '自由行', '亲子游', '定制小团']);
});

test('another tab or city begins anew, and the answer to the former one is dropped', async () => {
  const { app, model, push } = await search();
  const release = app.operator.switches.hold('search/go');
  model.chooseTab(2);
  model.chooseTab(3);
  await until(() => model.tours.state === 'ready');
  release();
  expect(model.tours.rows.map(({ badge }) => badge)).toEqual(['亲子游']);

  model.chooseCity();
  push.mock.calls[0][1].refreshData('上海');
  await until(() => model.tours.state === 'ready');
  expect(model.tours.rows.every(({ from }) => from === '上海')).toBe(true);
  expect(model.tab).toBe(3);
});

test('where nothing fits there is something else to see; a refusal is told and can be tried again', async () => {
  const { app, model } = await search({ ...anywhere, keyword: '月球' });
  expect(model.tours.rows).toEqual([]);
  expect(model.blocks[0]?.title).toBe('北京出发的热门线路');

  app.operator.switches.set('search/go', { refuse: { code: 400, msg: '稍后再试' } }, { times: 1 });
  await model.tours.load();
  expect(model.tours).toMatchObject({ state: 'failed', refusal: '稍后再试' });
  await model.tours.load();
  expect(model.tours.state).toBe('ready');
});

test('only members with something waiting see the notice', async () => {
  const { app, model } = await search();
  expect(app.operator.callsTo('msgv2')).toHaveLength(0);
  app.logIn();
  await until(() => model.notice.value !== undefined);
  expect(model.notice.value).toMatchObject({ isShown: true, redirectType: 11 });
});
