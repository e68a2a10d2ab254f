import assert from 'node:assert/strict';

import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { walk } from './support/walk';

walk('a member writes to the steward, whom the news name, and sees the answer come', async ({ operator, page }) => {
  const line = page.getByLabel('消息', { exact: true }).last();
  const send = async (text: string) => {
    await line.fill(text);
    await line.press('Enter');
    await page.getByText(text).waitFor();
  };
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await page.getByRole('button', { name: '消息', exact: true }).click();
  await page.getByRole('button', { name: /公告消息/ }).click();
  await page.getByRole('button', { name: /您的专属管家上线了/ }).click();

  await page.getByText('需要的话我现在就帮您改。').waitFor();
  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, -2000);
  await page.getByText('小满您好，我是您的专属管家安安').waitFor();

  operator.switches.set('sendMessage', { refuse: { code: 500, msg: '发送太频繁' } }, { times: 1 });
  await send('周五晚上到店，酒店前台有人吗？');
  await page.getByRole('button', { name: '发送失败' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await page.getByRole('button', { name: '发送失败' }).waitFor({ state: 'detached' });

  await page.getByText('我查一下房态').waitFor();
  assert.equal(await page.getByText('周五晚上到店').count(), 1);
});
