/* Draws every picture of the app: `npm run pictures`, or `npm run pictures -- tab` for the files with "tab" in their name. */
import { Resvg } from '@resvg/resvg-js';
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { document } from './art';
import { brand } from './brand';
import { encodeGif } from './gif';
import { loadingFrames } from './loading';
import { shared } from './shared';
import { shell } from './shell';
import { subsystems } from './subsystems';

const root = resolve(__dirname, '../../src/resource');
const wanted = process.argv[2] ?? '';
const font = { loadSystemFonts: true, defaultFontFamily: 'Noto Sans CJK SC' };

function save(file: string, data: Buffer) {
  const target = resolve(root, file);
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, data);
}

const pictures = Object.entries({ ...brand, ...shell, ...shared, ...subsystems }).filter(([file]) => file.includes(wanted));
for (const [file, picture] of pictures) save(file, new Resvg(document(picture), { font }).render().asPng());

if ('icons/Loading.gif'.includes(wanted)) {
  const frames = loadingFrames().map((svg) => new Resvg(svg).render());
  const first = frames[0];
  if (first)
    save(
      'icons/Loading.gif',
      encodeGif(
        first.width,
        first.height,
        frames.map((f) => f.pixels),
        50,
      ),
    );
}

console.log(`${pictures.length} pictures drawn`);
