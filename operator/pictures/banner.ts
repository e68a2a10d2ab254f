/*
 * Draws two kinds of wide or full-screen pictures: banners with words on the left and goods on the
 * right, and the pictures shown while the app starts. Both split a "headline|line below" text and
 * place everything in proportion to the size, so one drawing serves many formats. Seeds choose
 * what is shown, and a seed that names nothing known still gets a picture.
 */
import { isProduct, product, type Product } from './goods/goods';
import { palettes, pick, strongPalettes, type Palette } from './palette';
import { circle, group, paint, picture, rect, words, type Size } from './shapes';

type Campaign = [text: string, thing: Product];
const campaigns: [Campaign, ...Campaign[]] = [
  ['会员日狂欢|全场低至五折', 'bag'],
  ['春日焕新|好物抢先看', 'sneaker'],
  ['品质家居|让生活更有温度', 'sofa'],
  ['美妆盛典|大牌直降', 'lipstick'],
  ['数码潮品|新品首发', 'headphones'],
  ['鲜果直达|产地现摘现发', 'fruit'],
  ['轻装出行|箱包满减', 'suitcase'],
  ['宝贝计划|母婴严选', 'bear'],
];

/** `text` is "headline|line below"; without it the seed picks a campaign. "mug-1" shows a mug. */
export function bannerPicture(seed: string, text: string, size: Size = { width: 750, height: 320 }): string {
  // At 750 by 320 the goods are 326.4 square, the left margin is 48.75 and about 407 remain for
  // the words.
  const { width, height } = size;
  // The campaign is picked even if `text` is given, since its goods are still needed when the seed
  // names no product.
  const [campaign, itsThing] = pick(campaigns, seed);
  const [headline = '', below = ''] = (text || campaign).split('|');
  const wanted = seed.split('-')[0] ?? '';
  const colors = pick(strongPalettes, `${seed} colour`);
  const thing = Math.min(height * 1.02, width * 0.5);
  const left = width * 0.065;
  const room = width - thing * 0.9 - left;
  // A Chinese character is about as wide as its font size, so the room divided by the length is
  // the largest size that fits. Five characters would allow 81 and are held at 64, a fifth of the
  // height; ten get about 41. Counting at least four keeps a very short headline from growing too
  // large in a narrow banner.
  const large = Math.min(height * 0.2, room / Math.max(4, headline.length));
  const small = Math.min(large * 0.55, room / Math.max(6, below.length));
  // With a second line the headline moves up, so that the pair sits around the middle; alone it
  // stays there.
  const middle = height / 2 - (below ? small * 0.9 : 0);
  return picture(
    width,
    height,
    colors,
    // Dark below the white words, light around the goods.
    `<defs><linearGradient id="stage" x2="1" y2=".3"><stop stop-color="${colors.dark}"/><stop offset=".8" stop-color="${colors.main}"/></linearGradient></defs>` +
      rect(0, 0, width, height, 'url(#stage)') +
      circle(width * 0.8, height * 0.5, height * 0.62, '#fff', 'opacity=".16"') +
      circle(width * 0.8, height * 0.5, height * 0.45, '#fff', 'opacity=".22"') +
      circle(width * 0.04, height * 1.02, height * 0.34, '#fff', 'opacity=".1"') +
      `<svg x="${width * 0.8 - thing / 2}" y="${(height - thing) / 2}" width="${thing}" height="${thing}" viewBox="0 0 400 400">${standingOut(isProduct(wanted) ? wanted : itsThing)}</svg>` +
      words(left, middle + large * 0.35, headline, large, '#fff') +
      (below ? words(left, middle + large * 0.35 + small * 1.7, below, small, '#fff', 'opacity=".92"') : ''),
  );
}

/** White and accent instead of the colour of the ground behind it. */
const standingOut = (thing: string) => product(thing).replaceAll(paint.body, paint.white).replaceAll(paint.deep, paint.accent);

interface Guide {
  text: string;
  colors: Palette;
  things: [Product, Product, Product];
}
/**
 * The gap skips the third palette. These names rest on the order of `palettes`, so reordering that
 * list recolours the guides.
 */
const [coral, sky, , butter] = palettes as [Palette, Palette, Palette, Palette];
/**
 * Shown for a seed that is not in `guides`.
 */
const welcome: Guide = {
  text: '欢迎回来|今天也要好好生活',
  colors: butter,
  things: ['plant', 'cake', 'bear'],
};
/**
 * The keys are the seeds, and their order is the order of the page marks: a third entry adds a
 * third mark to each guide.
 */
const guides: Record<string, Guide> = {
  'guide-1': {
    colors: coral,
    text: '自购省钱|会员专享好价，天天有惊喜',
    things: ['headphones', 'mug', 'sneaker'],
  },
  'guide-2': { colors: sky, text: '说走就走|酒店旅游，一站安排', things: ['suitcase', 'camera', 'umbrella'] },
};

/** A picture that fills the screen while the app starts. */
export function launchPicture(seed: string, size: Size = { width: 750, height: 1334 }): string {
  const { width, height } = size;
  const { text, colors, things } = guides[seed] ?? welcome;
  const [headline = '', below = ''] = text.split('|');
  // `x` and `y` are fractions of the screen for the centre of the thing. Goods are drawn on a
  // square of 400, hence half of that, scaled, is taken off.
  const place = (name: string, x: number, y: number, scale: number) =>
    group(product(name), `translate(${width * x - 200 * scale} ${height * y - 200 * scale}) scale(${scale})`);
  // Font sizes and scales are meant for a width of 750; at 1500 the unit is 2 and the headline
  // becomes 152.
  const unit = width / 750;
  return picture(
    width,
    height,
    colors,
    rect(0, 0, width, height, paint.ground) +
      circle(width / 2, height * 0.52, width * 0.43, '#fff', 'opacity=".55"') +
      circle(width / 2, height * 0.52, width * 0.33, '#fff', 'opacity=".6"') +
      place(things[1], 0.23, 0.43, 0.62 * unit) +
      place(things[2], 0.77, 0.41, 0.62 * unit) +
      place(things[0], 0.5, 0.55, 1.2 * unit) +
      words(width / 2, height * 0.19, headline, 76 * unit, colors.dark, 'text-anchor="middle" letter-spacing="6"') +
      words(width / 2, height * 0.19 + 62 * unit, below, 32 * unit, colors.dark, 'text-anchor="middle" opacity=".75"') +
      pageMarks(seed, width, height * 0.94, unit, colors.dark),
  );
}

/** Which of the guide's pages this is, and that there are more. */
function pageMarks(seed: string, width: number, y: number, unit: number, ink: string): string {
  const pages = Object.keys(guides);
  // The welcome picture is no page of the guide and gets no marks.
  if (!pages.includes(seed)) return '';
  const step = 34 * unit;
  // Centres the row: two pages at a width of 750 have their marks at 358 and 392.
  const first = width / 2 - ((pages.length - 1) * step) / 2;
  return pages
    .map((page, index) => circle(first + index * step, y, 7 * unit, ink, page === seed ? 'opacity=".85"' : 'opacity=".25"'))
    .join('');
}
