import assert from 'node:assert/strict';

import { hotelOrder } from '../operator/hotel/hotelOrder';
import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { pressBanner } from './support/pressBanner';
import { walk } from './support/walk';

walk('a member finds a hotel by its district, books two rooms, pays and finds the order', async ({ page, operator }) => {
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await page.getByRole('tab', { name: '首页', exact: true }).click();
  await page.getByText('酒店预订').click();

  await press(page, '北京');
  await page.getByPlaceholder('城市名/拼音缩写').fill('钱江');
  await page.getByText('杭州 上城区').first().click();
  await page.getByText('钱江新城', { exact: true }).last().waitFor();
  await press(page, '查询');
  await page.getByRole('button', { name: /市民中心云舍酒店/ }).click();

  await page.getByText('标准双床房', { exact: true }).last().waitFor();
  await press(page, '预订');
  await page.getByText('1间', { exact: true }).click();
  await press(page, '2间');
  await page.getByPlaceholder('请输入入住人姓名').last().fill('周知远');
  await press(page, '去支付');
  await page.getByRole('radio', { name: '支付宝' }).click();
  await press(page, '去支付');
  await press(page, '支付成功');
  await page.getByText('返回首页').waitFor();

  const [order] = operator.state.orders.of(hotelOrder, operator.state.members.byMobile(demo.cardHolder.mobile)!.id);
  assert.deepEqual([order?.paid, order?.detail.rooms, order?.detail.linkman], [true, 2, '林小满,周知远']);

  await press(page, '返回首页');
  await page.getByRole('tab', { name: '我的' }).click();
  await pressBanner(page, 'hotelOrders');
  await page.getByRole('button', { name: /市民中心云舍酒店/ }).click();
  await page.getByText('待入住').filter({ visible: true }).first().waitFor();
});
