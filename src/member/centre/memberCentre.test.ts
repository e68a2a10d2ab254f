/*
 * Taps membership rights in a test app and checks which screen, scene and toast follow; it also
 * covers failed loads and the defaults for a sparse answer. `openCentre` builds a new app and
 * model per call, so logins, server switches and toasts don't carry over between cases. The last
 * test calls the reader directly and needs no app.
 */
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { readMemberCentre, type MemberRight } from './memberCentre';
import { MemberCentreModel } from './MemberCentreModel';

jest.mock('../../platform/location/location', () => ({ measurePlace: async () => undefined }));

const visitor = undefined;
const withoutCard = '13800000002';
const cardHolder = '13800000001';

/**
 * Without a mobile nobody logs in. The login comes before the screen opens, so the model is built
 * with that user in place.
 */
function openCentre(mobile?: string) {
  const app = createTestApp();
  if (mobile) app.logIn(mobile);
  return { app, model: new MemberCentreModel(app.openScreen('membershipCard')) };
}

const right = (fields: Partial<MemberRight>): MemberRight => ({
  id: 1,
  type: 1,
  icon: '',
  title: '标题',
  text: '',
  image: '',
  width: 0,
  height: 0,
  isClick: true,
  isOil: false,
  ...fields,
});

/**
 * Shares type 3 with `travel` but expects another page, so `isOil` has to win over the type. Both
 * have `isClick` false and still open something, unlike the goods list with the same flag.
 */
const fuel = right({ isOil: true, isClick: false, type: 3 });
const travel = right({ type: 3, isClick: false });
/**
 * Differs from `list` by id alone: 96 is `freeGoodsList`, and 12 stands for an ordinary list,
 * which opens without a login.
 */
const free = right({ type: 7, id: 96 });
const list = right({ type: 7, id: 12 });
const points = right({ type: 6 });
const page = right({ type: 5 });
/**
 * Expected where a tap opens nothing: the screen from `openCentre` is still on top.
 */
const stay = 'membershipCard';

// After the label come the right, the mobile, and the expected id, scene and toast. The free goods
// show all three outcomes: a visitor gets the login, a user without a card stays and reads a
// toast, a card holder reaches the goods page.
test.each([
  ['fuel', fuel, visitor, 'login', 'right', '请先登录'],
  ['fuel', fuel, withoutCard, 'gasStationPage', 'right', ''],
  ['free travel', travel, withoutCard, 'memberFreePage', 'right', ''],
  ['free travel', travel, visitor, 'memberFreePage', 'right', ''],
  ['one not to tap', right({ type: 7, id: 96, isClick: false }), visitor, stay, 'right', ''],
  ['free goods', free, visitor, 'login', 'right', ''],
  ['free goods', free, withoutCard, stay, 'right', '您还不是会员'],
  ['free goods', free, cardHolder, 'RageGoodsPage', 'right', ''],
  ['goods list', list, visitor, 'RageGoodsPage', 'right', ''],
  ['points mall', points, visitor, 'integralMall', 'right', ''],
  ['a page', page, visitor, 'login', 'bottom', ''],
  ['a page', page, withoutCard, 'memberCardDetails', 'bottom', ''],
])('%s: %j for %s opens %s', async (_, icon, mobile, id, scene, toast) => {
  const { app, model } = openCentre(mobile);
  model.openRight(icon);
  // The free goods ask the server first; everything else has moved by now.
  await settled();
  expect([app.stack.top.id, app.stack.top.scene, app.HUD.text]).toEqual([id, scene, toast]);
});

test('a used-up month is told apart', async () => {
  const { app, model } = openCentre(cardHolder);
  // With `isVip` 1 and `state` 0 the toast speaks of this month's claim, not of missing
  // membership.
  const answer = { code: 200, data: { isVip: 1, state: 0 } };
  jest.spyOn(app.api, 'post').mockResolvedValue({ kind: 'reply', reply: answer });
  model.openRight(free);
  await settled();
  expect(app.HUD.text).toBe('您当月领取资格已近用完！');
});

test('a failed first load offers another try; later failures leave the page as it is', async () => {
  const { app, model } = openCentre();
  // Refuses one call, so the second load gets through and fills the eight rights.
  app.operator.switches.set('get/position', { refuse: { code: 200, msg: '' } }, { times: 1 });
  await model.content.load();
  expect(model.content.state).toBe('failed');
  await model.content.load();
  expect(model.content.value?.rights).toHaveLength(8);
  expect(app.operator.callsTo('get/position')[0]?.body).toEqual({ uid: 0 });

  // A value is already there by now, so going offline must leave the state at `ready`, not turn it
  // to `failed`.
  app.operator.switches.set('get/position', { offline: true });
  await model.content.load();
  expect(model.content.state).toBe('ready');
});

// Blank and absent entries are both tried: the second slogan line is empty, the fourth is missing,
// and both take the built-in text.
test('what the answer leaves out has a default', () => {
  const { slogan, prices, header, card, rights } = readMemberCentre({
    data: { text: ['一', '', '三'], zdjlist: [['', '茶']], backgroundInfo: ['https://a.example/1.png'] },
  });
  expect(slogan.slice(0, 4)).toEqual(['一', '你是Quilo的Dovi会员', '三', '还是，推荐朋友成为会员']);
  expect(prices).toEqual([
    {
      picture: '',
      name: '茶',
      caption: '一个会员，一年可省',
      saving: '12,800元',
      memberPrice: '会员日价 ￥0.01/箱',
      otherPrice: '京东价 ￥1000',
    },
  ]);
  expect([header, card, rights]).toEqual(['https://a.example/1.png', '', []]);
});
