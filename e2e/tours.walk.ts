import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { walk } from './support/walk';

walk('a member finds a tour by typing, reads about it and chooses a date', async ({ page }) => {
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await page.getByRole('tab', { name: '首页', exact: true }).click();
  await page.getByText('跟团旅游').click();
  await page.getByText('您当前Mirel币').waitFor();
  await page.getByRole('button', { name: '确定' }).click();

  await page.getByRole('button', { name: '搜索' }).last().click();
  await page.getByPlaceholder('目的地、主题或关键词').fill('云南');
  await page.getByRole('button', { name: '跟团游' }).click();
  await page.getByRole('button', { name: /昆明·大理·丽江·香格里拉/ }).click();

  await page.getByRole('button', { name: '加玩西双版纳 10 日' }).click();
  await page.getByText('第10天').waitFor();
  await page
    .getByRole('button', { name: /^\d\d-\d\d/ })
    .nth(2)
    .click();
  await page.getByText('开始预定').waitFor({ state: 'hidden' });
});
