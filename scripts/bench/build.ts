import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { npmRun, run, type Run } from '../command';

const app = 'dist/web';

/** Builds the app as it is delivered; gives its folder. */
export async function buildApp(): Promise<string> {
  must(await npmRun('bundle:web'));
  return app;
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
  writeFileSync(join(folder, 'index.html'), html.replace(/<script src="[^"]+"/, '<script src="/page.js"'));
  return folder;
}

function must({ ok, output }: Run): void {
  if (!ok) throw new Error(output);
}
