import assert from 'node:assert/strict';

import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { pressBanner } from './support/pressBanner';
import { walk } from './support/walk';

walk(
  'a member signs in for the day, then takes the free goods of the month, and finds their parcel',
  async ({ page, operator }) => {
    const member = operator.state.members.byMobile(demo.cardHolder.mobile)!;
    const { coins } = member;
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    await enterApp(page);
    await logIn(page, demo.cardHolder);
    await pressBanner(page, 'memberBanner/sign');
    await button('签到').dblclick();
    await page.getByText('今日获得Dovi币').waitFor();
    const earned = member.coins - coins;
    await page.getByText(`+${earned}`, { exact: true }).last().waitFor();
    await button('关闭').last().click();
    await page.getByText('已连续挖矿').waitFor();
    assert.equal(operator.calls.filter(({ path }) => path.endsWith('member/sign')).length, 1);
    await button('返回').last().click();

    await page.getByRole('tab', { name: '首页', exact: true }).click();
    await page.getByText('当月白拿').click();
    await button('白拿').dblclick();
    await page.getByText('领取成功').waitFor();
    await button('白拿').click();
    await page.getByText('暂时不能领取').waitFor();
    await button('我知道了').click();
    assert.equal(operator.callsTo('clickSendFreeGoods').length, 1);
    await button('返回').last().click();

    await page.getByRole('tab', { name: '我的', exact: true }).click();
    await pressBanner(page, 'memberBanner/MemberGoods');
    await button('查看详情').first().click();
    await page.getByText('礼包正在打包').waitFor();
  },
);
