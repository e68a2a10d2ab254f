/*
 * Draws landscapes as SVG on a canvas of 800 by 600. The seed names or picks a scene and a
 * palette, and its hash shapes the details. Without text, photo may mirror and tint the scene
 * before it is fitted to the wanted size. With text, the scene goes into a nested view of that
 * size and caption lays a dark fade and the words over it. Scenes paint from back to front, so the
 * order of their parts matters.
 */
import { hash, palettes, pick } from './palette';
import { circle, group, line, mirrored, oval, paint, picture, rect, shape, words, type Size } from './shapes';

/**
 * A ridge with its foot at y. The path runs on down to 600, so it covers what was painted before
 * it, and water or ground in front has to come later.
 */
const hills = (y: number, height: number, color: string, seed: number) => {
  // Three bits of the seed set one peak. For a seed of zero or more it lies 0.45 to 0.95 of the
  // height above y: with y 330 and height 90, between 289.5 and 244.5.
  const peak = (index: number) => y - height * (0.45 + ((seed >> (index * 3)) % 8) / 14);
  return shape(
    `M0 ${y}Q100 ${peak(0)} 220 ${y - height * 0.3}T430 ${peak(1)}T640 ${y - height * 0.35}T800 ${peak(2)}V600H0z`,
    color,
  );
};
const cloud = (x: number, y: number, scale: number) =>
  group(
    oval(0, 0, 62, 18, '#fff') + circle(-20, -12, 22, '#fff') + circle(14, -18, 28, '#fff'),
    `translate(${x} ${y}) scale(${scale})`,
  );
/**
 * The origin lies near the foot of the trunk, so x and y say where the tree stands and a larger
 * scale lets it grow upwards.
 */
const tree = (x: number, y: number, scale: number, color = '#2F7D5B') =>
  group(
    rect(-4, -8, 8, 22, '#6E4B34') + shape('M0-92L34-6H-34zM0-120L26-50H-26z', color),
    `translate(${x} ${y}) scale(${scale})`,
  );
/**
 * The trunk starts at 0,0 and the leaves spring from its top at 30,-160. At 110,520 with scale 1.5
 * that top lands at 155,280; if the trunk's end moves, the leaves must move with it.
 */
const palm = (x: number, y: number, scale: number) =>
  group(
    line('M0 0C10-60 6-110 30-160', '#8A6244', 12) +
      [
        'M30-160c30-34 70-24 84 8-30-12-56-14-84-8z',
        'M30-160c-30-34-70-24-84 8 30-12 56-14 84-8z',
        'M30-160c34 4 52 38 44 66-16-28-28-44-44-66z',
        'M30-160c-30 8-42 40-34 64 12-26 20-44 34-64zM30-160c-8-30 10-52 34-56-4 24-14 40-34 56z',
      ]
        .map((leaf) => shape(leaf, '#2F9A6A'))
        .join(''),
    `translate(${x} ${y}) scale(${scale})`,
  );
const pagoda = (x: number, y: number, scale: number) =>
  group(
    [0, 1, 2, 3]
      .map((floor) => {
        // Half the floor's width: 74, 60, 46 and 32 from the bottom up. Floors are 62 apart, 40 of
        // which are wall and the rest roof, so the mast can begin at -248, four floors up.
        const half = 74 - floor * 14;
        const top = -floor * 62;
        return (
          rect(-half + 18, top - 40, half * 2 - 36, 40, '#C9523C') +
          rect(-9, top - 30, 18, 30, '#7B2E22') +
          shape(`M${-half - 16} ${top - 34}q${half * 0.6} -4 ${half * 0.5} -26h${half + 32}q0 22 ${half * 0.5} 26z`, '#3E4A5C')
        );
      })
      .join('') + line('M0-248v-36', '#D9A441', 7),
    `translate(${x} ${y}) scale(${scale})`,
  );
/**
 * Here y is the ground line, unlike in rect, so houses of different heights stand level. Windows
 * at 0.2 and 0.6 of the width, each 0.2 wide, leave equal gaps; the roof juts out 14 on both
 * sides.
 */
