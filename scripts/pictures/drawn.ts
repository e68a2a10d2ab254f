import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Picture } from './art';

/** A picture that is a drawing of its own, in `drawings/`. */
export function drawn(name: string, width: number, height: number): Picture {
  const svg = readFileSync(join(__dirname, 'drawings', `${name}.svg`), 'utf8');
  return { width, height, body: svg.replace(/ width="\d+" height="\d+"/, ` width="${width}" height="${height}"`) };
}
