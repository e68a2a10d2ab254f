import type { Browser } from 'playwright-core';

import { viewport } from './start';

/** Rows mounted and memory held by a list that was scrolled a few screens down. */
export async function measureList(browser: Browser, address: string, rows: number) {
  const context = await browser.newContext({ viewport });
  const page = await context.newPage();
  await page.goto(`${address}/?rows=${rows}`);
  const row = page.getByTestId('row');
  await row.first().waitFor();
  // The list grows while it is scrolled, so the way down takes several steps.
  await page.waitForFunction((top) => {
    const list = document.querySelector('[data-testid=list]');
    if (list) list.scrollTop = top;
    return list?.scrollTop === top;
  }, 4000);

  // The list mounts rows in batches: done when a second look finds as many.
  let mounted: number;
  do {
    mounted = await row.count();
    await page.waitForTimeout(500);
  } while (mounted !== (await row.count()));

  const devTools = await context.newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  await context.close();
  return { mounted, megabytes: usedSize / 1024 / 1024 };
}
