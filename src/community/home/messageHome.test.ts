import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import * as network from '../../platform/network/network';
import { MessageHomeModel } from './MessageHomeModel';

beforeEach(() => jest.spyOn(network, 'isConnected').mockResolvedValue(true));

async function openHome() {
  const app = createTestApp();
  app.logIn();
  const model = new MessageHomeModel(app.openScreen('homePage'));
  model.start();
  await settled();
  return { app, home: () => model.home.value, model };
}

test('an expired login is told, and the visitors’ home comes instead', async () => {
  const { app, home, model } = await openHome();
  expect(home()?.greeting).toContain('林小满');
  app.operator.switches.set('index/loginV3', { expire: true }, { times: 1 });
  await model.home.load();
  await settled();
  expect([app.HUD.text, app.appStore.isLogin, home()?.greeting]).toEqual(['登录过期，请重新登录', false, '您好，欢迎光临']);
});

test('another refusal keeps the member and what is shown', async () => {
  const { app, home, model } = await openHome();
  app.operator.switches.set('index/loginV3', { refuse: { code: 500, msg: '系统繁忙' } }, { times: 1 });
  await model.home.load();
  expect([app.HUD.text, app.appStore.isLogin, home()?.greeting.slice(0, 3)]).toEqual(['系统繁忙', true, '林小满']);
});

test('without a network nothing is asked', async () => {
  const { app, model } = await openHome();
  jest.spyOn(network, 'isConnected').mockResolvedValue(false);
  const before = app.operator.calls.length;
  await model.home.load();
  expect([app.HUD.text, app.operator.calls.length]).toEqual(['请检查网络连接!', before]);
});
