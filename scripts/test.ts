/** `npm test`: every check there is. Prints a line a step, and the whole output of what failed. */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { ensureChromium } from './browser';
import { npmRun, type Run } from './command';

type Tests = { passed: number; failed: number; skipped: number; repeated?: number };

const started = Date.now();
const scratch = mkdtempSync(join(tmpdir(), 'tests-'));
const total: Tests = { passed: 0, failed: 0, skipped: 0 };
const broken: string[] = [];

/** Prints how a check went, and all that it said when it failed. */
async function step(name: string, run: () => Promise<Run & { figures?: string }>): Promise<boolean> {
  const from = Date.now();
  const { ok, output, figures = '' } = await run();
  const seconds = `${((Date.now() - from) / 1000).toFixed(1)} s`;
  console.log(`${ok ? '✓' : '✗'} ${name.padEnd(16)}${seconds.padStart(8)}  ${figures}`.trimEnd());
  if (!ok) {
    broken.push(name);
    console.log(`\n${output.trim()}\n`);
  }
  return ok;
}

/** Adds up the tests of a run. One without tests, or without a result, has failed. */
async function counted(run: Promise<Run>, count: (output: string) => Tests) {
  const { ok, output } = await run;
  try {
    const { passed, failed, skipped, repeated = 0 } = count(output);
    total.passed += passed;
    total.failed += failed;
    total.skipped += skipped;
    const figures = `${passed + failed} tests${repeated > 0 ? `, ${repeated} walked twice` : ''}`;
    return { ok: ok && failed === 0 && passed > 0, output, figures };
  } catch {
    return { ok: false, output, figures: 'no result' };
  }
}

function unitTests(name: string, ...choice: string[]) {
  const file = join(scratch, `${name}.json`);
  return counted(npmRun('unit', '--json', `--outputFile=${file}`, ...choice), () => {
    const report = JSON.parse(readFileSync(file, 'utf8')) as Record<string, number>;
    return {
      passed: report.numPassedTests ?? 0,
      failed: report.numFailedTests ?? 0,
      skipped: (report.numPendingTests ?? 0) + (report.numTodoTests ?? 0),
    };
  });
}

/** The tests that draw every screen take longest, and compile on the way what all others need. */
const drawsScreens = '/src/shell/';

/** Node's test runner closes with lines such as "ℹ pass 12". */
function walkTests(output: string): Tests {
  const figure = (name: string) => {
    const found = [...output.matchAll(new RegExp(`^(?:ℹ|#) ${name} (\\d+)$`, 'gm'))].pop();
    if (!found) throw new Error(`No figure for ${name}.`);
    return Number(found[1]);
  };
  return {
    passed: figure('pass'),
    failed: figure('fail') + figure('cancelled'),
    skipped: figure('skipped') + figure('todo'),
    repeated: output.match(/^(?:ℹ|#) Once more, after /gm)?.length,
  };
}

async function main(): Promise<void> {
  // What needs a few cores runs side by side. The other tests get the machine for themselves.
  const [, , , web, , browser] = await Promise.all([
    step('types', () => npmRun('types')),
    step('lint', () => npmRun('lint')),
    step('folder rules', () => npmRun('rules')),
    step('web bundle', () => npmRun('bundle:web')),
    step('android bundle', () => npmRun('bundle:android')),
    step('browser', ensureChromium),
    step('screen tests', () => unitTests('screens', '--maxWorkers=3', drawsScreens)),
  ]);
  await step('unit tests', () => unitTests('others', `--testPathIgnorePatterns=${drawsScreens}`));
  if (web && browser) await step('browser walks', () => counted(npmRun('walks'), walkTests));
  else broken.push('browser walks (not run)');

  rmSync(scratch, { recursive: true, force: true });
  const { passed, failed, skipped } = total;
  console.log(`\nAll in ${Math.round((Date.now() - started) / 1000)} s.`);
  if (broken.length > 0) console.log(`Failed: ${broken.join(', ')}`);
  console.log(`${passed} passed, ${failed} failed${skipped > 0 ? `, ${skipped} skipped` : ''}`);
  process.exitCode = broken.length > 0 ? 1 : 0;
}

void main();
