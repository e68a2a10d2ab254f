import assert from 'node:assert/strict';

import { fuelOrder } from '../operator/fuel/fuelOrders';
import { demo } from '../operator/people/seeds';
import { atGateway } from './support/atGateway';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { walk } from './support/walk';

walk('a member finds the cheapest diesel, fills up, pays at the second try and finds the order', async ({ page, operator }) => {
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await page.getByRole('tab', { name: '会员' }).click();
  await page.getByText('加油优惠').click();

  await press(page, '92#');
  await press(page, '0#');
  await press(page, '距离最近');
  await press(page, '价格最低');
  await page
    .getByRole('button', { name: /^安途加油站/ })
    .first()
    .click();
  await press(page, '6号枪');
  await press(page, '确定');
  await page.getByLabel('加油金额').fill('300');
  await press(page, '确认支付');
  await atGateway(page, '取消支付', () => press(page, '去付款'));
  await atGateway(page, '确认支付', () => press(page, '再次支付'));

  await press(page, '查看订单');
  await page.getByText('41.32升 0#').first().waitFor();
  const member = operator.state.members.byMobile(demo.cardHolder.mobile)!;
  const [order] = operator.state.orders.of(fuelOrder, member.id);
  assert.deepEqual([order?.paid, order?.amount, order?.detail.gun], [true, 273.55, 6]);

  await press(page, '返回');
  await page.getByText('省钱加油站').waitFor();
});
