/*
 * Builds the SVG markup of toys, a bottle, a plant and pet food as strings joined from back to
 * front on a 400 by 400 field. Paired parts are given once, for the left side, to mirrored
 * together with 200, the middle of the field, so moving a thing sideways means moving that axis
 * too.
 */
import { circle, line, mirrored, oval, paint, rect, shape } from '../shapes';

export const family = {
  // Ears and arms come before the body and head, which cover their inner ends. The bow comes last
  // because it lies over the seam where the head, down to y = 202, overlaps the body, which starts
  // at 170.
  bear: () =>
    mirrored(circle(144, 92, 28, paint.body) + circle(144, 92, 15, paint.accent), 200) +
    mirrored(oval(116, 232, 24, 42, paint.deep, 'transform="rotate(24 116 232)"'), 200) +
    oval(200, 244, 78, 74, paint.body) +
    oval(200, 254, 46, 48, paint.accent) +
    mirrored(oval(142, 298, 34, 24, paint.deep), 200) +
    circle(200, 134, 68, paint.body) +
    oval(200, 154, 32, 25, '#FFF6EA') +
    oval(200, 144, 11, 8, '#2B3240') +
    line('M200 152v8M188 164c6 6 18 6 24 0', '#2B3240', 4) +
    mirrored(circle(172, 124, 7, '#2B3240'), 200) +
    shape('M200 196l-32-14v30zM200 196l32-14v30z', '#E8493F'),

  // Cap, ring and body overlap by a few units (the ring starts at 106, the cap ends at 112), so no
  // gap shows between them.
  bottle: () =>
    rect(160, 62, 80, 50, paint.black, 14) +
    rect(152, 106, 96, 18, paint.metal, 6) +
    rect(136, 120, 128, 198, paint.body, 30) +
    rect(136, 246, 128, 20, paint.accent) +
    line('M156 148v84', '#fff', 10, 'opacity=".5"') +
    line('M226 64c34-20 52 6 34 32', paint.deep, 9),

  // A letter's x is the middle of its block, as in 82 + 48 = 130, and its baseline lies 66 below
  // the block's top. The upper block turns about its own centre, 180 and 168, so it tilts without
  // shifting.
  blocks: () =>
    rect(82, 222, 96, 96, paint.body, 12) +
    rect(186, 222, 96, 96, '#4C90E6', 12) +
    rect(132, 120, 96, 96, '#F4B640', 12, 'transform="rotate(-6 180 168)"') +
    shape('M294 318l32-62 32 62z', '#3FB591', 'stroke="#3FB591" stroke-width="10" stroke-linejoin="round"') +
    [
      ['A', 130, 288],
      ['B', 234, 288],
      ['C', 180, 186],
    ]
      .map(
        ([letter, x, y]) =>
          `<text x="${x}" y="${y}" font-family="sans-serif" font-size="52" font-weight="800" text-anchor="middle" fill="#fff">${letter}</text>`,
      )
      .join(''),

  // The pot and its rim come last to hide the foot of the stem, which runs down to y = 226 behind
  // a rim that starts at 212.
  plant: () =>
    line('M200 226V112', '#3F9A55', 8) +
    mirrored(
      shape('M200 214c-82 6-100-44-104-82 52-4 96 20 104 82z', paint.leaf) +
        shape('M200 152c-46-4-58-40-54-74 36 6 56 36 54 74z', '#57B36A'),
      200,
    ) +
    shape('M134 224h132l-14 84c-2 6-6 10-12 10h-80c-6 0-10-4-12-10z', paint.body) +
    rect(124, 212, 152, 28, paint.deep, 10),

  petFood: () =>
    shape('M120 90h160l14 216c0 8-4 12-12 12H118c-8 0-12-4-12-12z', paint.body) +
    rect(116, 76, 168, 24, paint.deep, 6) +
    circle(200, 206, 62, '#fff', 'opacity=".95"') +
    oval(200, 222, 26, 21, paint.deep) +
    mirrored(oval(164, 196, 11, 15, paint.deep) + oval(187, 176, 11, 16, paint.deep), 200),
};
