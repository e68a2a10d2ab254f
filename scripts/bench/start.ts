import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import type { Browser, CDPSession } from 'playwright-core';

import { median } from './median';

export const viewport = { width: 375, height: 812 };

/** A page to be timed: its address, the folder it is served from, and what it draws, from first to last. */
export type Timed = { address: string; folder: string; wanted: Record<string, string> };
type Times = Record<string, number>;

/** Runs in the page, once a frame: skips the splash screen, and writes into the title when all has been drawn. */
function watch(wanted: Record<string, string>, times: Times = {}): void {
  for (const [name, selector] of Object.entries(wanted)) {
    if (name in times || !document.querySelector(selector)) continue;
    times[name] = Infinity;
    setTimeout(() => {
      times[name] = performance.now();
      if (Object.keys(wanted).some((other) => !(times[other]! < Infinity))) return;
      times.picture = performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? 0;
      document.title = `drawn ${JSON.stringify(times)}`;
    });
  }
  const labels = [...document.querySelectorAll<HTMLElement>('#root [dir]')];
  labels.find((label) => /^(跳过|立即体验)/.test(label.textContent ?? ''))?.click();
  if (Object.keys(wanted).some((name) => !(name in times))) requestAnimationFrame(() => watch(wanted, times));
}

const door = 'door.html';

/** The page times itself; a visitor who comes back has things stored. The door is the tab that is open before. */
function addWatch({ folder, wanted }: Timed, stored: { name: string; value: string }[] = []): void {
  const file = join(folder, 'index.html');
  const script = [
    `for (const { name, value } of ${JSON.stringify(stored)}) localStorage.setItem(name, value);`,
    `${watch.toString()} watch(${JSON.stringify(wanted)});`,
  ];
  const html = readFileSync(file, 'utf8').replace(/<script id="watch">.*?<\/script>/s, '');
  writeFileSync(
    file,
    html.replace('<head>', () => `<head><script id="watch">${script.join('\n')}</script>`),
  );
  writeFileSync(join(folder, door), '<script>setTimeout(() => location.replace("/"), 300)</script>');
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
 * One visit with an empty cache, from a tab that is open already: a new one would count the start of its
 * process. Nothing is attached to the page: under a debugger, the first exception that the styles throw and
 * catch makes the engine parse the whole bundle once more.
 */
async function visit(devTools: CDPSession, address: string): Promise<Times> {
  const { browserContextId } = await devTools.send('Target.createBrowserContext');
  const { targetId } = await devTools.send('Target.createTarget', {
    url: `${address}/${door}`,
    browserContextId,
    ...viewport,
  });
  for (;;) {
    await new Promise((resolve) => setTimeout(resolve, 100));
    const { targetInfo } = await devTools.send('Target.getTargetInfo', { targetId });
    const drawn = /^drawn (.+)/.exec(targetInfo.title)?.[1];
    if (!drawn) continue;
    await devTools.send('Target.disposeBrowserContext', { browserContextId });
    return JSON.parse(drawn) as Times;
  }
}

/** Visits both, one after the other, as often as told. */
export async function compareStarts(browser: Browser, app: Timed, empty: Timed, rounds: number) {
  addWatch(app, await firstVisit(browser, app));
  addWatch(empty);
  const devTools = await browser.newBrowserCDPSession();
  const pairs: { app: Times; empty: Times }[] = [];
  for (let round = 0; round < rounds; round += 1) {
    pairs.push({ app: await visit(devTools, app.address), empty: await visit(devTools, empty.address) });
  }
  /** The medians of a moment of the app's, of the empty page's, and of their ratios within each pair. */
  return (moment: string, ofEmpty = 'page') => ({
    app: median(pairs.map((pair) => pair.app[moment]!)),
    empty: median(pairs.map((pair) => pair.empty[ofEmpty]!)),
    ratio: median(pairs.map((pair) => pair.app[moment]! / pair.empty[ofEmpty]!)),
  });
}

/** Kilobytes, as they are sent, of the scripts that a page names itself. */
export function firstScripts(folder: string): number {
  const html = readFileSync(join(folder, 'index.html'), 'utf8');
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  const named = files.filter((file) => file.endsWith('.js') && html.includes(`src="/${file}"`));
  return named.reduce((sum, file) => sum + gzipSync(readFileSync(join(folder, file))).length, 0) / 1000;
}
