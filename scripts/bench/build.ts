import { cpSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { npmRun, run, type Run } from '../command';

const app = 'dist/web';

/** Builds the app as it is delivered; gives the folder of a copy that the bench may add to. */
export async function buildApp(): Promise<string> {
  must(await npmRun('bundle:web'));
  const folder = 'dist/bench/app';
  rmSync(folder, { recursive: true, force: true });
  cpSync(app, folder, { recursive: true });
  return folder;
}

/** Builds a page of the bench with the app's own bundler, settings and HTML. */
export async function buildPage(name: 'empty' | 'rows'): Promise<string> {
  const folder = join('dist/bench', name);
  mkdirSync(folder, { recursive: true });
  const entry = `scripts/bench/pages/${name}.tsx`;
  const output = ['--bundle-output', join(folder, 'page.js')];
  const options = ['--platform', 'web', '--dev', 'false', '--entry-file', entry, ...output];
  must(await run('npx', ['expo', 'export:embed', ...options], { ...process.env, EXPO_OFFLINE: '1' }));
  const html = readFileSync(join(app, 'index.html'), 'utf8');
  const scripts = /<script src=.*<\/script>/;
  writeFileSync(join(folder, 'index.html'), html.replace(scripts, '<script src="/page.js" defer></script>'));
  return folder;
}

function must({ ok, output }: Run): void {
  if (!ok) throw new Error(output);
}
