import assert from 'node:assert/strict';

import type { Page } from 'playwright-core';

import { mallOrder, phaseOf, ship } from '../operator/orders/mallOrder';
import { demo } from '../operator/people/seeds';
import { atGateway } from './support/atGateway';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import type { OpenApp } from './support/openApp';
import { press } from './support/press';
import { walk, walkWithErrors } from './support/walk';

/** From the mall home to the settle page of one mug. */
async function buyMug(page: Page): Promise<void> {
  await page.getByRole('tab', { name: '首页' }).click();
  await page.getByRole('button', { name: '搜索' }).first().click();
  await page.getByPlaceholder('商品搜索').fill('手绘陶瓷');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: '手绘陶瓷马克杯' }).click();
  await page
    .getByRole('button', { name: /^(购买返|立即购买)/ })
    .last()
    .click();
  await page.getByText('加入购物车').waitFor();
  await press(page, '立即购买');
  await page.getByText('提交订单').waitFor();
}

/** As browsers do when the touch was too long ago. */
const blockNextTab = (page: Page) =>
  page.evaluate(() => {
    const { open } = window;
    window.open = () => {
      window.open = open;
      return null;
    };
  });

const ordersOf = ({ operator }: OpenApp, mobile: string) =>
  operator.state.orders.of(mallOrder, operator.state.members.byMobile(mobile)!.id);

walk('a member buys a mug for a new address, and confirms its receipt', async (app) => {
  const { page, operator } = app;
  const { state } = operator;
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await buyMug(page);

  await page.getByRole('button', { name: '林小满' }).click();
  await press(page, '去添加+');
  await page.getByLabel('收货人：').fill('林小雨');
  await page.getByLabel('手机号：').fill('13700000000');
  await page.getByText('请选择所在区域').click();
  for (const region of ['江苏省', '苏州市', '姑苏区']) await page.getByText(region, { exact: true }).last().click();
  await page.getByLabel('详细地址：').fill('平江路 12 号');
  await press(page, '保存并使用');

  await page.getByText('平江路 12 号').click();
  await page.getByText('-5', { exact: true }).waitFor();
  await press(page, '提交订单');
  await atGateway(page, '确认支付', () => press(page, '去付款'));
  await page.getByText('返回首页').waitFor();
  const order = ordersOf(app, demo.cardHolder.mobile)[0]!;
  assert.deepEqual([order.paid, order.amount, order.detail.address.receiverName], [true, 44.9, '林小雨']);

  await press(page, '查看详情');
  await page.getByText('等待卖家发货').waitFor();
  ship(order, state);
  await press(page, '返回');
  await press(page, '返回首页');
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByText('待收货').click();
  await page.getByText('手绘陶瓷马克杯').last().click();
  await page.getByText('商家已发货').filter({ visible: true }).first().waitFor();
  await press(page, '确认收货');
  await press(page, '确定');
  await page.getByText('交易成功').filter({ visible: true }).first().waitFor();
  assert.equal(phaseOf(order, state), 'completed');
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

  const orders = ordersOf(app, demo.withoutCard.mobile);
  assert.deepEqual(
    orders.map(({ paid }) => paid),
    [true],
  );
});

walkWithErrors('an order whose answer was lost is found again after a reload, and not made twice', async (app) => {
  const { page, operator } = app;
  const submit = async () => {
    await buyMug(page);
    await press(page, '提交订单');
    await press(page, '去付款');
  };
  await enterApp(page);
  await logIn(page, demo.withoutCard);
  operator.switches.set('createOrderByProduct', { lost: true }, { times: 1 });
  await submit();
  await page.getByLabel('知道了').waitFor();
  await page.reload();
  await submit();
  await page.getByText('订单可能已提交').waitFor();
  await page.goBack();
  await press(page, '支付该订单');
  await page.getByText('订单确认').last().waitFor();
  await atGateway(page, '确认支付', () => press(page, '支付'));
  await page.getByText('返回首页').waitFor();
  assert.deepEqual(
    ordersOf(app, demo.withoutCard.mobile).map(({ paid }) => paid),
    [true],
  );
});
