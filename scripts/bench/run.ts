/**
 * `npm run bench`: figures side by side from one run, so that their ratios hold on any machine.
 * `npm run bench -- 5` visits each page five times only.
 */
import { chromium } from 'playwright-core';

import { createOperator } from '../../operator/createOperator';
import { serve } from '../../operator/server';
import { ensureChromium } from '../browser';
import { buildPage } from '../page';
import { buildApp } from './build';
import { measureList } from './lists';
import { measureEvaluated } from './screens';
import { compareStarts, firstScripts } from './start';

/**
 * The fixed widths keep the ratios in one column. The aim is only printed, not compared, so a
 * missed aim does not fail the run.
 */
function show(name: string, figures: string, ratio: number, aim: string): void {
  console.log(`${name.padEnd(15)} ${ratio.toFixed(2).padStart(5)}   ${figures}   (aim: ${aim})`);
}

async function main(): Promise<void> {
  // On success, output is the path of the browser, used for the launch below; on failure it is the
  // message to show.
  const found = await ensureChromium();
  if (!found.ok) throw new Error(found.output);
  const page = (name: string) => buildPage(`dist/bench/${name}`, `scripts/bench/pages/${name}.tsx`);
  // The order counts: the addresses below are taken by position, and Promise.all keeps it.
  const folders = [await buildApp(), await page('empty'), await page('rows')] as const;
  // Port 0 lets the system pick a free port for each server, so the three can run side by side.
  const servers = await Promise.all(folders.map((webApp) => serve(createOperator(), { port: 0, webApp })));
  const [appAddress = '', emptyAddress = '', rows = ''] = servers.map((server) => server.address);
  const app = { address: appAddress, folder: folders[0], wanted: { shell: '[role=tablist]', home: '[aria-label=搜索]' } };
  const empty = { address: emptyAddress, folder: folders[1], wanted: { page: '[role=heading]' } };
  const browser = await chromium.launch({
    executablePath: found.output,
    args: ['--disable-gpu', '--disable-background-networking'],
  });
  try {
    // No argument gives NaN, which like 0 falls back to 15 rounds.
    const start = await compareStarts(browser, app, empty, Number(process.argv[2]) || 15);
    const compare = (name: string, moment: string, aim: string) => {
      // The ratio is the median of the ratios within each pair, so it may differ from the quotient
      // of the two times shown: 100/50, 300/100 and 200/40 have a median ratio of 3, though their
      // medians are 200 and 50.
      const times = start(moment);
      show(name, `${times.app.toFixed(0)} ms, empty page ${times.empty.toFixed(0)} ms`, times.ratio, aim);
    };
    compare('first picture', 'picture', 'under 1');
    compare('tab shell', 'shell', 'at most 1.8');
    compare('home', 'home', 'at most 3.3');
    const sent = { app: firstScripts(app.folder), empty: firstScripts(empty.folder) };
    // The aim here concerns the app's kilobytes, not the ratio printed in front.
    show(
      'first script',
      `${sent.app.toFixed(0)} kB sent, empty page ${sent.empty.toFixed(0)} kB`,
      sent.app / sent.empty,
      'under 160 kB',
    );

    // Same page, two lengths: ratios near 1 mean that a list's cost does not grow with its rows.
    const short = await measureList(browser, rows, 100);
    const long = await measureList(browser, rows, 10_000);
    show('list rows', `${long.mounted} mounted of 10,000, ${short.mounted} of 100`, long.mounted / short.mounted, 'equal');
    show(
      'list memory',
      `${long.megabytes.toFixed(1)} MB, ${short.megabytes.toFixed(1)} MB`,
      long.megabytes / short.megabytes,
      'equal',
    );

    // Must follow compareStarts, which writes into the app's index.html the script that sets the
    // title measureEvaluated waits for.
    const code = await measureEvaluated(browser, app);
    show('code at start', `${code.run.toFixed(0)} of ${code.all.toFixed(0)} kB`, code.run / code.all, 'under 0.33');
  } finally {
    // Runs after a failed measurement too; servers left open would keep the process from ending.
    await browser.close();
    await Promise.all(servers.map((server) => server.close()));
  }
}

void main();
