import assert from 'node:assert/strict';

import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { pressBanner } from './support/pressBanner';
import { walk } from './support/walk';

walk('a member looks at the membership page, buys the card, and is greeted as its holder', async ({ page, operator }) => {
  const member = operator.state.members.byMobile(demo.withoutCard.mobile)!;
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).click();
  const greeting = (rank: number) => page.locator(`img[src*="memberHeader/${rank}"]`).waitFor();
  await page.goto('/?wechat=1');
  await enterApp(page);
  await logIn(page, demo.withoutCard);
  await tab('Dovi会员');
  await greeting(0);
  await page.getByText('会员尊享礼包').waitFor();

  await tab('我的');
  await page.getByText('普通会员').waitFor();
  await pressBanner(page, 'memberBanner/buy');
  await page.getByText('精英卡').waitFor();
  await page.getByRole('button', { name: '立即加入' }).click();
  await page.getByRole('button', { name: '支付成功' }).click();
  await page.getByRole('button', { name: '返回首页' }).waitFor();
  assert.equal(member.rank, 1);
  assert.equal(operator.callsTo('card/buy').length, 1);

  await page.goBack();
  await page.getByRole('button', { name: '购卡成功' }).click();
  await page.getByText('普通会员').waitFor({ state: 'detached' });
  await tab('Dovi会员');
  await greeting(1);
});
