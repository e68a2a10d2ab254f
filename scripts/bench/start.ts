import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Browser, CDPSession } from 'playwright-core';

import { median } from './median';

const rounds = 15;
export const viewport = { width: 375, height: 812 };
export const shell = '[role=tablist]';

/** A page to be timed: its address, the folder it is served from, and what it must have drawn. */
export type Timed = { address: string; folder: string; wanted: string };

/** Runs in the page, once a frame: skips the splash screen, and writes into the title when the wanted thing was drawn. */
function watch(wanted: string): void {
  if (document.querySelector(wanted)) {
    setTimeout(() => (document.title = `drawn ${performance.now()}`));
    return;
  }
  const labels = [...document.querySelectorAll<HTMLElement>('#root [dir]')];
  labels.find((label) => /^(跳过|立即体验)/.test(label.textContent ?? ''))?.click();
  requestAnimationFrame(() => watch(wanted));
}

/** The page times itself; a visitor who comes back has things stored. */
function addWatch({ folder, wanted }: Timed, stored: { name: string; value: string }[] = []): void {
  const file = join(folder, 'index.html');
  const script = [
    `for (const { name, value } of ${JSON.stringify(stored)}) localStorage.setItem(name, value);`,
    `${watch.toString()} watch(${JSON.stringify(wanted)});`,
  ];
  const html = readFileSync(file, 'utf8').replace(/<script id="watch">.*?<\/script>/s, '');
  writeFileSync(file, html.replace('<head>', () => `<head><script id="watch">${script.join('\n')}</script>`));
}

/** What the first visit leaves behind. With the app's version stored, the splash screen offers to skip. */
async function firstVisit(browser: Browser, timed: Timed) {
  addWatch(timed);
  const context = await browser.newContext({ viewport });
  const page = await context.newPage();
  await page.goto(timed.address);
  await page.waitForFunction(() => document.title.startsWith('drawn'));
  const { origins } = await context.storageState();
  await context.close();
  return origins[0]?.localStorage;
}

/**
 * One visit with an empty cache. Nothing is attached to the page: under a debugger, the first exception that
 * the styles throw and catch makes the engine parse the whole bundle once more.
 */
async function visit(devTools: CDPSession, url: string): Promise<number> {
  const { browserContextId } = await devTools.send('Target.createBrowserContext');
  const { targetId } = await devTools.send('Target.createTarget', { url, browserContextId, ...viewport });
  for (;;) {
    await new Promise((resolve) => setTimeout(resolve, 100));
    const { targetInfo } = await devTools.send('Target.getTargetInfo', { targetId });
    const drawn = /^drawn (.+)/.exec(targetInfo.title);
    if (!drawn) continue;
    await devTools.send('Target.disposeBrowserContext', { browserContextId });
    return Number(drawn[1]);
  }
}

/** The first drawn tab shell against the first drawn empty page, one after the other. */
export async function compareStarts(browser: Browser, app: Timed, empty: Timed) {
  addWatch(app, await firstVisit(browser, app));
  addWatch(empty);
  const devTools = await browser.newBrowserCDPSession();
  const times = { app: [] as number[], empty: [] as number[] };
  for (let round = 0; round < rounds; round += 1) {
    times.app.push(await visit(devTools, app.address));
    times.empty.push(await visit(devTools, empty.address));
  }
  return { app: median(times.app), empty: median(times.empty) };
}
