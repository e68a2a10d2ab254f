/*
 * Looks for a Chromium and, as root on Debian, installs one if there is none. Callers must test ok
 * first: output is either the browser's path or the text of the failure.
 */
import { existsSync } from 'node:fs';

import { findChromium } from '../e2e/support/chromium';
import { run, type Run } from './command';

/** The browser that the walks need: found, or installed where that is one command away. */
export async function ensureChromium(): Promise<Run> {
  const found = look();
  // Where the platform has no getuid, as on Windows, this is false and nothing is installed.
  const isRoot = process.getuid?.() === 0;
  if (found.ok || !isRoot || !existsSync('/etc/debian_version')) return found;

  // Keeps apt-get from stopping to ask questions that nobody would answer.
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const update = await run('apt-get', ['update'], env);
  const install = await run('apt-get', ['install', '-y', 'chromium', 'fonts-noto-cjk'], env);
  const now = look();
  // A second look decides, not apt-get's own result; its output is passed on only if the browser
  // is still missing.
  return now.ok ? now : { ok: false, output: [update.output, install.output, now.output].join('\n') };
}

function look(): Run {
  try {
    return { ok: true, output: findChromium() };
  } catch {
    return {
      ok: false,
      output: `No Chromium found. Install it (Debian: apt-get install chromium fonts-noto-cjk), or say
where your Chromium or Chrome is: CHROMIUM=/path/to/chrome npm test`,
    };
  }
}