const house = (x: number, y: number, width: number, height: number) =>
  rect(x, y - height, width, height, '#F7F3EC') +
  shape(`M${x - 14} ${y - height}q14-4 24-28h${width - 20}q10 24 24 28z`, '#44505F') +
  [0.2, 0.6].map((part) => rect(x + width * part, y - height * 0.62, width * 0.2, height * 0.3, '#8A5A3A', 2)).join('') +
  circle(x + width / 2, y - height + 14, 7, '#E8493F');

/**
 * The sky's two colours run from top to bottom behind the scene; draw returns what stands before
 * it.
 */
interface Scene {
  sky: [string, string];
  draw(seed: number): string;
}

/**
 * The keys are the words a seed may start with, and also the list that other seeds pick from, so a
 * new entry can change the place that such a seed gets.
 */
const scenes: Record<string, Scene> = {
  sea: {
    sky: ['#7CCBF5', '#DDF4FB'],
    // The water starts at 320 and has to follow the hills to hide their base. The foam repeats the
    // curve of the sand's upper edge, 2 higher, so the two curves must change together.
    draw: (seed) =>
      circle(620, 120, 46, '#FFE08F') +
      cloud(180, 120, 1.1) +
      cloud(470, 80, 0.7) +
      hills(330, 90, '#7DB8A8', seed) +
      rect(0, 320, 800, 280, '#2FA6C8') +
      shape('M0 390q200-24 400 0t400 0v210H0z', '#54C4D6') +
      shape('M0 452q200-34 400 6t400-20v162H0z', '#F6E2B6') +
      line('M0 450q200-34 400 6t400-20', '#fff', 10, 'opacity=".8"') +
      // Left of the middle: in banners, which are mirrored, it sails beside the words.
      group(
        shape('M470 350h90l-16 24h-58z', '#E8694E') + shape('M512 342v-84l50 84zM504 342v-62l-34 62z', '#fff'),
        'translate(-165 0)',
      ) +
      palm(110, 520, 1.5) +
      palm(196, 540, 1) +
      group(
        shape('M-70 0C-66-74 66-74 70 0z', '#F06C50') +
          shape('M-24 0C-20-74 20-74 24 0z', '#fff') +
          line('M0-56V50', '#8A6244', 6),
        'translate(600 486)',
      ),
  },
  mountain: {
    sky: ['#8DB9F2', '#FBE5D2'],
    // The nearer ridge reads the seed from bit 5 on, so that the two outlines differ. Trees
    // alternate between the heights 520 and 550.
    draw: (seed) =>
      circle(590, 170, 50, '#FFF0C2') +
      cloud(160, 110, 1) +
      shape('M40 420L250 130l90 120 90-150 250 320z', '#7C8FB8') +
      shape('M250 130l58 78-30 22-28-18-30 22-26-20zM430 100l66 84-34 26-32-24-34 26-22-34z', '#fff') +
      hills(440, 130, '#5E9C7E', seed) +
      hills(510, 110, '#3F8465', seed >> 5) +
      [60, 130, 660, 726, 590].map((x, index) => tree(x, 520 + (index % 2) * 30, 1)).join(''),
  },
  lake: {
    sky: ['#A5C9F3', '#FDEBDD'],
    // The water from 362 is painted after the pagoda, whose foot is at 366, so the building seems
    // to stand at the waterline. The ripples move right and shorten from 150 to 114.
    draw: (seed) =>
      circle(210, 150, 44, '#FFD9A0') +
      cloud(540, 110, 1.1) +
      hills(360, 150, '#9DB7C9', seed) +
      hills(370, 90, '#6E9FA0', seed >> 4) +
      pagoda(606, 366, 0.72) +
      rect(0, 362, 800, 240, '#7FB7C9') +
      [400, 440, 486, 530]
        .map((y, index) => line(`M${90 + index * 90} ${y}h${150 - index * 12}`, '#fff', 5, 'opacity=".5"'))
        .join('') +
      shape('M250 452h170q-14 34-40 34h-92q-26 0-38-34z', '#7A4A32') +
      shape('M284 452q8-46 50-46t50 46z', '#C99B62') +
      [
        [90, 560],
        [170, 576],
        [700, 566],
        [620, 584],
      ]
        .map(([x = 0, y = 0]) => oval(x, y, 52, 13, '#4C9A76'))
        .join('') +
      shape('M118 548c-20-16-8-38 0-44 8 6 20 28 0 44z', '#F08BA5'),
  },
  town: {
    sky: ['#B8D6F5', '#FFF1E0'],
    // The one scene that ignores the seed; its photos differ just by the side and the light that
    // photo chooses.
    draw: () =>
      cloud(180, 100, 1) +
      circle(640, 110, 38, '#FFE2A5') +
      house(30, 420, 130, 150) +
      house(180, 420, 170, 190) +
      house(380, 420, 130, 140) +
      house(540, 420, 220, 200) +
      rect(0, 420, 800, 180, '#7FB6B4') +
      rect(0, 414, 800, 22, '#B9B2A6') +
      shape('M250 470Q400 330 550 470h-50q-100-84-200 0z', '#CFC8BC') +
      line('M250 466Q400 326 550 466', '#A9A194', 8) +
      [500, 540].map((y) => line(`M120 ${y}h180M470 ${y + 16}h200`, '#fff', 5, 'opacity=".45"')).join('') +
      shape('M80 520h130q-10 28-30 28h-70q-22 0-30-28z', '#7A4A32'),
  },
  snow: {
    sky: ['#6F93CF', '#E9F1FC'],
    // The flakes are scattered by remainders instead of chance, so they stay put between calls:
    // flake 6 sits at 822 % 800 = 22 and 498 % 420 = 78.
    draw: (seed) =>
      shape('M120 420L330 110l210 310z', '#B8CAE6') +
      shape('M330 110l80 118-38 26-42-24-40 24-40-28z', '#fff') +
      hills(440, 120, '#DCE8F7', seed) +
      hills(510, 90, '#fff', seed >> 3) +
      [80, 150, 640, 720].map((x, index) => tree(x, 500 + (index % 2) * 24, 1.1, '#5B8FA0')).join('') +
      rect(350, 430, 130, 84, '#A8683F') +
      shape('M328 436l87-70 87 70z', '#fff') +
      rect(398, 464, 36, 50, '#FFD77A', 3) +
      Array.from({ length: 26 }, (_, index) => circle((index * 137) % 800, (index * 83) % 420, 3 + (index % 3), '#fff')).join(''),
  },
  desert: {
    sky: ['#F6B27A', '#FFEBC8'],
    // The dunes go from far to near, each covering the foot of the one behind; the tent and the
    // palms stand on top.
    draw: (seed) =>
      circle(560, 190, 62, '#FFF3CF') +
      hills(400, 130, '#E9A869', seed) +
      shape('M0 430Q240 300 470 440T800 400v200H0z', '#DB8F50') +
      shape('M0 520Q300 400 520 510T800 480v120H0z', '#C97B40') +
      shape('M440 452l50-62 50 62z', '#FFF6E6') +
      shape('M476 452l14-30 14 30z', '#B5653A') +
      palm(250, 470, 0.8) +
      palm(300, 476, 0.55),
  },
  city: {
    sky: ['#5B6FC0', '#F7C7B4'],
    draw: (seed) =>
      circle(180, 170, 46, '#FFE6C2') +
      Array.from({ length: 13 }, (_, index) => {
        // For a seed of zero or more, towers are 120 to 288 high in steps of 28. The lowest window
        // ends 113 below the roof, so it fits even the smallest tower.
        const height = 120 + ((seed >> index) % 7) * 28;
        // Towers 54 wide at steps of 64 leave gaps of 10. Thirteen of them reach from -10 to 812
        // and so span the canvas.
        const x = index * 64 - 10;
        return (
          rect(x, 450 - height, 54, height, index % 2 ? '#46528F' : '#5A67A8', 4) +
          Array.from({ length: 6 }, (_unused, light) =>
            rect(x + 10 + (light % 2) * 20, 470 - height + light * 17, 12, 8, '#FFE29A', 1, 'opacity=".8"'),
          ).join('')
        );
      }).join('') +
      line('M566 450V150', '#D8DDF5', 8) +
      circle(566, 330, 30, '#E8638A') +
      circle(566, 220, 19, '#E8638A') +
      mirrored(line('M566 330l-34 120', '#D8DDF5', 8), 566) +
      rect(0, 448, 800, 152, '#3A4A8A') +
      [480, 520, 560].map((y, index) => line(`M${60 + index * 110} ${y}h240`, '#F7C7B4', 5, 'opacity=".4"')).join(''),
  },
};

