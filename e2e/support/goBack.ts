import type { Page } from 'playwright-core';

/** Closes the screen on top by its arrow, and waits until the one below can be pressed. */
export async function goBack(page: Page): Promise<void> {
  await page.getByRole('button', { name: '返回' }).last().click();
  await page.locator('[data-moving="true"]').first().waitFor({ state: 'detached' });
}
