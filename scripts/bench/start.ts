import type { Browser, Page } from 'playwright-core';

import { median } from './median';

const rounds = 9;

/** Runs in the page, once a frame: notes when the wanted thing is drawn, and skips the splash screen until then. */
function watch(wanted: string): void {
  if (document.querySelector(wanted)) {
    setTimeout(() => Object.assign(window, { drawnAt: performance.now() }));
    return;
  }
  const labels = [...document.querySelectorAll<HTMLElement>('#root [dir]')];
  labels.find((label) => /^(跳过|立即体验)/.test(label.textContent ?? ''))?.click();
  requestAnimationFrame(() => watch(wanted));
}

/** Opens an address and gives the milliseconds until the wanted thing was on the screen. */
export async function timeToDraw(page: Page, address: string, wanted: string): Promise<number> {
  await page.addInitScript(watch, wanted);
  await page.goto(address);
  const drawn = await page.waitForFunction(() => (window as { drawnAt?: number }).drawnAt);
  return (await drawn.jsonValue()) ?? NaN;
}

/** A visitor who comes back: the app's version is stored, so the splash screen offers to skip. */
async function returningVisitor(browser: Browser, address: string) {
  const first = await browser.newContext({ viewport });
  await timeToDraw(await first.newPage(), address, shell);
  const storageState = await first.storageState();
  await first.close();
  return storageState;
}

export const viewport = { width: 375, height: 812 };
export const shell = '[role=tablist]';

/** The first drawn tab shell against the first drawn empty page: cold cache, one after the other. */
export async function compareStarts(browser: Browser, app: string, empty: string) {
  const storageState = await returningVisitor(browser, app);
  const once = async (address: string, wanted: string) => {
    const context = await browser.newContext({ viewport, storageState });
    const time = await timeToDraw(await context.newPage(), address, wanted);
    await context.close();
    return time;
  };
  const times = { app: [] as number[], empty: [] as number[] };
  for (let round = 0; round < rounds; round += 1) {
    times.app.push(await once(app, shell));
    times.empty.push(await once(empty, '[role=heading]'));
  }
  return { app: median(times.app), empty: median(times.empty) };
}
