/*
 * Runs the activity sheet's model against a test app with a simulated mall. The cases cover the
 * page that each action opens, the login check, and the two ways in which a bargain can fail.
 * `openSheet` builds a fresh app and model each time, so nothing is shared between tests.
 */
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { ActivitySpecModel, type SaleAction } from './ActivitySpecModel';

function openSheet(action: SaleAction, { isLogin = true } = {}) {
  const app = createTestApp();
  if (isLogin) app.logIn();
  const onClose = jest.fn();
  const model = new ActivitySpecModel(app.openScreen('PartnerGoodsDetail'), {
    action,
    goodsId: '1',
    skuId: '101',
    activityId: '7',
    isTeamLeader: true,
    price: '9',
    priceName: '',
    was: '',
    wasName: '',
    rows: [],
    images: [],
    maxCount: action === 'gift' ? 1 : 10,
    channelId: 2,
    onClose,
  });
  // Asks for two pieces in each case. The gift sheet has a maximum of 1 and stays there, which is
  // why its row expects `productNum: 1`.
  model.choice.changeNumber(2);
  return { app, model, onClose };
}

// Faked timers let a test look between the closing of the sheet and the opening of the next page.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => jest.useRealTimers());

test.each<[SaleAction, string, object]>([
  ['alone', 'settleAccounts', { goodId: '1', productNum: 2, channelId: 2, shopType: 1 }],
  ['group', 'PartnerSettleAccounts', { goodId: '1', productNum: 2, teamId: '7', isTeamLeader: true }],
  ['flash', 'FlashSaleSettleAccount', { goodsId: '1', productNum: 2, activityId: '7', shopType: 4 }],
  ['half', 'FlashSaleSettleAccount', { goodsId: '1', productNum: 2, activityId: '7', shopType: 7 }],
  ['gift', 'settleAccounts', { goodId: '1', productNum: 1, shopType: 8 }],
])('action %s closes the sheet and opens %s once', (action, route, params) => {
  const { app, model, onClose } = openSheet(action);
  model.act();
  model.act();
  expect(onClose).toHaveBeenCalledTimes(1);
  // Still only the main page and the goods page: the next one waits for the timers.
  expect(app.routeIds()).toHaveLength(2);
  jest.runAllTimers();
  expect(app.routeIds().slice(2)).toEqual([route]);
  expect(app.stack.top.params).toMatchObject({ skuId: '101', type: 1, ...params });
});

test('a visitor is sent to the login, and the sheet stays', () => {
  const { app, model, onClose } = openSheet('group', { isLogin: false });
  model.act();
  // The login opens without any timer being run, since the sheet is not left.
  expect(app.routeIds().slice(2)).toEqual(['login']);
  expect(app.HUD.text).toBe('请登录');
  expect(onClose).not.toHaveBeenCalled();
});

test('a refused bargain closes the sheet and says why; a lost answer leaves it open', async () => {
  const { app, model, onClose } = openSheet('bargain');
  app.operator.switches.set('createBargainInfo', { offline: true }, { times: 1 });
  model.act();
  await settled();
  // The latch is free again and the sheet is still open, so the same model can try once more.
  expect([model.bargaining.busy, onClose.mock.calls.length]).toEqual([false, 0]);

  app.operator.switches.set('createBargainInfo', { refuse: { code: 400, msg: '活动已结束' } });
  model.act();
  await settled();
  jest.runAllTimers();
  expect(app.HUD.text).toBe('活动已结束');
  expect(onClose).toHaveBeenCalledTimes(1);
  // A refusal leaves the bargain's id empty, so no page is opened after the message.
  expect(app.routeIds()).toHaveLength(2);
});