const names = Object.keys(scenes) as [string, ...string[]];

/** "sea-1" is a beach; any other seed gets some place. `text` is "name|line below", for tiles and banners. */
export function tourPicture(seed: string, size: Size = { width: 800, height: 600 }, text = ''): string {
  const wanted = seed.split('-')[0] ?? '';
  // Object.hasOwn keeps a seed such as "constructor-1" from finding a property that the object
  // merely inherits; it picks from the names like any unknown word.
  const scene = (Object.hasOwn(scenes, wanted) ? scenes[wanted] : undefined) ?? scenes[pick(names, seed)]!;
  // The scene's sky takes the place of the palette's ground, which is what paint.ground shows in
  // the background below.
  const colors = { ...pick(palettes, seed), ground: scene.sky };
  const place = rect(0, 0, 800, 600, paint.ground) + scene.draw(hash(seed));
  if (!text) return picture(800, 600, colors, photo(place, hash(seed)), size);
  const { width, height } = size;
  // Upright tiles look at what stands right of the middle; banners are mirrored, so that palms leave room for words.
  const seen = (600 * width) / height;
  // `seen` is the width, in canvas units, that the tile shows at full height. A tile of 300 by 600
  // sees 300 units, centred on 600, which gives the box "450 0 300 600".
  const box = height > width ? `${600 - seen / 2} 0 ${seen} 600` : '0 0 800 600';
  const side = width > 600 ? group(place, 'translate(800 0) scale(-1 1)') : place;
  // The nested svg keeps the scene in its own 800 by 600 units, while the caption above it counts
  // in the units of the wanted size.
  const view = `<svg width="${width}" height="${height}" viewBox="${box}" preserveAspectRatio="xMidYMid slice">${side}</svg>`;
  return picture(width, height, colors, view + caption(size, text));
}

