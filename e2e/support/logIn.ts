import type { Page } from 'playwright-core';

type Login = { mobile: string; password: string };

/** From the tabs to the member's own page. */
export async function logIn(page: Page, login: Login): Promise<void> {
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await passLogin(page, login);
}

/** Through the login that the app has opened, back to where it did. */
export async function passLogin(page: Page, { mobile, password }: Login): Promise<void> {
  await page.getByText('手机号登录').click();
  await page.getByText('账号密码登录').click();
  await page.getByPlaceholder('请输入手机号').fill(mobile);
  await page.getByPlaceholder('请输入6～12位数字密码').fill(password);
  await page.getByRole('button', { name: '登录', exact: true }).last().click();
  await page.getByText('手机号登录').first().waitFor({ state: 'detached' });
}
