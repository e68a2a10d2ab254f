import assert from 'node:assert/strict';

import { pointsOrder } from '../operator/activities/pointsGoods';
import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { walk } from './support/walk';

walk('coins become goods, and the goods page knows what is left', async ({ page, operator }) => {
  const { state } = operator;
  const member = state.members.byMobile(demo.cardHolder.mobile)!;
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await page.getByRole('tab', { name: '首页' }).click();
  await page.getByText('积分商城').first().click();
  await page.getByText('300 Dovi币').first().click();
  await press(page, '立即兑换');
  await page.getByLabel('增加').click();
  await page.getByText('600', { exact: true }).waitFor();
  await page.getByRole('button', { name: '立即兑换' }).last().dblclick();
  await page.getByText('订单信息').waitFor();
  await press(page, '返回');
  await page.getByText(`余额：${1280 - 600} Dovi币`).waitFor();
  assert.deepEqual(
    state.orders.of(pointsOrder, member.id).map(({ detail }) => detail.number),
    [2],
  );
  assert.equal(member.coins, 1280 - 600);
});
