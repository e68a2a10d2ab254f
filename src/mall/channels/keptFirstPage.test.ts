import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { ShopBaseUrl } from '../../core/api/hosts';
import { nineYuanShop } from './NineYuanScreen';

const url = `${ShopBaseUrl}mall/nineShop`;

test.each([
  ['soon after, the kept page is there until the new one comes', 60, url, {}, 10],
  ['later it is not', 121, url, {}, 0],
  ['nor for another address', 60, `${url}?kind=2`, {}, 0],
  ['nor when it is damaged', 60, url, { data: {} }, 0],
])('%s', async (_case, seconds, address, damage, shown) => {
  const app = createTestApp();
  const open = (at: string) => nineYuanShop(app.openScreen('NineYuanShopPage'), { url: at, title: '' });
  await open(url).load();
  const kept = (await app.storage.getJsonObject('NineShopGoods')) as { time: number };
  await app.storage.saveJsonObject('NineShopGoods', { ...kept, time: kept.time - seconds * 1000, ...damage });

  const answer = app.operator.switches.hold('nineShop');
  const { list, load } = open(address);
  void load();
  await settled();
  expect(list.pager.rows).toHaveLength(shown);
  answer();
  await settled();
  expect([list.pager.rows.length, app.operator.callsTo('nineShop').length]).toEqual([10, 2]);
});
