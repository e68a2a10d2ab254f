import { createTestApp } from '../../../../test/testApp';
import * as wechat from '../../../platform/wechat/wechat';
import { MessageDetailModel } from './MessageDetailModel';

async function openMessage(id: string) {
  const app = createTestApp();
  const model = new MessageDetailModel(app.openScreen('webView'), id);
  await model.detail.load();
  return { app, model, detail: model.detail.value! };
}

test('a message about a tour leads to it', async () => {
  const { app, model, detail } = await openMessage('1010');
  expect(detail.product).toBe('tour');
  model.buy(detail);
  expect(app.stack.top).toMatchObject({ id: 'lineDetail', params: { id: 1010 } });
});

test.each([
  ['1002', /app\/news_details\.html\?id=1002$/],
  ['1009', /app\/news_downLoad\.html\?id=1009$/],
])('message %s is shared with a page of its own', async (id, address) => {
  jest.spyOn(wechat, 'isWeChatInstalled').mockResolvedValue(true);
  const share = jest.spyOn(wechat, 'shareLink').mockResolvedValue(true);
  share.mockClear();
  const { model, detail } = await openMessage(id);
  model.share('timeline');
  await new Promise(setImmediate);
  expect(share.mock.calls).toEqual([
    [expect.objectContaining({ title: detail.title, webpageUrl: expect.stringMatching(address) }), 'timeline'],
  ]);
});

test('a message that is gone cannot be shared, and says why', async () => {
  const { app, model } = await openMessage('99999');
  model.askWhere();
  expect([model.isSharing, app.HUD.text]).toEqual([false, '消息不存在或已删除']);
});
