import type { Page } from 'playwright-core';

/** Through the guide of a first start, to the tabs. */
export async function enterApp(page: Page): Promise<void> {
  const enter = page.getByText('立即体验');
  await page.locator('#root img').first().waitFor();
  await page.mouse.move(300, 500);
  await page.mouse.down();
  await page.mouse.move(40, 500, { steps: 8 });
  await page.mouse.up();
  await enter.click();
  await page.getByText('我的', { exact: true }).waitFor();
}
