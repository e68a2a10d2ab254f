import assert from 'node:assert/strict';

import { cartOf } from '../operator/mall/cart';
import { showcase } from '../operator/mall/showcase';
import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { walk } from './support/walk';

walk('a member finds a mug, puts it into the cart, changes its number and deletes it', async ({ page, operator }) => {
  const member = operator.state.members.byMobile(demo.cardHolder.mobile)!;
  const line = () => cartOf(operator.state, member.id).find(({ skuId }) => skuId === showcase.mug * 100 + 3);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true }).click();
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await tab('首页');
  await page.getByText('限时特卖').first().waitFor();

  await tab('分类');
  await tab('日用百货');
  await page.getByPlaceholder('商品搜索').fill('手绘陶瓷');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: '手绘陶瓷马克杯' }).click();

  // Impatient shoppers tap twice; neither the sheet nor the page below may take the second tap for its own.
  const add = page.getByRole('button', { name: '加入购物车' });
  await page.getByText('购买返').dblclick();
  await add.waitFor();
  await page.keyboard.press('Escape');
  await add.waitFor({ state: 'detached' });
  await page.getByText('购买返').click();
  await page.getByText('珊瑚橘').click();
  await add.dblclick();
  await add.waitFor({ state: 'detached' });
  assert.equal(line()?.number, 1);

  await page.getByRole('button', { name: '购物车' }).click();
  await page.getByRole('button', { name: '增加' }).first().click();
  await page.getByText('79.80').waitFor();
  assert.equal(line()?.number, 2);

  await page
    .getByRole('button', { name: /^删除./ })
    .first()
    .click();
  await page.getByText('确定', { exact: true }).click();
  await page.getByText('0.00').waitFor();
  assert.equal(line(), undefined);
});
