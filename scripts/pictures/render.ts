/* Draws every picture of the app: `npm run pictures`, or `npm run pictures -- tab` for the files with "tab" in their name. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

import { account } from './account';
import { document, type Picture, type Pictures } from './art';
import { brand } from './brand';
import { community } from './community';
import { fuel } from './fuel';
import { encodeGif } from './gif';
import { hotel } from './hotel';
import { loadingFrames } from './loading';
import { mall } from './mall';
import { member } from './member';
import { orders } from './orders';
import { shared } from './shared';
import { shell } from './shell';
import { travel } from './travel';
import { travelBooking } from './travelBooking';
import { wallet } from './wallet';

const root = resolve(__dirname, '../../src/resource');
const wanted = process.argv[2] ?? '';
const font = { loadSystemFonts: true, defaultFontFamily: 'Noto Sans CJK SC' };

const pictures: Pictures = {
  ...brand,
  ...shell,
  ...shared,
  ...account,
  ...mall,
  ...orders,
  ...member,
  ...travel,
  ...travelBooking,
  ...hotel,
  ...wallet,
  ...community,
  ...fuel,
};

const drawPng = (picture: Picture): Buffer => new Resvg(document(picture), { font }).render().asPng();

const loading = 'icons/Loading.gif';

function drawLoading(): Buffer {
  const frames = loadingFrames().map((svg) => new Resvg(svg).render());
  const pixels = frames.map((frame) => frame.pixels);
  return encodeGif(frames[0]!.width, frames[0]!.height, pixels, 50);
}

const files = [...Object.keys(pictures), loading].filter((file) => file.includes(wanted));
for (const file of files) {
  const target = resolve(root, file);
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, file === loading ? drawLoading() : drawPng(pictures[file]!));
}

console.log(`${files.length} pictures drawn`);
