/*
 * Draws a face of 400 by 400 from a seed alone. Skin, hair, cut, colours and smile are each chosen
 * by the seed, and the parts are then joined from back to front, because in SVG later shapes cover
 * earlier ones.
 */
import { hash, palettes, pick } from './palette';
import { circle, mirrored, oval, paint, picture, rect, shape, line } from './shapes';

const skins: [string, ...string[]] = ['#FFDCC2', '#F8CBA8', '#F1BC94', '#FFE3CF'];
const hairs: [string, ...string[]] = ['#3A2B28', '#5C4033', '#7A5238', '#2B2F3C'];

/**
 * Each cut gives two layers: hair behind the body and face, and hair in front of them. A cut with
 * nothing behind gives an empty string there.
 */
const cuts: [(hair: string) => [string, string], ...((hair: string) => [string, string])[]] = [
  (hair) => [
    shape('M104 190c-6-150 198-150 192 0v104H104z', hair),
    shape('M128 176c10-66 134-66 144 0-38-6-66-18-84-42-10 22-30 36-60 42z', hair),
  ],
  (hair) => ['', shape('M122 184c-18-118 174-124 156 0-6-26-12-34-24-44-34 8-78 6-104-8-14 12-22 28-28 52z', hair)],
  (hair) => [circle(200, 78, 34, hair), shape('M122 186c-12-116 168-116 156 0-10-34-34-56-78-56s-68 22-78 56z', hair)],
  (hair) => [
    mirrored(oval(118, 210, 30, 56, hair), 200),
    shape('M124 180c0-96 152-96 152 0-50 0-74-10-90-30-14 18-34 28-62 30z', hair),
  ],
];

export function avatarPicture(seed: string): string {
  // The word after the seed makes a key of its own for each choice, so that skin, cut, hair and
  // colour do not all follow from one and the same key.
  const skin = pick(skins, `${seed} skin`);
  const [behind, before] = pick(cuts, `${seed} cut`)(pick(hairs, `${seed} hair`));
  // An odd hash gives the wider smile, 40 units across, an even one 32.
  const smile = hash(seed) % 2 ? 'M180 232c10 12 30 12 40 0' : 'M184 234c8 6 24 6 32 0';
  return picture(
    400,
    400,
    pick(palettes, `${seed} colour`),
    rect(0, 0, 400, 400, paint.ground) +
      behind +
      shape('M64 400c4-84 58-106 136-106s132 22 136 106z', paint.body) +
      rect(172, 238, 56, 76, skin, 28) +
      shape('M172 268c16 14 40 14 56 0v10c-16 14-40 14-56 0z', '#000', 'opacity=".07"') +
      oval(200, 196, 70, 76, skin) +
      mirrored(circle(174, 198, 7, '#2B2F3C') + circle(154, 220, 12, '#FF8F8F', 'opacity=".4"'), 200) +
      line(smile, '#B8574E', 5) +
      before,
  );
}
