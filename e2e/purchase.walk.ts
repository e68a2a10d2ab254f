import assert from 'node:assert/strict';

import { phaseOf, ship } from '../operator/orders/mallOrder';
import { demo } from '../operator/people/seeds';
import { atGateway } from './support/atGateway';
import { buyMug, mallOrdersOf } from './support/buyMug';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { walk } from './support/walk';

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
  const order = mallOrdersOf(app, demo.cardHolder.mobile)[0]!;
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
