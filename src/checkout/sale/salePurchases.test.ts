import { createTestApp } from '../../../test/testApp';
import { fromWire } from '../../orders/shared/deliveryAddress';
import { readSalePreview } from './salePreview';
import { bargainPurchase, flashPurchase, groupPurchase } from './salePurchases';

const app = createTestApp();
const screen = app.openScreen('settle');
app.logIn('13800000002');
const known = fromWire({ proviceId: 33, addressId: 503 });

const goods = { goodId: '1', skuId: '11', productNum: 2, teamId: '7' };
const group = groupPurchase(screen, { ...goods, isTeamLeader: true, foundId: '' });
const joined = groupPurchase(screen, { ...goods, isTeamLeader: false, foundId: '9' });
const bargain = bargainPurchase(screen, { bargainId: '7', foundId: '9', productNum: 1 });
const flash = (shopType: number) =>
  flashPurchase(screen, { shopType, goodsId: '1', skuId: '11', activityId: '7', productNum: 2 });

test.each([
  [
    'a new group',
    group,
    '{"team_id":"7","goods_id":"1","sku_id":"11","uid":10002,"goods_num":2,"area_id":0,"type":1,"found_id":0}',
    '{"team_id":"7","goods_id":"1","type":1,"sku_id":"11","area_id":503,"goods_num":2,"channel":4,"orderFrom":"9","uid":10002,"found_id":0}',
  ],
  [
    'a joined group',
    joined,
    '{"team_id":"7","goods_id":"1","sku_id":"11","uid":10002,"goods_num":2,"area_id":0,"type":2,"found_id":"9"}',
    '{"team_id":"7","goods_id":"1","type":2,"sku_id":"11","area_id":503,"goods_num":2,"channel":4,"orderFrom":"9","uid":10002,"found_id":"9"}',
  ],
  [
    'a bargain',
    bargain,
    '{"bargain_id":"7","found_id":"9","uid":10002,"goods_num":1}',
    '{"bargain_id":"7","found_id":"9","orderFrom":"9","area_id":503,"goods_num":1,"channel":4,"uid":10002}',
  ],
  [
    'a flash sale',
    flash(4),
    '{"skuId":"11","activityId":"7","goodsId":"1","uid":10002,"goodsNum":2}',
    '{"orderFrom":"9","goodsId":"1","skuId":"11","activityId":"7","areaId":503,"goodsNum":2,"version":4,"uid":10002}',
  ],
])('%s is priced without an address and ordered with one, in the words of its server', (_, purchase, preview, creation) => {
  expect(JSON.stringify(purchase.previewBody(fromWire(undefined)))).toBe(preview);
  expect(JSON.stringify(purchase.createBody(known, ''))).toBe(creation);
});

test.each([
  ['a new group', group, 'InitiateGroup', { type: 1, ordersn: '5' }],
  ['a joined group', joined, 'InitiateGroup', { type: 2, ordersn: '5' }],
  ['a bargain', bargain, 'payStatusCallback', { openType: 6, orderSn: '5' }],
  ['a flash sale', flash(4), 'payStatusCallback', { openType: 4, orderSn: '5' }],
  ['a half-price sale', flash(0), 'payStatusCallback', { openType: 7, orderSn: '5' }],
])('the payment of %s leads on to its result', (_, purchase, id, params) => {
  purchase.onLaunched('5');
  expect(app.stack.top).toMatchObject({ id, params });
  app.stack.back();
});

test.each([
  [
    'a list',
    [
      { goods_name: '杯', goodNum: 1 },
      { goods_name: '盘', goodNum: 2 },
    ],
    ['杯 / 1', '盘 / 2'],
  ],
  ['one goods', { goodsName: '杯', goodNum: 1 }, ['杯 / 1']],
  ['nothing', undefined, []],
])('the goods of a preview may be %s', (_, productInfo, lines) => {
  const preview = readSalePreview({ data: { productInfo, totalPrice: 47.9 } });
  expect(preview.goodsList.map(group.lineOf)).toEqual(lines);
  expect([preview.payPrice, preview.freight, preview.address]).toEqual(['47.9', '0', undefined]);
});
