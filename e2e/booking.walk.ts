import assert from 'node:assert/strict';

import { tourOrder } from '../operator/travel-booking/tourOrder';
import { demo } from '../operator/people/seeds';
import { tours } from '../operator/travel/Tours';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { walk } from './support/walk';

walk('two adults and a child: from the tour over one payment to the list of orders', async ({ page, operator }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: typeof name === 'string' });
  const all = operator.state.get(tours);
  const tour = all.list.find(({ trip, departCity }) => trip.name === '杭州 3 天 2 晚' && departCity === '北京')!;
  const departure = all.departures(tour.journeys[0]!).findLast(({ child, left }) => child > 0 && left > 2)!;
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await page.getByRole('tab', { name: '首页', exact: true }).click();
  await page.getByText('跟团旅游').click();
  await page.getByText('您当前Mirel币').waitFor();
  await button('确定').click();
  await button('杭州').click();
  await button(/杭州 3 天 2 晚/)
    .last()
    .click();
  await button('开始预定').click();

  await page.getByText('选择出行日期').waitFor();
  const [, month = '', date = ''] = departure.day.split('-');
  await page.getByRole('tab', { name: `${Number(month)}月`, exact: true }).click();
  await button(new RegExp(`^${month}月${date}日`)).click();
  await button('增加成人').click();
  await button('增加成人').click();
  await button('增加儿童').click();
  await button('下一步').click();

  await button('选择出行人').click();
  for (const name of ['林小满', '欧阳嘉树', '欧阳一禾'])
    await page.getByRole('checkbox', { name: new RegExp(`^${name}`) }).click();
  await button('完成').click();
  await page.getByText('儿童1:').waitFor();
  await button('下一步').click();

  await page.getByRole('checkbox', { name: /可抵扣/ }).click();
  await button('去付款').click();
  await button('立即支付').click();
  await button('支付成功').click();
  await button('查看详情').click();
  await page.getByText('线路订单').waitFor();

  const [order] = operator.state.orders.of(tourOrder, operator.state.members.byMobile(demo.cardHolder.mobile)!.id);
  const { adults, children, total, stamps } = order!.detail;
  assert.deepEqual([order!.paid, adults, children, order!.amount], [true, 2, 1, total - 120 * stamps]);
  await button(new RegExp(`${order!.number}[^]*¥${order!.amount}`)).waitFor();
  assert.equal(operator.callsTo('createOrderV2').length, 1);
});
