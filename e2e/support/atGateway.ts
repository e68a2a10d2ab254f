import type { Page } from 'playwright-core';

/** Takes the payment on the page that `open` leads to, and comes back to the app. */
export async function atGateway(page: Page, choice: '确认支付' | '取消支付', open: () => Promise<void>): Promise<void> {
  const [gateway] = await Promise.all([page.context().waitForEvent('page'), open()]);
  await gateway.getByText(choice).click();
  // The click closes its own page, so it may have nothing left to report to.
  const click = gateway
    .getByText('返回应用')
    .click()
    .catch(() => undefined);
  await Promise.all([gateway.waitForEvent('close'), click]);
  // A browser without windows never takes the focus away, nor gives it back.
  await page.evaluate(() => ['blur', 'focus'].forEach((name) => window.dispatchEvent(new Event(name))));
}
