/*
 * Builds the SVG markup of food and drink on a 400 by 400 field, back to front. Two helpers draw a
 * fruit at a given centre and radius, and the fruit bowl calls them several times; the other
 * drawings use fixed coordinates. Contents such as wine, milk and icing are separate shapes laid
 * over their vessel or cake, so their outlines must agree with what lies beneath.
 */
import { circle, line, oval, paint, rect, shape } from '../shapes';

/**
 * The highlight grows with r but the leaf keeps its size, starting 4 units inside the top edge so
 * that it looks attached. For orange(222, 158, 44) the highlight sits at 208.8, 142.6 with radius
 * 12.32 and the leaf starts at y = 118.
 */
const orange = (x: number, y: number, r: number) =>
  circle(x, y, r, '#FF9A3C') +
  circle(x - r * 0.3, y - r * 0.35, r * 0.28, '#FFC27E') +
  shape(`M${x} ${y - r + 4}c6-20 24-22 32-18-4 14-18 22-32 18z`, paint.leaf);

/**
 * As with the orange, the highlight scales and the stem does not: a radius of 40 gives a highlight
 * of 9.6.
 */
const apple = (x: number, y: number, r: number) =>
  circle(x, y, r, '#E8493F') +
  circle(x - r * 0.35, y - r * 0.3, r * 0.24, '#FF9A8C') +
  line(`M${x} ${y - r + 4}c0-8 4-14 8-18`, '#7A4A32', 5);

export const food = {
  // The bowl follows the fruit because its front, from y = 202 down, has to hide their lower
  // parts. Among the fruit, a later call overlaps an earlier one.
  fruit: () =>
    apple(150, 168, 40) +
    orange(222, 158, 44) +
    apple(278, 186, 34) +
    orange(118, 198, 34) +
    orange(186, 204, 40) +
    shape('M72 202h256l-18 104c-2 8-8 12-16 12H106c-8 0-14-4-16-12z', paint.wood) +
    line('M78 236h244M84 272h232', '#8E5F34', 5, 'opacity=".5"') +
    rect(150, 238, 100, 46, '#fff', 8) +
    `<text x="200" y="270" font-size="24" font-weight="700" font-family="PingFang SC, Noto Sans CJK SC, sans-serif" text-anchor="middle" fill="#3F9A55">鲜果</text>`,

  // Glass and wine both reach their lowest point at 310,264; the wine merely starts lower, at y =
  // 214 instead of 186, which sets how full the glass looks.
  wine: () =>
    shape('M178 58h44v76c0 22 30 26 30 62v108c0 8-6 14-14 14h-76c-8 0-14-6-14-14V196c0-36 30-40 30-62z', paint.deep) +
    rect(174, 54, 52, 50, paint.accent, 6) +
    rect(148, 212, 104, 72, '#FFF8EA', 2) +
    line('M166 234h68M178 252h44', paint.deep, 6) +
    line('M164 186c2-10 8-18 18-28', '#fff', 7, 'opacity=".4"') +
    line('M310 262v48', '#DDE2EA', 6) +
    shape('M280 186h60c4 50-6 78-30 78s-34-28-30-78z', paint.glass) +
    shape('M280 214h60c0 32-10 50-30 50s-30-18-30-50z', '#A92B45', 'opacity=".85"') +
    oval(310, 314, 28, 5, '#DDE2EA'),

  tea: () =>
    rect(112, 118, 128, 200, paint.body, 14) +
    oval(176, 118, 64, 17, paint.metal) +
    oval(176, 112, 56, 13, paint.white) +
    rect(134, 168, 84, 110, '#FFF8EA', 6) +
    shape('M176 250c-34-12-28-50 0-66 28 16 34 54 0 66zM176 250v-46', paint.leaf) +
    shape('M246 262h92c0 36-20 54-46 54s-46-18-46-54z', paint.white) +
    oval(292, 262, 46, 10, '#C98A3C'),

  // The coloured wave repeats the carton's sides, x = 136 and 268, and its rounded bottom, so it
  // fills the lower part without spilling over the edge.
  milk: () =>
    shape('M136 148l30-52h72l30 52v160c0 6-4 10-10 10H146c-6 0-10-4-10-10z', paint.white) +
    shape('M136 148l30-52h72l30 52z', paint.body) +
    rect(162, 76, 80, 24, paint.deep, 4) +
    shape('M136 232c40-34 70 20 132-14v90c0 6-4 10-10 10H146c-6 0-10-4-10-10z', paint.body) +
    `<text x="202" y="206" font-size="40" font-weight="700" font-family="PingFang SC, Noto Sans CJK SC, sans-serif" text-anchor="middle" fill="#414C5F">鲜奶</text>`,

  // The rows are x, y and turn. Each crisp turns about its own centre, so x and y stay its true
  // position; all rows hold three numbers, so the zero defaults do not come into play.
  snack: () =>
    shape('M118 88c54 14 110 14 164 0l-8 112 10 118c-56-14-112-14-168 0l10-118z', paint.body) +
    line('M118 104c54 14 110 14 164 0M118 302c54-14 110-14 164 0', '#fff', 5, 'opacity=".5"') +
    circle(200, 200, 56, '#fff', 'opacity=".95"') +
    [
      [182, 190, -20],
      [218, 196, 24],
      [198, 220, 4],
    ]
      .map(([x = 0, y = 0, turn = 0]) =>
        oval(x, y, 24, 15, '#F4B640', `transform="rotate(${turn} ${x} ${y})" stroke="#C98A1F" stroke-width="3"`),
      )
      .join(''),

  // The cherries come after the icing and dip into its top edge. Each leaf is 24 wide and starts
  // at x - 12, which centres it on its cherry.
  cake: () =>
    oval(200, 300, 132, 18, paint.white) +
    rect(100, 196, 200, 102, '#F7DDBB', 14) +
    rect(100, 238, 200, 16, paint.body) +
    shape(
      'M100 202c0-36 200-36 200 0v18c-12 18-26 18-34 0-10 26-30 26-40 0-10 18-30 18-40 0-10 26-28 26-38 0-10 18-36 18-48 0z',
      paint.white,
    ) +
    [142, 200, 258]
      .map((x) => circle(x, 168, 19, '#E8493F') + shape(`M${x - 12} 154c8-10 16-10 24 0-8 6-16 6-24 0z`, paint.leaf))
      .join(''),
};
