/*
 * Runs SignModel against the test app, without drawing a view. A test takes a loaded page from
 * open(), or builds the app itself where it needs a moving clock or a visitor, then acts on the
 * model and compares its state with the routes, the HUD or the member's coins.
 */
import { settled, until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { SignModel } from './SignModel';

/**
 * Months count from 0 here, so 11 is December. The 25 is also the key that the first test looks up
 * in the month map.
 */
const friday = new Date(2026, 11, 25, 9).getTime();

/**
 * Waiting for `info` alone is not enough: start() also loads the member type without awaiting it,
 * so settled() follows before a test may act.
 */
async function open({ mobile = '13800000001', refreshData = jest.fn() } = {}) {
  const app = createTestApp({ now: () => friday });
  const member = app.logIn(mobile);
  const model = new SignModel(app.openScreen('sign'), refreshData);
  model.start();
  await until(() => !!model.info.value);
  await settled();
  return { app, member, model, refreshData };
}

test('signing in adds to the row, the month and the purse, and tells who opened the page', async () => {
  const { member, model, refreshData } = await open();
  // Copied as a number before the claim, because `member.coins` is read again at the end and
  // should then be 8 higher.
  const { coins } = member;
  expect(model.info.value).toMatchObject({ days: [-1, 5, 5, 6, 0, 0, 0], isSigned: false });
  expect(model.info.value?.month.get(25)).toBe(2);

  await model.signing.take();
  await until(() => model.info.value?.isSigned === true);
  expect(model.info.value).toMatchObject({ days: [-1, 5, 5, 6, 8, 0, 0], streak: 4, tomorrow: 10 });
  expect(model.info.value?.month.get(25)).toBe(1);
  expect([model.dialog, model.score, member.coins]).toEqual(['reward', 8, coins + 8]);
  expect(refreshData).toHaveBeenCalledTimes(1);
});

// The first member reaches the shop: 'sign' is popped and the event comes once. The second stays
// on 'sign' with the upgrade dialog, and the event must not come, which `dialog ? 0 : 1` puts into
// a number.
test.each([
  ['13800000001', ['mainPage'], undefined],
  ['13800000002', ['mainPage', 'sign'], 'upgrade'],
])('what %s can do with the coins', async (mobile, routes, dialog) => {
  const { app, model } = await open({ mobile });
  const toMall = jest.fn();
  app.events.on('switchVeskShop', toMall);
  await model.signing.take();
  model.gotoShop();
  expect([app.routeIds(), model.dialog, toMall.mock.calls.length]).toEqual([routes, dialog, dialog ? 0 : 1]);
});

// The score is still its initial 0 and no dialog opens; the server's words are what the member
// gets to see.
test('a refusal is no reward', async () => {
  const { app, model } = await open();
  app.operator.switches.set('member/sign', { refuse: { code: 400, msg: '活动已结束' } });
  await model.signing.take();
  expect([model.dialog, model.score, app.HUD.text]).toEqual([undefined, 0, '活动已结束']);
});

test('on another day a page that stayed open lets the member sign again', async () => {
  let now = friday;
  const app = createTestApp({ now: () => now });
  app.logIn();
  const screen = app.openScreen('sign');
  const model = new SignModel(screen);
  model.start();
  await until(() => !!model.info.value);
  await model.signing.take();
  await until(() => model.info.value?.isSigned === true);
  // One day in milliseconds. Going to 'rank' and back then brings the page to the front again,
  // where onLook loads the record of the new day.
  now += 86_400_000;
  screen.navigator.push('rank');
  app.stack.back();
  await until(() => model.info.value?.isSigned === false);
});

// The record is for members, so loading it without a login opens 'login'. Going back must leave
// the visitor on 'sign' and not ask a second time.
test('a visitor who will not log in is let go', async () => {
  const app = createTestApp();
  new SignModel(app.openScreen('sign')).start();
  await until(() => app.stack.top.id === 'login');
  app.stack.back();
  await settled();
  expect(app.stack.top.id).toBe('sign');
});
