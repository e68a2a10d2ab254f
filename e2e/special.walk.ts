import assert from 'node:assert/strict';

import { hotelOrder } from '../operator/hotel/hotelOrder';
import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { walk } from './support/walk';

walk(
  'a member takes a child to Bangkok: finds a hotel, books two rooms by passport names and pays',
  async ({ page, operator }) => {
    await enterApp(page);
    await logIn(page, demo.cardHolder);
    await page.getByRole('tab', { name: '首页', exact: true }).click();
    await page.getByText('酒店预订').click();
    await page.getByText('国际酒店').click();
    await press(page, '查询');
    await page.getByRole('button', { name: /湄南河畔云舍度假酒店/ }).click();

    await page.getByText('每间入住').click();
    await page.getByText('儿童1').click();
    await press(page, '6');
    await press(page, '确定');
    await page.getByText('2 成人 1 儿童 1 间房').waitFor();
    await page.getByRole('button', { name: '订 在线付' }).nth(1).click();

    await page.getByText('房间数').click();
    await press(page, '2间');
    await page.getByText('2间 可住4成人').waitFor();
    await page.getByLabel('姓2').fill('ZHOU');
    await page.getByLabel('名2').fill('YUAN');
    await page.getByPlaceholder('用于接收确认邮件或通知').fill('xiaoman@example.com');
    await press(page, '提交订单');
    await page.getByRole('radio', { name: '支付宝' }).click();
    await press(page, '去支付');
    await press(page, '支付成功');
    await page.getByText('返回首页').waitFor();

    const [order] = operator.state.orders.of(hotelOrder, operator.state.members.byMobile(demo.cardHolder.mobile)!.id);
    assert.deepEqual([order?.paid, order?.detail.rooms, order?.detail.linkman], [true, 2, 'LIN XIAOMAN,ZHOU YUAN']);
  },
);
