import { createHash } from 'node:crypto';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import { renderAsync } from '@resvg/resvg-js';

const kept = 'node_modules/.cache/pictures';
const drawing = new Map<string, Promise<Buffer>>();

/**
 * A drawing as the PNG that the real servers would send: browsers paint drawings anew whenever they scroll.
 * Each is made once, beside the server's other work, and kept on disk.
 */
export function asPng(svg: string): Promise<Buffer> {
  const name = createHash('sha1').update(svg).digest('hex');
  const picture = drawing.get(name) ?? find(join(kept, `${name}.png`), svg);
  drawing.set(name, picture);
  return picture.finally(() => drawing.delete(name));
}

async function find(file: string, svg: string): Promise<Buffer> {
  const found = await readFile(file).catch(() => undefined);
  if (found?.length) return found;
  const font = { loadSystemFonts: svg.includes('<text'), defaultFontFamily: 'Noto Sans CJK SC' };
  const picture = (await renderAsync(svg, { font })).asPng();
  await mkdir(kept, { recursive: true });
  await writeFile(file, picture);
  return picture;
}
