import type { Page } from 'playwright-core';

/** The button of that name on the screen in front. */
export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();
