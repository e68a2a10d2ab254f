/**
 * `npm run phones`: where phones would lay a screen out otherwise than browsers do. Every screen is opened in a
 * browser, and its views are laid out once more by the engine of React Native.
 * `npm run phones -- 320 hotel` looks at a phone 320 points wide, and at screens with "hotel" in their address.
 */
import type { Page } from 'playwright-core';

import { enterApp } from '../../e2e/support/enterApp';
import { logIn } from '../../e2e/support/logIn';
import { openApp } from '../../e2e/support/openApp';
import { demo } from '../../operator/people/seeds';
import { ensureChromium } from '../browser';
import { buildPage } from '../page';
import { addresses } from './addresses';
import { describe, findDifference } from './differences';
import { createLayout, layoutProperties } from './layOut';
import { readViews } from './readViews';

const tabs = 4;

async function openTab(page: Page): Promise<Page> {
  await page.goto('/#mainPage');
  // The compiler of these scripts has functions call it.
  await page.evaluate('globalThis.__name = (value) => value');
  return page;
}

async function openScreen(page: Page, address: string): Promise<void> {
  await page.evaluate((hash) => void (location.hash = hash), address);
  await page.waitForTimeout(500);
  await page.locator('[aria-label="努力加载中.."]:visible').first().waitFor({ state: 'detached' });
}

async function main(): Promise<void> {
  const width = Number(process.argv[2]) || 375;
  const part = process.argv[3] ?? '';
  const found = await ensureChromium();
  if (!found.ok) throw new Error(found.output);
  // Only development builds open screens by their address.
  const webApp = await buildPage('dist/phones', 'index.ts', { dev: true });
  const layOut = await createLayout();
  const app = await openApp({ webApp, width });
  try {
    await enterApp(app.page);
    await logIn(app.page, demo.cardHolder);
    const all = (await addresses(app)).filter((address) => address.includes(part));
    const left = [...all];
    const told = new Set<string>();

    const look = async (page: Page) => {
      for (let address = left.shift(); address; address = left.shift()) {
        await openScreen(page, address);
        const difference = findDifference(layOut(await page.evaluate(readViews, layoutProperties)));
        const text = difference && describe(difference);
        if (!text || told.has(text)) continue;
        told.add(text);
        console.log(`${address}\n  ${text}`);
      }
    };
    const pages = [app.page, ...(await Promise.all(Array.from({ length: tabs - 1 }, () => app.page.context().newPage())))];
    await Promise.all(pages.map(async (page) => look(await openTab(page))));
    console.log(`${all.length} screens, ${told.size} differences`);
    process.exitCode = told.size > 0 ? 1 : 0;
  } finally {
    await app.close();
  }
}

void main();
