import assert from 'node:assert/strict';

import { friendJoins, findGroup } from '../operator/activities/teams';
import { activitiesOf } from '../operator/mall/activities';
import { groupSize } from '../operator/mall/groups';
import { demo } from '../operator/people/seeds';
import { mallOrder } from '../operator/orders/mallOrder';
import { atGateway } from './support/atGateway';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { walk } from './support/walk';

walk('a group buy, from the list to the last friend', async ({ page, operator }) => {
  const { state } = operator;
  const activity = activitiesOf(state, 'group').find((one) => one.left > 0 && groupSize(one) === 3)!;
  await enterApp(page);
  await logIn(page, demo.withoutCard);
  await page.getByRole('tab', { name: '首页' }).click();
  await page.getByText('超值拼团').first().click();
  await page.getByText(activity.goods.name).first().click();
  await page.getByRole('button', { name: /^发起拼单/ }).click();
  await press(page, '发起拼团');
  await press(page, '去支付');
  await atGateway(page, '确认支付', () => press(page, '去付款'));

  await page.getByText('2人', { exact: true }).last().waitFor();
  const [order] = state.orders.of(mallOrder, state.members.byMobile(demo.withoutCard.mobile)!.id);
  assert.equal(order!.paid, true);
  const group = findGroup(state, order!.detail.sale!.foundId!)!;
  friendJoins(state, group);
  friendJoins(state, group);
  await page.getByRole('button', { name: /^订单详情/ }).click();
  await page.getByText('拼单成功').waitFor();
  await press(page, '返回');
  await page.getByText('恭喜您拼单成功').waitFor();
  await press(page, '返回');
  await page.getByRole('button', { name: /^发起拼单/ }).waitFor();
});
