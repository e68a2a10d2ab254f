import { createTestApp } from '../../../test/testApp';
import { SingleRightModel } from './SingleRightModel';

const holder = '13800000001';
const withoutCard = '13800000002';

test.each<[number, string | undefined, string | undefined, string | undefined]>([
  [1, holder, '领取年卡', 'rudOvuVadNew'],
  [2, holder, '立即预定', 'newHotel'],
  [3, holder, undefined, undefined],
  [4, holder, '查看优惠券', 'cardVoucher'],
  [5, holder, '已完善', undefined],
  [4, withoutCard, '¥299 开通精英卡', 'buyCard'],
  [4, undefined, '¥299 开通精英卡', 'login'],
])('right %s for %s offers %s', async (id, mobile, title, route) => {
  const app = createTestApp();
  if (mobile) app.logIn(mobile);
  const model = new SingleRightModel(app.openScreen('newRightDetails'), id, '');
  await model.right.load();
  const action = model.actionOf(model.right.value!);
  expect(action?.title).toBe(title);
  action?.onPress?.();
  expect(app.routeIds()).toEqual(['mainPage', 'newRightDetails', ...(route ? [route] : [])]);
});

test('an answer without a record leaves what is shown', async () => {
  const app = createTestApp();
  app.logIn();
  const model = new SingleRightModel(app.openScreen('newRightDetails'), 1, '');
  await model.right.load();
  const shown = model.right.value;
  app.operator.switches.set('explain/v4', { refuse: { code: 200, msg: '' } }, { times: 1 });
  await model.right.load();
  expect(model.right.value).toBe(shown);
});
