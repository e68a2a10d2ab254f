/*
 * Draws hotel scenes of 800 by 600 from a seed. The word before the first hyphen chooses the
 * scene, or a hash does if no scene has that name, and a second hash chooses the palette. Both
 * bedroom scenes share one room and one bed, which are put together from strings. Only the facade
 * also reads the number made from the seed, to vary its height and its lit windows.
 */
import { hash, palettes, pick } from './palette';
import { circle, group, line, mirrored, oval, paint, picture, rect, shape, type Size } from './shapes';

/**
 * Hills and panes follow the width and height given, but the sun's radius and the strokes do not.
 * In the path, t mirrors the control point of q, so one hill is followed by a dip. The minus sign
 * also separates two numbers there, so height must be positive. The frame comes last to cover the
 * edges of the view.
 */
const windowView = (x: number, y: number, width: number, height: number) =>
  rect(x, y, width, height, '#BFE1F7') +
  shape(
    `M${x} ${y + height * 0.75}q${width * 0.25}-${height * 0.4} ${width * 0.5} 0t${width * 0.5} 0v${height * 0.25}h-${width}z`,
    '#8CC3A5',
  ) +
  circle(x + width * 0.74, y + height * 0.26, 20, '#FFF0BF') +
  line(`M${x + width / 2} ${y}v${height}`, '#fff', 7) +
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="none" stroke="#fff" stroke-width="10"/>`;

/**
 * Built once and reused as text. The mirror axis 535 is the middle of the mattress, 340 + 390 / 2,
 * and the blanket comes after the pillows to cover their lower part.
 */
const bed =
  rect(330, 250, 400, 180, paint.deep, 24) +
  rect(340, 350, 390, 130, paint.white, 18) +
  mirrored(rect(366, 312, 150, 68, '#fff', 22) + rect(366, 366, 150, 6, '#DDE0E8'), 535) +
  rect(340, 410, 390, 82, paint.body, 14) +
  mirrored(rect(356, 490, 16, 34, '#7A5238'), 535);

/**
 * The beds arrive as finished markup and are painted over floor and wall, but before the night
 * table. They should stay right of x = 310, where that table ends.
 */
const bedroom = (beds: string) =>
  rect(0, 0, 800, 600, paint.ground) +
  rect(0, 440, 800, 160, '#CDA67E') +
  windowView(60, 90, 230, 230) +
  shape('M40 70h50q6 150-14 290H40zM260 70h50v290h-36q-18-140-14-290z', paint.body, 'opacity=".75"') +
  rect(410, 110, 150, 100, '#fff', 4) +
  shape('M420 200l40-50 30 30 24-20 36 40z', paint.deep, 'opacity=".6"') +
  beds +
  rect(226, 398, 84, 100, paint.wood, 6) +
  line('M268 398v-50', '#7A5238', 6) +
  shape('M240 350h56l-12-44h-32z', '#FFE3A1') +
  oval(530, 548, 250, 22, '#fff', 'opacity=".35"');

const views: Record<string, (seed: number) => string> = {
  room: () => bedroom(bed),
  // Only the width is halved. The bed's span from x = 330 to 730 becomes 317 to 517 and 553 to
  // 753, which clears the night table and leaves a gap of 36.
  twin: () => bedroom(group(bed, 'translate(152 0) scale(.5 1)') + group(bed, 'translate(388 0) scale(.5 1)')),
  facade: (seed) => {
    // This gives 6, 7 or 8 floors. At 50 units a floor the roof line lands at y = 170, 120 or 70
    // while the foot of the house stays put.
    const floors = 6 + (seed % 3);
    const top = 470 - floors * 50;
    const rooms = Array.from({ length: floors * 7 }, (_, index) => {
      // One bit of the seed decides each window. Only the lowest 20 bits are used, so window 20
      // repeats window 0; as a floor has 7 windows, the repeat does not line up in columns.
      const lit = (seed >> (index % 20)) & 1;
      return rect(224 + (index % 7) * 52, top + 16 + Math.floor(index / 7) * 50, 36, 30, lit ? '#FFE7A8' : '#CFE6F7', 3);
    });
    // The windows go in before the door and its canopy, which hide those behind the entrance. Roof
    // and sign hang on top, so they move with the number of floors.
    return (
      rect(0, 0, 800, 600, paint.ground) +
      circle(670, 110, 40, '#FFF3CF') +
      rect(60, 300, 160, 180, paint.deep, 6, 'opacity=".4"') +
      rect(590, 260, 150, 220, paint.deep, 6, 'opacity=".4"') +
      rect(204, top, 390, 480 - top, paint.white, 10) +
      rooms.join('') +
      rect(190, top - 14, 418, 18, paint.deep, 6) +
      rect(330, 410, 140, 70, '#44505F') +
      rect(310, 396, 180, 18, paint.body, 6) +
      `<text x="400" y="${top - 26}" font-family="sans-serif" font-size="38" font-weight="800" letter-spacing="8" text-anchor="middle" fill="#7A5238">HOTEL</text>` +
      rect(0, 478, 800, 122, '#B9C2CC') +
      shape('M330 478h140l90 122H240z', '#DDE2E8') +
      [90, 150, 650, 710].map((x) => rect(x - 5, 440, 10, 46, '#7A5238') + circle(x, 420, 38, paint.leaf)).join('')
    );
  },
  // The terrace starts at y = 346 and is painted after the house and palms, so it covers their
  // feet at 350 and 360. The swimming ring is a full disc with a smaller one in the water's colour
  // on top.
  pool: () =>
    rect(0, 0, 800, 600, '#BFE6F8') +
    circle(640, 100, 44, '#FFF0BF') +
    rect(70, 130, 330, 220, paint.white, 8) +
    Array.from({ length: 12 }, (_, index) =>
      rect(96 + (index % 4) * 76, 156 + Math.floor(index / 4) * 62, 54, 40, '#A9D3EA', 4),
    ).join('') +
    [470, 560, 680, 750].map((x) => rect(x - 5, 290, 10, 70, '#7A5238') + circle(x, 270, 50, paint.leaf)).join('') +
    rect(0, 346, 800, 254, '#F1DFC4') +
    shape('M120 400h560l90 170H30z', '#fff') +
    shape('M136 412h528l76 146H60z', '#38B3D3') +
    [440, 478, 518]
      .map((y, index) => line(`M${190 + index * 30} ${y}q40-14 80 0t80 0 80 0`, '#fff', 6, 'opacity=".5"'))
      .join('') +
    circle(540, 470, 34, paint.body) +
    circle(540, 470, 15, '#38B3D3') +
    mirrored(shape('M64 350l40 22h86v12H98l-40-24z', '#fff') + line('M110 386v14M178 386v14', '#fff', 6), 400),
  // The leaves fan out by turning about 680,410, the middle of the pot's upper edge.
  lobby: () =>
    rect(0, 0, 800, 600, paint.ground) +
    rect(0, 430, 800, 170, '#E4D8C8') +
    [110, 250, 550, 690].map((x) => rect(x - 16, 60, 32, 376, paint.white)).join('') +
    line('M400 0v60', '#B98B4A', 5) +
    [0, 1, 2].map((row) => oval(400, 80 + row * 26, 110 - row * 32, 15, '#FFE3A1')).join('') +
    rect(290, 180, 220, 120, paint.deep, 8) +
    circle(400, 240, 38, '#F3D39B') +
    rect(220, 340, 360, 108, paint.wood, 10) +
    rect(206, 328, 388, 20, paint.white, 6) +
    rect(60, 420, 130, 64, paint.body, 20) +
    rect(60, 380, 130, 60, paint.deep, 20) +
    rect(650, 410, 60, 70, paint.white, 10) +
    [-24, 0, 24].map((x) => oval(680 + x, 370, 16, 46, paint.leaf, `transform="rotate(${x} 680 410)"`)).join(''),
};

const names = Object.keys(views) as [string, ...string[]];

/** "room-1", "twin-1", "facade-1", "pool-1" or "lobby-1"; any other seed gets one of them. */
export function hotelPicture(seed: string, size?: Size): string {
  const wanted = seed.split('-')[0] ?? '';
  // An own key is required, so an inherited name such as "toString" falls through to the pick.
  // Either way the name exists in views, which the later lookup relies on.
  const name = Object.hasOwn(views, wanted) ? wanted : pick(names, seed);
  return picture(800, 600, pick(palettes, `${seed} colour`), views[name]!(hash(seed)), size);
}
