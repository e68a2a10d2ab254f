/*
 * Draws beauty products as pieces of SVG, to be placed by whoever asks for them. Each entry is a
 * function that joins its shapes from back to front, so a label or a shine must come after the
 * body it lies on. All of them stand on the same line, y = 318, and a new one should end there too
 * to line up with the rest.
 */
import { circle, line, oval, paint, rect, shape } from '../shapes';

export const beauty = {
  // The stick comes before the metal and the case, which cover its lower end; the cap stands
  // beside it.
  lipstick: () =>
    shape('M172 178v-72c0-22 44-44 56-46v118z', '#D93A4E') +
    shape('M172 106c0-22 44-44 56-46 0 30-24 52-56 62z', '#fff', 'opacity=".35"') +
    rect(164, 172, 72, 50, paint.metal, 4) +
    rect(154, 214, 92, 104, paint.black, 10) +
    rect(154, 226, 92, 7, paint.accent) +
    rect(270, 206, 62, 112, paint.black, 10) +
    rect(270, 296, 62, 7, paint.accent),

  cream: () =>
    rect(100, 196, 200, 122, paint.body, 34) +
    rect(92, 142, 216, 66, paint.white, 16) +
    rect(92, 196, 216, 9, paint.metal) +
    rect(142, 232, 116, 50, '#fff', 8, 'opacity=".9"') +
    line('M164 250h72M176 266h48', paint.deep, 5) +
    line('M116 224v60', '#fff', 8, 'opacity=".5"'),

  perfume: () =>
    rect(172, 70, 56, 56, paint.black, 8) +
    rect(182, 122, 36, 22, paint.metal) +
    rect(112, 140, 176, 178, paint.body, 26) +
    rect(128, 186, 144, 116, paint.deep, 14, 'opacity=".55"') +
    rect(154, 206, 92, 58, '#fff', 6, 'opacity=".92"') +
    line('M172 226h56M182 244h36', paint.deep, 5) +
    line('M130 160v120', '#fff', 9, 'opacity=".6"'),

  // The label is exactly as wide as the bottle, from 132 to 268, and therefore has square corners.
  serum: () =>
    rect(182, 60, 36, 60, paint.black, 16) +
    rect(170, 110, 60, 38, paint.metal, 6) +
    shape('M170 146h60c6 24 38 22 38 60v90c0 14-10 22-22 22h-92c-12 0-22-8-22-22v-90c0-38 32-36 38-60z', paint.body) +
    rect(132, 214, 136, 66, '#fff', 0, 'opacity=".92"') +
    line('M154 236h92M172 256h56', paint.deep, 6) +
    line('M148 196c2-10 8-16 16-24', '#fff', 8, 'opacity=".6"'),

  // The six colours fill two rows of three: the fifth, index 4, falls in column 1 of row 1, at 168
  // and 260.
  palette: () =>
    rect(82, 100, 236, 104, paint.black, 20) +
    rect(98, 116, 204, 74, paint.glass, 10) +
    rect(74, 196, 252, 122, paint.black, 20) +
    ['#F7C9B2', '#E88C7D', '#B95C5C', '#F3DFC1', '#D6A27C', '#8C5A4A']
      .map((color, index) => rect(96 + (index % 3) * 72, 212 + Math.floor(index / 3) * 48, 62, 40, color, 8))
      .join('') +
    line('M122 172l40-42', '#fff', 8, 'opacity=".6"'),

  // The triples are centre and radius of the bubbles. Each gets a shine up and to the left, a
  // fifth of its size: the bubble of 26 has one of 5.2.
  soap: () =>
    oval(200, 296, 126, 22, paint.wood) +
    rect(96, 198, 208, 92, paint.body, 44) +
    rect(122, 216, 156, 54, '#fff', 26, 'opacity=".25"') +
    [
      [118, 156, 26],
      [166, 122, 18],
      [258, 150, 32],
      [220, 94, 12],
    ]
      .map(([x = 0, y = 0, r = 0]) => circle(x, y, r, paint.glass) + circle(x - r / 3, y - r / 3, r / 5, '#fff'))
      .join(''),
};
