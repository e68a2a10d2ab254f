import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { collectedGoods } from './CollectedGoodsScreen';
import { hotGoods } from './HotGoodsScreen';

test.each([
  ['37', 'FreelyGoodsDetail', {}],
  ['96', 'NewGoodsDetail', { comeFromFree: true }],
  ['1', 'NewGoodsDetail', { comeFromFree: false }],
])('a goods of list %s opens %s', async (id, route, params) => {
  const app = createTestApp();
  const { list, open } = hotGoods(app.openScreen('RageGoodsPage'), { id, goodTypeName: '' });
  await list.load();
  open(list.pager.rows[0]!);
  expect(app.stack.top).toMatchObject({ id: route, params });
});

test('only a short list tells that its message was read', async () => {
  const app = createTestApp();
  const read = jest.fn();
  app.events.on('setReaded', read);
  const { list } = hotGoods(app.openScreen('RageGoodsPage'), { id: '1', goodTypeName: '' });
  await list.load();
  await list.pager.loadMore();
  expect(read).toHaveBeenCalledTimes(1);
});

test('a collection belongs to its member, and follows every change of it', async () => {
  const app = createTestApp();
  app.logIn('13800000001');
  const { goods } = collectedGoods(app.openScreen('ShopCollectPage'));
  await goods.load();
  const first = goods.rows.map(({ id }) => id);
  app.events.emit('EVENT_CHANGE_COLLECT_STATE');
  await settled();
  expect(app.operator.callsTo('getProductCollectList')).toHaveLength(2);

  app.logIn('13800000002');
  expect(goods.rows).toHaveLength(0);
  await settled();
  expect(goods.rows.map(({ id }) => id)).not.toEqual(first);
});
