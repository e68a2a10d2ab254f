/*
 * Builds the SVG markup of household things on the common 400 by 400 field. As in the other
 * product tables, an entry takes no arguments and returns shapes joined from back to front. Seams
 * are hidden by overlap: a part that carries or closes another is painted later and starts a
 * little before the first one ends.
 */
import { circle, line, mirrored, oval, paint, rect, shape } from '../shapes';

/** Things on a field of 400 by 400 that stand on the line y = 318. */
export const home = {
  mug: () =>
    line('M262 192c62-14 66 84-4 78', paint.deep, 20) +
    shape('M124 152h146v118c0 30-20 48-46 48h-54c-26 0-46-18-46-48z', paint.body) +
    oval(197, 152, 73, 15, paint.white) +
    oval(197, 155, 61, 10, '#7A4A32') +
    shape('M197 262c-46-28-34-58-14-58 8 0 12 6 14 10 2-4 6-10 14-10 20 0 32 30-14 58z', '#fff', 'opacity=".9"') +
    line('M172 124c-14-16 12-22 0-40M206 124c-14-16 12-22 0-40', '#fff', 8, 'opacity=".8"'),

  // The metal band from y = 198 to 210 hides the straight lower edge of the lid at 204, and the
  // feet reach 318, below the body's end at 306.
  riceCooker: () =>
    rect(92, 168, 216, 138, paint.body, 46) +
    shape('M96 204c0-64 46-92 104-92s104 28 104 92z', paint.white) +
    rect(92, 198, 216, 12, paint.metal, 6) +
    rect(170, 92, 60, 26, paint.black, 12) +
    rect(146, 226, 108, 56, paint.black, 16) +
    `<text x="200" y="262" font-family="monospace" font-size="28" font-weight="700" text-anchor="middle" fill="#8FF0D2">00:28</text>` +
    mirrored(rect(116, 300, 36, 18, paint.black, 8), 200),

  kettle: () =>
    line('M258 150c64-6 62 112 6 118', paint.black, 18) +
    shape('M140 134h112l24 160c2 14-6 24-20 24H136c-14 0-22-10-20-24z', paint.body) +
    shape('M144 160l-40-22-8 14 42 44z', paint.body) +
    oval(196, 134, 56, 14, paint.metal) +
    circle(196, 116, 11, paint.black) +
    rect(112, 296, 168, 22, paint.black, 10) +
    line('M156 168l-14 100', '#fff', 9, 'opacity=".5"'),

  // The seat starts at y = 200 and covers the lower edge of the back at 208. The inner legs stop
  // at 306, ten above the outer ones, so they seem to stand further behind.
  chair: () =>
    shape('M130 96c0-24 140-24 140 0l10 112H120z', paint.body) +
    rect(108, 200, 184, 36, paint.deep, 18) +
    line('M132 236l-16 80M268 236l16 80M164 236l-4 70M236 236l4 70', '#B57F4C', 12) +
    line('M150 112c-2 30-4 52-6 78', '#fff', 8, 'opacity=".4"'),

  // The seat cushion has to follow the back cushions and arms, since it covers the lower edge of
  // the former and the inner side of the latter. The pillow turns about its own centre, 126 + 29 =
  // 155 and 184 + 27 = 211.
  sofa: () =>
    rect(84, 150, 232, 110, paint.deep, 30) +
    mirrored(rect(104, 168, 94, 76, paint.body, 20), 200) +
    mirrored(rect(58, 194, 56, 96, paint.body, 26), 200) +
    rect(98, 234, 204, 52, paint.body, 16) +
    line('M200 240v40', '#000', 2, 'opacity=".12"') +
    rect(126, 184, 58, 54, paint.accent, 12, 'transform="rotate(-8 155 211)"') +
    line('M102 290v26M298 290v26', '#B57F4C', 12),

  // The cone of light comes first so that the shade and stand are not tinted by it. The pale oval
  // is as wide as the shade's lower edge, from x = 110 to 290.
  lamp: () =>
    shape('M112 196h176l70 122H42z', '#FFE9A8', 'opacity=".35"') +
    rect(193, 186, 14, 118, paint.metal) +
    oval(200, 308, 56, 11, paint.black) +
    shape('M156 88h88l46 108H110z', paint.body) +
    oval(200, 196, 90, 12, '#FFF3C9') +
    line('M160 104l-26 74', '#fff', 8, 'opacity=".45"'),

  // The inner oval lies 4 lower than the rim's, which leaves 12 units of rim at the far side and 4
  // at the near one and gives the pan its depth.
  pan: () =>
    line('M270 214l92-40', '#2B3240', 22) +
    shape('M72 210h216c0 68-40 100-108 100S72 278 72 210z', paint.body) +
    oval(180, 210, 110, 30, paint.deep) +
    oval(180, 214, 92, 22, paint.black) +
    shape('M128 214c4-18 34-22 52-16 24-8 56 4 48 18-8 12-40 14-56 10-20 4-46 0-44-12z', '#fff') +
    circle(180, 211, 12, '#FFB938'),

  // Row 0 is the lowest towel. Each next one lies 56 higher, starts 5 further right and is 10
  // narrower, so the pile stays centred on x = 200: row 2 runs from 108 to 292 at y = 150. The
  // second loop places a fold 28 below the top of each towel.
  towel: () =>
    [0, 1, 2]
      .map((row) => rect(98 + row * 5, 262 - row * 56, 204 - row * 10, 54, row % 2 ? paint.white : paint.body, 24))
      .join('') +
    [0, 1, 2].map((row) => line(`M${122 + row * 5} ${290 - row * 56}h${150 - row * 10}`, '#000', 3, 'opacity=".1"')).join(''),
};
