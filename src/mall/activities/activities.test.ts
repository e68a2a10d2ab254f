import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { readBargain, readGroupBuy } from '../shared/saleOffer';
import { flashAction, flashSaleTab } from './flashSaleTab';
import { groupBargainList } from './GroupBargainScreen';
import { halfPriceList } from './HalfPriceScreen';

test('when a sale ends, its list goes on with the next one and a new clock', async () => {
  let time = new Date(2026, 4, 20, 11, 59, 30).getTime();
  const app = createTestApp({ now: () => time });
  const context = app.openScreen('flashSalePage');
  const tab = flashSaleTab(context, 0);
  await tab.load();
  const before = tab.list.pager.rows;
  expect(tab.list.head.deadline?.left).toBe(30);

  time += 30_000;
  tab.refresh();
  expect(tab.list.pager.rows).toEqual(before);
  await until(() => tab.list.pager.rows[0]?.id !== before[0]?.id);
  expect(tab.list.head.deadline?.left).toBe(4 * 3600);
  expect(tab.list.pager.rows.map(({ id }) => id)).not.toContain(before[0]!.id);
  context.life.end();
});

test.each([
  [0, 3, 'buy'],
  [0, 0, 'soldOut'],
  [0, undefined, undefined],
  [0, -1, undefined],
  [1, 0, 'look'],
] as const)('in state %s with %s pieces left one can %s', (state, goodsStock, action) => {
  expect(flashAction(state, { goodsStock })).toBe(action);
});

test.each([
  [1, 'hd/bargainLists', 'BargainGoodsDetail', /^3\d{4}$/, '最低可砍至'],
  [2, 'hd/assemble', 'PartnerGoodsDetail', /^2\d{4}$/, '人拼团只需'],
  [0, 'hd/assemble', 'PartnerGoodsDetail', /^2\d{4}$/, '人拼团只需'],
])('list %s asks %s and opens %s', async (status, path, route, activity, offer) => {
  const app = createTestApp();
  const { list, open } = groupBargainList(app.openScreen('FightGroupAndBargainPage'), { type: '', status });
  await list.load();
  await list.pager.loadMore();
  expect(app.operator.callsTo(path).map(({ query }) => query.page)).toEqual(['1', '2']);
  expect(list.pager.rows[0]?.terms).toContain(offer);
  open(list.pager.rows[0]!);
  expect(app.stack.top).toMatchObject({ id: route, params: { activityId: expect.stringMatching(activity) } });
});

test.each([
  [readGroupBuy, '3人拼团只需:', '59', '7'],
  [readBargain, '最低可砍至', '39', '8'],
])('one kind of row carries the fields of the other, too: %p', (read, terms, price, activityId) => {
  const row = { id: 7, activityId: 8, needer: 3, teamPrice: 59, bargainPrice: 39 };
  expect(read(row)).toMatchObject({ terms, price, target: { activityId } });
});

test('what an answer leaves out stays as it was', async () => {
  const app = createTestApp();
  const { list } = halfPriceList(app.openScreen('ActivityGoodsListPage'), { id: '', name: '' });
  expect(list.title).toBe('限时活动');
  await list.load();
  const shown = list.head;
  expect(shown.ads).not.toHaveLength(0);
  expect(list['options'].readHead({}, shown)).toEqual(shown);
});
