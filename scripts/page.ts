import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from './command';

/** Builds a page from `entry` with the app's own bundler, settings and HTML, all its code in one script. */
export async function buildPage(folder: string, entry: string, { dev = false } = {}): Promise<string> {
  mkdirSync(folder, { recursive: true });
  const output = ['--bundle-output', join(folder, 'page.js'), '--assets-dest', folder];
  const options = ['--platform', 'web', '--dev', String(dev), '--entry-file', entry, ...output];
  const built = await run('npx', ['expo', 'export:embed', ...options], { ...process.env, EXPO_OFFLINE: '1' });
  if (!built.ok) throw new Error(built.output);
  const html = readFileSync('public/index.html', 'utf8');
  writeFileSync(join(folder, 'index.html'), html.replace('</body>', '<script src="/page.js" defer></script></body>'));
  return folder;
}
