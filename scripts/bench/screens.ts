import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import type { Browser } from 'playwright-core';

import { viewport, type Timed } from './start';

const define = '__d(';

/** Sizes of the modules that ran until the home was drawn, and of all scripts of the app. */
export async function measureEvaluated(browser: Browser, { address, folder }: Timed) {
  const context = await browser.newContext({ viewport });
  const page = await context.newPage();
  await page.coverage.startJSCoverage();
  await page.goto(address);
  await page.waitForFunction(() => document.title.startsWith('drawn'));
  const scripts = await page.coverage.stopJSCoverage();
  await context.close();

  let run = 0;
  for (const { source = '', functions } of scripts) {
    for (const { ranges } of functions) {
      const [whole] = ranges;
      // The bundle hands each module to __d as a function, called when the module is first needed.
      if (!whole || source.slice(whole.startOffset - define.length, whole.startOffset) !== define) continue;
      if (whole.count > 0) run += whole.endOffset - whole.startOffset;
    }
  }
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.js'));
  const all = files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
  return { run: run / 1024, all: all / 1024 };
}
