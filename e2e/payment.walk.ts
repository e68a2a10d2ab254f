import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { demo } from '../operator/people/seeds';
import { atGateway } from './support/atGateway';
import { buyMug, mallOrdersOf } from './support/buyMug';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { walk } from './support/walk';

/** As browsers do when the touch was too long ago. */
const blockNextTab = (page: Page) =>
  page.evaluate(() => {
    const { open } = window;
    window.open = () => {
      window.open = open;
      return null;
    };
  });

walk('a cancelled payment survives a reload, and is made up for from the order list', async (app) => {
  const { page } = app;
  await enterApp(page);
  await logIn(page, demo.withoutCard);
  await buyMug(page);
  await press(page, '提交订单');
  await blockNextTab(page);
  await page.getByRole('button', { name: '去付款' }).dblclick();
  await atGateway(page, '取消支付', () => press(page, '继续'));
  await page.getByText('重新支付').waitFor();

  await page.reload();
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByText('待支付').click();
  await press(page, '去支付');
  await atGateway(page, '确认支付', () => press(page, '去付款'));
  await page.getByText('返回首页').waitFor();
  await page.goBack();
  await page.getByText('目前没有任何订单奥').waitFor();
  assert.equal(await page.getByText('请选择支付方式').count(), 0);

  const orders = mallOrdersOf(app, demo.withoutCard.mobile);
  assert.deepEqual(
    orders.map(({ paid }) => paid),
    [true],
  );
});
