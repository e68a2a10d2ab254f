/*
 * Builds the SVG markup of clothes, bags and things to wear on a 400 by 400 field. Straps, handles
 * and other parts that sit behind are painted first, and the main body then hides their ends.
 * Several drawings repeat an edge or a corner point in two paths so that a darker panel fits its
 * ground, and such numbers have to change together.
 */
import { circle, line, mirrored, oval, paint, rect, shape } from '../shapes';

export const fashion = {
  // The dark heel opens with the same curve as the upper, from 74,196 to 136,172, so that both
  // share the collar's edge. The sole starts at y = 284 and covers the flat bottom of the upper at
  // 292.
  sneaker: () =>
    shape('M74 196c22 12 48 4 62-24l54 34c32 28 62 36 104 42 34 6 42 26 42 44H66c-8-34-4-66 8-96z', paint.body) +
    shape('M74 196c22 12 48 4 62-24l26 16c-20 38-58 50-98 44z', paint.deep) +
    shape('M262 244c48 2 74 16 74 46h-82c-10-16-8-34 8-46z', paint.white) +
    rect(58, 284, 284, 32, paint.white, 16) +
    line('M62 302h276', paint.accent, 7) +
    line('M172 204l-16 20M194 218l-16 20M218 230l-14 20', '#fff', 9) +
    line('M112 268c40 8 72-2 100-22', '#fff', 12),

  bag: () =>
    line('M146 164c0-96 108-96 108 0', paint.deep, 14) +
    shape('M104 158h192l22 140c2 12-6 20-18 20H100c-12 0-20-8-18-20z', paint.body) +
    shape('M104 158h192l8 54c-60 34-148 34-208 0z', paint.deep) +
    rect(184, 216, 32, 40, paint.metal, 8) +
    circle(200, 232, 5, '#5C6472') +
    line('M112 236l-8 60', '#fff', 7, 'opacity=".35"'),

  // The side pockets reach from x = 88 to 134, but the body painted after them starts at 112, so
  // only their outer 24 units show.
  backpack: () =>
    line('M172 92c0-34 56-34 56 0', paint.deep, 12) +
    mirrored(rect(88, 206, 46, 88, paint.deep, 18), 200) +
    rect(112, 84, 176, 234, paint.body, 64) +
    rect(134, 206, 132, 94, paint.deep, 24) +
    line('M146 226h108', paint.accent, 6) +
    line('M134 160c40-20 92-20 132 0', '#fff', 5, 'opacity=".6"') +
    rect(192, 226, 16, 28, paint.accent, 6),

  // One mark at twelve o'clock is turned about the centre of the dial, 200 and 196. Its middle
  // lies 52 above that point, so a turn of 90 brings it to x = 252, y = 196. The pin comes last to
  // cover the joint of the hands.
  watch: () =>
    shape('M158 60h84l12 84H146zM146 250h108l-12 82h-84z', paint.deep) +
    rect(274, 180, 16, 32, paint.metal, 6) +
    circle(200, 196, 82, paint.metal) +
    circle(200, 196, 68, paint.white) +
    [0, 90, 180, 270].map((turn) => rect(197, 136, 6, 16, '#414C5F', 3, `transform="rotate(${turn} 200 196)"`)).join('') +
    line('M200 196v-40', '#2B3240', 8) +
    line('M200 196l32 20', paint.accent, 6) +
    circle(200, 196, 7, '#2B3240'),

  shirt: () =>
    shape('M152 92l-78 48 26 62 38-18v134h124V184l38 18 26-62-78-48c-16 28-80 28-96 0z', paint.body) +
    line('M152 92c16 34 80 34 96 0', paint.deep, 10) +
    line('M138 184v-34M262 184v-34', '#000', 3, 'opacity=".12"') +
    circle(200, 204, 28, paint.accent) +
    shape('M172 210c16-18 22 8 34-8 8-8 16-4 22 4-4 16-16 26-28 26s-24-8-28-22z', '#fff', 'opacity=".8"'),

  // The belt runs from x = 156 to 244, the width of the dress at its waist, y = 180, and hides the
  // corner where bodice and skirt meet.
  dress: () =>
    line('M170 76l4 40M230 76l-4 40', paint.deep, 9) +
    shape('M164 106c20 18 52 18 72 0l8 74 62 126c-64 18-148 18-212 0l62-126z', paint.body) +
    shape('M156 176h88v18h-88z', paint.accent) +
    line('M176 206l-26 100M200 206v108M224 206l26 100', '#000', 3, 'opacity=".1"'),

  glasses: () =>
    line('M96 196l-34-40M304 196l34-40', '#2B3240', 10) +
    mirrored(
      circle(136, 224, 54, paint.body) + circle(136, 224, 42, paint.black) + line('M112 214l22-22', '#fff', 9, 'opacity=".5"'),
      200,
    ) +
    line('M186 212c8-10 20-10 28 0', paint.deep, 11),

  // The open ends of the handle at y = 104 disappear behind the body, which starts at 100; the
  // wheels are painted after it and stand in front.
  suitcase: () =>
    line('M168 104V58h64v46', '#949DAB', 10) +
    rect(112, 100, 176, 202, paint.body, 28) +
    [148, 182, 216, 250].map((x) => line(`M${x} 122v158`, '#000', 5, 'opacity=".1"')).join('') +
    mirrored(circle(144, 308, 12, paint.black), 200) +
    rect(176, 96, 48, 14, paint.black, 7) +
    oval(246, 150, 16, 16, paint.accent),

  // The dark middle panel reuses the canopy's scallop points at x = 130, 200 and 270 on y = 208.
  // Moving them in one path only would let the lower edges part.
  umbrella: () =>
    line('M200 90v196c0 34-42 30-42 4', '#8A5A34', 10) +
    shape('M62 208C70 60 330 60 338 208c-20-20-50-20-68 0-20-20-50-20-70 0-20-20-50-20-70 0-18-20-48-20-68 0z', paint.body) +
    shape('M200 96c-50 10-70 60-70 112 20-20 50-20 70 0 20-20 50-20 70 0 0-52-20-102-70-112z', paint.deep) +
    line('M200 96V82', '#8A5A34', 8),
};
