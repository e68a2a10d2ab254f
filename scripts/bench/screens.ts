import type { Browser } from 'playwright-core';

import { shell, timeToDraw, viewport } from './start';

const define = '__d(';

/** Sizes of the modules that ran until the tab shell was drawn, and of all modules in the bundle. */
export async function measureEvaluated(browser: Browser, address: string) {
  const context = await browser.newContext({ viewport });
  const page = await context.newPage();
  await page.coverage.startJSCoverage();
  await timeToDraw(page, address, shell);
  const scripts = await page.coverage.stopJSCoverage();
  await context.close();

  let run = 0;
  let all = 0;
  for (const { source = '', functions } of scripts) {
    for (const { ranges } of functions) {
      const [whole] = ranges;
      // The bundle hands each module to __d as a function, called when the module is first needed.
      if (!whole || source.slice(whole.startOffset - define.length, whole.startOffset) !== define) continue;
      const size = whole.endOffset - whole.startOffset;
      all += size;
      if (whole.count > 0) run += size;
    }
  }
  return { run: run / 1024, all: all / 1024 };
}
