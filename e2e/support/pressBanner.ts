import type { Page } from 'playwright-core';

/** Presses a banner by its picture, whichever of several that turn by themselves is in front. */
export async function pressBanner(page: Page, picture: string): Promise<void> {
  await page.locator(`img[src*="${picture}"]`).first().dispatchEvent('click');
}
