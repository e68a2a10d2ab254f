import { demo } from '../operator/people/seeds';
import { buyMug } from './support/buyMug';
import { enterApp } from './support/enterApp';
import { goBack } from './support/goBack';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { walk, walkWithErrors } from './support/walk';

walkWithErrors('the back button closes a screen, the forward button none; a lost network is told in words', async ({ page }) => {
  const login = page.getByText('手机号登录');
  await enterApp(page);
  await page.getByRole('tab', { name: '我的' }).click();
  const open = page.getByRole('button', { name: '登录', exact: true });
  await open.click();
  await login.click();
  const form = page.getByPlaceholder('请输入验证码');
  await form.waitFor();
  await page.goBack();
  await form.waitFor({ state: 'detached' });
  await page.goForward();
  await login.click();
  await form.waitFor();
  await page.goBack();
  await form.waitFor({ state: 'detached' });
  await page.goBack();
  await login.waitFor({ state: 'detached' });
  // Who uses the keyboard goes on where they were.
  await page.locator(':focus', { hasText: '登录' }).waitFor();

  await page.getByRole('tab', { name: '分类' }).click();
  const category = page.getByRole('tab', { name: '日用百货' });
  await category.waitFor();
  await page.context().setOffline(true);
  await category.click();
  await page.getByText('请检查网络后再试一次').waitFor();
  await page.getByRole('button', { name: '我知道了' }).click();
});

walk('a double tap opens a sheet and presses nothing on it', async ({ page }) => {
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await buyMug(page);
  await goBack(page);
  await press(page, '去意已决');
  const buy = page.getByRole('button', { name: /^购买返/ }).last();
  await buy.click({ trial: true });
  const { x, y, width, height } = (await buy.boundingBox())!;
  for (const _tap of [1, 2]) {
    await page.mouse.click(x + width / 2, y + height / 2);
    await page.waitForTimeout(220);
  }
  await page.getByRole('button', { name: '加入购物车' }).click();
});
