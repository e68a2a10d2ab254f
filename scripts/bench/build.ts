import { cpSync, rmSync } from 'node:fs';

import { npmRun } from '../command';

/** Builds the app as it is delivered; gives the folder of a copy that the bench may add to. */
export async function buildApp(): Promise<string> {
  const built = await npmRun('bundle:web');
  if (!built.ok) throw new Error(built.output);
  const folder = 'dist/bench/app';
  rmSync(folder, { recursive: true, force: true });
  cpSync('dist/web', folder, { recursive: true });
  return folder;
}
