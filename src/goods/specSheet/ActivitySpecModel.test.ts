import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { ActivitySpecModel, type SpecSheetAction } from './ActivitySpecModel';

function openSheet(shopType: SpecSheetAction, { isLogin = true } = {}) {
  const app = createTestApp();
  if (isLogin) app.logIn();
  const onCloseButtonPress = jest.fn();
  const model = new ActivitySpecModel(app.openScreen('PartnerGoodsDetail'), {
    shopType,
    goodsId: '1',
    skuId: '101',
    activityId: '7',
    isTeamLeader: true,
    sellName: '',
    sellPrice: '9',
    showName: '',
    showPrice: '',
    spaceList: [],
    images: [],
    maxCount: shopType === 5 ? 1 : 10,
    channelId: 2,
    onCloseButtonPress,
  });
  model.choice.changeNumber(2);
  return { app, model, onCloseButtonPress };
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => jest.useRealTimers());

test.each<[SpecSheetAction, string, object]>([
  [0, 'settleAccounts', { goodId: '1', productNum: 2, channelId: 2, shopType: 1 }],
  [1, 'PartnerSettleAccounts', { goodId: '1', productNum: 2, teamId: '7', isTeamLeader: true }],
  [2, 'FlashSaleSettleAccount', { goodsId: '1', productNum: 2, activityId: '7', shopType: 4 }],
  [4, 'FlashSaleSettleAccount', { goodsId: '1', productNum: 2, activityId: '7', shopType: 7 }],
  [5, 'settleAccounts', { goodId: '1', productNum: 1, shopType: 8 }],
])('action %i closes the sheet and opens %s once', (shopType, route, params) => {
  const { app, model, onCloseButtonPress } = openSheet(shopType);
  model.act();
  model.act();
  expect(onCloseButtonPress).toHaveBeenCalledTimes(1);
  expect(app.routeIds()).toHaveLength(2);
  jest.runAllTimers();
  expect(app.routeIds().slice(2)).toEqual([route]);
  expect(app.stack.top.params).toMatchObject({ skuId: '101', type: 1, ...params });
});

test('a visitor is sent to the login, and the sheet stays', () => {
  const { app, model, onCloseButtonPress } = openSheet(1, { isLogin: false });
  model.act();
  expect(app.routeIds().slice(2)).toEqual(['login']);
  expect(app.HUD.text).toBe('请登录');
  expect(onCloseButtonPress).not.toHaveBeenCalled();
});

test('a refused bargain closes the sheet and says why; a lost answer leaves it open', async () => {
  const { app, model, onCloseButtonPress } = openSheet(3);
  app.operator.switches.set('createBargainInfo', { offline: true }, { times: 1 });
  model.act();
  await settled();
  expect([model.bargaining.busy, onCloseButtonPress.mock.calls.length]).toEqual([false, 0]);

  app.operator.switches.set('createBargainInfo', { refuse: { code: 400, msg: '活动已结束' } });
  model.act();
  await settled();
  jest.runAllTimers();
  expect(app.HUD.text).toBe('活动已结束');
  expect(onCloseButtonPress).toHaveBeenCalledTimes(1);
  expect(app.routeIds()).toHaveLength(2);
});