/** The same place from the other side, or at another hour. */
function photo(place: string, seed: number): string {
  // Bits 3 and 4 of the seed choose the light, where the empty entry means no tint, and bit 0
  // chooses the side. Seed 9 gives the orange light and the mirrored view.
  const light = ['', '#FF8A3D', '#FFF3C4', '#4B3F9E'][(seed >> 3) % 4];
  const view = seed & 1 ? group(place, 'translate(800 0) scale(-1 1)') : place;
  return light ? view + rect(0, 0, 800, 600, light, 0, 'opacity=".2"') : view;
}

/** Tiles carry their words at the foot, banners large in the middle. */
function caption({ width, height }: Size, text: string): string {
  const [name = '', below = ''] = text.split('|');
  // The same limit of 600 decides in tourPicture whether the place is mirrored; the two must
  // agree, or the words land on the busy side.
  const isBanner = width > 600;
  const large = isBanner ? 56 : 34;
  // In a banner 400 high the lines stand at 204 and 256; in a tile 300 high at 252 and 282, which
  // leaves 18 below the second.
  const [x, y] = isBanner ? [40, height * 0.51] : [20, height - 48];
  const direction = isBanner ? 'x2="1" y2="0"' : 'x2="0" y2="1"';
  // The shade lies under the words: banners fade from half dark at the left to clear at 70% of the
  // width, tiles from clear at 30% of the height to dark at the foot.
  const [from, to] = isBanner ? [0.5, 0] : [0, 0.8];
  return (
    `<defs><linearGradient id="shade" ${direction}><stop offset="${isBanner ? 0 : 0.3}" stop-color="#0d3a56" stop-opacity="${from}"/><stop offset="${isBanner ? 0.7 : 1}" stop-color="#0d3a56" stop-opacity="${to}"/></linearGradient></defs>` +
    rect(0, 0, width, height, 'url(#shade)') +
    words(x, y, name, large, '#fff') +
    words(x, y + (isBanner ? 52 : 30), below, isBanner ? 28 : 22, '#fff')
  );
}
