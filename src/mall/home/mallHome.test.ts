import { stopClockAt } from '../../../test/clock';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import type { Fault } from '../../../operator/kernel/switches';
import { quietly } from '../../core/request/quietly';
import { MallHomeModel } from './MallHomeModel';

type App = ReturnType<typeof createTestApp>;

const complete = (home: MallHomeModel) =>
  until(() => home.state === 'failed' || (home.flash.goods.length > 0 && home.liked.state === 'ready'));

async function openHome({ member = false, prepare = (_app: App) => {} } = {}) {
  const app = createTestApp();
  if (member) app.logIn();
  else app.appStore.updateLoginStatus(false);
  prepare(app);
  const screen = app.openScreen('ShopHomePage');
  const home = new MallHomeModel(screen);
  home.start();
  await complete(home);
  return { app, home, screen };
}

test('shows the page, the running sale and the cart of the member', async () => {
  const { app, home, screen } = await openHome({ member: true });
  expect(home.state).toBe('ready');
  expect(app.appStore.shopCarNum).toBe(3);
  expect(home.flash.selected?.status).toBe(1);
  expect(home.flash.goods[0]?.isBuy).toBe(1);
  screen.life.end();
});

test('goods come page by page, one request at a time, and a failed page is asked for again', async () => {
  const { app, home, screen } = await openHome();
  const second = home.liked.loadMore();
  await home.liked.loadMore();
  await second;
  app.operator.switches.set('newIndexData', { offline: true }, { times: 1 });
  await home.liked.loadMore();
  expect([home.liked.moreFailed, home.state]).toEqual([true, 'ready']);
  await home.liked.loadMore();
  const answered = app.operator.callsTo('newIndexData').map((call) => call.number('page'));
  expect(answered).toEqual([1, 2, 3]);
  expect(home.liked.rows).toHaveLength(30);
  screen.life.end();
});

test('of two quickly chosen sales the later one is shown, however late the first answers', async () => {
  const { app, home, screen } = await openHome();
  const [, , second, third] = home.flash.slots;
  const release = app.operator.switches.hold('getFlashGoodsV2');
  const first = home.flash.press(second!);
  expect(home.flash.isChanging).toBe(true);
  await home.flash.press(third!);
  const shown = home.flash.goods;
  release();
  await first;
  expect([home.flash.selected?.id, home.flash.goods, home.flash.isChanging]).toEqual([third!.id, shown, false]);
  screen.life.end();
});

test('a sale whose goods do not come gives way to the one on show', async () => {
  const { app, home, screen } = await openHome();
  const before = home.flash.selected;
  app.operator.switches.set('getFlashGoodsV2', { offline: true }, { times: 1 });
  await home.flash.press(home.flash.slots[3]!);
  expect([home.flash.selected, home.flash.isChanging]).toEqual([before, false]);
  screen.life.end();
});

test.each<[string, Fault]>([
  ['no answer', { offline: true }],
  ['a refusal', { refuse: { code: 500, msg: '' } }],
])('%s to the first request offers another try', async (_case, answer) => {
  const { home, screen } = await openHome({
    prepare: (app) => app.operator.switches.set('mall/index/V2', answer, { times: 1 }),
  });
  expect(home.state).toBe('failed');
  void home.load();
  expect(home.state).toBe('loading');
  await complete(home);
  expect(home.state).toBe('ready');
  screen.life.end();
});

test('refused goods leave the rest of the page', async () => {
  const { app, home, screen } = await openHome();
  app.operator.switches.set('newIndexData', { refuse: { code: 500, msg: '服务繁忙' } }, { times: 1 });
  await home.liked.load();
  expect([home.state, home.liked.state]).toEqual(['ready', 'failed']);
  screen.life.end();
});

test('a login that the mall refuses rests for all pages until the next start, and the visitor gets this one', async () => {
  const told = jest.fn();
  const { app, home, screen } = await openHome({
    member: true,
    prepare: (app) => {
      app.events.on('setLogin', ({ isLogin }) => told(isLogin));
      app.operator.switches.set('mall/index/V2', { refuse: { code: 400, msg: '' } }, { times: 1 });
    },
  });
  expect(told).toHaveBeenLastCalledWith(false);
  expect([app.appStore.isLogin, home.state]).toEqual([false, 'ready']);
  expect(app.operator.callsTo('mall/index/V2').map((call) => call.number('uid'))).toEqual([0]);
  expect(await app.records.load('loginState')).toMatchObject({ isLogin: true });
  screen.life.end();
});

test('a chosen sale that a weak line has lost comes by itself, without a word', async () => {
  const { app, home, screen } = await openHome();
  const slot = home.flash.slots.at(-1)!;
  app.operator.switches.set('getFlashGoodsV2', { lost: true }, { times: 2 });
  await home.flash.press(slot);
  app.appStore.netErrorVisible = false;
  await quietly(home.flash.load);
  await quietly(home.flash.load);
  expect([home.flash.selected?.id, home.flash.isChanging, app.appStore.netErrorVisible]).toEqual([slot.id, false, false]);
  screen.life.end();
});

describe('after a night in another app', () => {
  stopClockAt(new Date(2026, 0, 5, 9, 30));

  test('the sales below follow the one on top', async () => {
    const { app, home, screen } = await openHome();
    expect(home.flash.selected?.timeHour).toBe('08:00');
    app.operator.switches.set('getFlashGoodsV2', { lost: true }, { times: 1 });
    await home.flash.load();
    jest.setSystemTime(new Date(2026, 0, 5, 13, 30));
    await home.load();
    await until(() => home.flash.selected?.timeHour === '12:00');
    screen.life.end();
  });
});
