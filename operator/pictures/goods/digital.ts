/*
 * Builds the SVG markup of electronic goods for a field 400 units wide and high. A drawing is a
 * string of shapes joined with +, and SVG paints them in that order, so a later shape covers an
 * earlier one. goods.ts spreads this table into its products and calls the chosen entry after
 * laying down a shadow centred at y = 318, which is why the things end near that height.
 */
import { circle, line, mirrored, oval, paint, rect, shape } from '../shapes';

/**
 * A key is the word that a seed starts with, so it must hold no hyphen: productOf looks up only
 * the part before the first one.
 */
export const digital = {
  headphones: () =>
    line('M104 232C84 44 316 44 296 232', paint.body, 24) +
    line('M124 172C142 86 258 86 276 172', '#fff', 6, 'opacity=".5"') +
    mirrored(rect(78, 202, 56, 110, paint.body, 26) + rect(116, 210, 30, 94, paint.black, 14), 200),

  // The stems of the buds reach down to y = 202, over the top edge of the case at 178, so the case
  // has to come first.
  earbuds: () =>
    rect(98, 178, 204, 136, paint.white, 52) +
    line('M100 222h200', '#B5BCC8', 4) +
    circle(200, 262, 6, paint.accent) +
    mirrored(
      shape('M132 108c0-36 54-36 54 2 0 22-12 28-20 30v62h-18v-64c-10-4-16-14-16-30z', paint.body) +
        oval(148, 112, 10, 14, '#2B3240'),
      200,
    ),

  // The wave has lower corners of 20 like the screen's and so stays inside it. The icons start at
  // x = 150, 186 and 222 and are 28 wide, so the row ends at 250 and centres on 200.
  phone: () =>
    rect(126, 62, 148, 256, paint.black, 26) +
    rect(134, 70, 132, 240, paint.body, 20) +
    shape('M134 236c50-40 84 26 132-16v70c0 12-8 20-20 20h-92c-12 0-20-8-20-20z', paint.deep, 'opacity=".55"') +
    rect(176, 80, 48, 12, '#1D232E', 6) +
    `<text x="200" y="158" font-family="sans-serif" font-size="38" font-weight="300" text-anchor="middle" fill="#fff">09:41</text>` +
    [0, 1, 2].map((index) => rect(150 + index * 36, 266, 28, 28, '#fff', 8, 'opacity=".85"')).join(''),

  camera: () =>
    rect(152, 116, 96, 46, paint.deep, 12) +
    rect(74, 144, 252, 160, paint.body, 28) +
    rect(74, 184, 252, 76, paint.black) +
    circle(200, 222, 66, paint.metal) +
    circle(200, 222, 52, paint.black) +
    circle(200, 222, 30, '#33507E') +
    circle(186, 208, 10, '#fff', 'opacity=".7"') +
    rect(276, 160, 32, 14, '#fff', 5, 'opacity=".9"') +
    rect(96, 130, 36, 16, paint.black, 6),

  speaker: () =>
    rect(128, 76, 144, 242, paint.body, 40) +
    circle(200, 232, 54, paint.black) +
    circle(200, 232, 36, paint.metal) +
    circle(200, 232, 18, paint.black) +
    circle(200, 132, 28, paint.black) +
    circle(200, 132, 13, paint.metal) +
    line('M144 122v120', '#fff', 7, 'opacity=".45"'),

  // The lid ends at y = 262, where the base begins, and the wave closes at 254, the lower edge of
  // the screen.
  laptop: () =>
    rect(96, 116, 208, 146, paint.black, 14) +
    rect(106, 126, 188, 128, paint.body, 6) +
    shape('M106 226c50-44 84 10 120-20 30-24 50-12 68 0v48H106z', paint.deep, 'opacity=".6"') +
    circle(252, 160, 15, paint.accent) +
    shape('M64 262h272l18 38c4 10-2 16-12 16H58c-10 0-16-6-12-16z', paint.metal) +
    rect(168, 264, 64, 8, '#8A93A1', 4),
};
