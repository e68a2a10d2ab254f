/*
 * Draws the categories of partner shops and the picture parts of which campaign pages consist.
 * `campaignPicture` takes the part from the seed, looks it up in `parts` and passes on the text,
 * split at the bars, and the thing to show. The parts have fixed sizes, while a category follows
 * the size asked for. Posters share one layout; the member and sale parts have their own.
 */
import { glyph } from './glyph';
import { product } from './goods/goods';
import { palettes, pick, strongPalettes, type Palette } from './palette';
import { circle, group, line, paint, picture, rect, words, type Size } from './shapes';

/** A category of a partner shop: a thing above its name. */
export function categoryPicture(seed: string, name: string, size: Size = { width: 330, height: 310 }): string {
  const { width, height } = size;
  // The name below needs room, so only four fifths of the height count: at 330 by 310 the scale is
  // 248 / 400 = 0.62.
  const scale = Math.min(width, height * 0.8) / 400;
  const thing = group(product(seed), `translate(${width / 2 - 200 * scale} ${height * 0.42 - 205 * scale}) scale(${scale})`);
  const colors = pick(palettes, `${seed} colour`);
  // The name's font is a sixth of the width up to 288, stays at 48 up to 528 and is an eleventh
  // beyond that: 48 at a width of 330, about 68 at 750.
  return picture(
    width,
    height,
    colors,
    rect(0, 0, width, height, paint.ground, 20) +
      circle(width / 2, height * 0.4, Math.min(width, height) * 0.36, '#fff', 'opacity=".55"') +
      thing +
      words(width / 2, height * 0.93, name, Math.max(width / 11, Math.min(48, width / 6)), '#33363D', 'text-anchor="middle"'),
  );
}

/**
 * Built on the first palette, of which only what is not named here remains.
 */
const night: Palette = {
  ...palettes[0],
  light: '#57483E',
  main: '#2E2521',
  dark: '#191311',
  accent: '#F3D39B',
  ground: ['#3A2E28', '#1D1613'],
};
/**
 * The same value as the accent of `night`, for words and lines that take a colour directly; change
 * both together.
 */
const gold = '#F3D39B';
/**
 * With this, `x` is the centre of the words and not their left edge.
 */
const middle = 'text-anchor="middle"';

/**
 * Gives each thing an equal column of the 750 and centres it there, with `y` as its upper edge.
 * Three things have their centres at 125, 375 and 625, and at a scale of 0.62 each is 248 wide in
 * a column of 250.
 */
const things = (names: string[], y: number, scale: number) =>
  names
    .map((name, index) =>
      group(product(name), `translate(${(750 / names.length) * (index + 0.5) - 200 * scale} ${y}) scale(${scale})`),
    )
    .join('');

/** "headline|line below|thing|thing" on a strong ground, high enough for a page's first half. */
function poster(thing: string, [headline = '', below = '', ...names]: string[], height: number): string {
  // `thing` decides only the colours; what is drawn are the names after the first two pieces of
  // the text. A single one is drawn large, 640 wide from 55 to 695, and with none the circles stay
  // empty.
  const colors = pick(strongPalettes, `${thing} colour`);
  return picture(
    750,
    height,
    colors,
    rect(0, 0, 750, height, paint.body) +
      circle(375, height * 0.64, height * 0.42, '#fff', 'opacity=".14"') +
      circle(375, height * 0.64, height * 0.3, '#fff', 'opacity=".18"') +
      words(375, height * 0.2 + 20, headline, 72, '#fff', `${middle} letter-spacing="6"`) +
      words(375, height * 0.2 + 78, below, 30, '#fff', `${middle} opacity=".9"`) +
      (names.length === 1
        ? group(product(names[0]!), `translate(55 ${height * 0.64 - 330}) scale(1.6)`)
        : things(names, height * 0.64 - 130, names.length > 2 ? 0.62 : 0.8)),
  );
}

/** The pages that consist of pictures; their touch areas lie where these drawings have their buttons. */
const parts: Record<string, (text: string[], thing: string) => string> = {
  head: (text, thing) => poster(thing, text, 684),
  tall: (text, thing) => poster(thing, text, 915),
  // Unlike `head` and `tall`, this one shows the thing from the seed and drops further pieces of
  // the text.
  invite: ([headline = '', below = ''], thing) => poster(thing, [headline, below, thing], 1206),

  memberTop: ([headline = '', below = '']) =>
    picture(
      750,
      489,
      { ...night, ground: ['#2B2420', '#3A2E28'] },
      rect(0, 0, 750, 489, paint.ground) +
        circle(375, 170, 150, gold, 'opacity=".06"') +
        glyph('crown', 375, 170, 130, gold, 1.1) +
        words(375, 330, headline, 68, '#FFE9C2', `${middle} letter-spacing="6"`) +
        words(375, 388, below, 28, gold, `${middle} opacity=".85"`),
    ),
  // Only the ground, without words or goods; text and thing are ignored.
  memberGround: () => picture(750, 4271, night, rect(0, 0, 750, 4271, paint.ground)),
  // The words are centred at 276 because the bar runs from 56 to 496, not across the whole
  // picture.
  memberTitle: ([title = '']) =>
    picture(
      626,
      178,
      { ...night, light: '#FBE6BE', main: '#F3D39B', dark: '#D9AF6C' },
      rect(56, 42, 440, 94, paint.body, 47) + words(276, 104, title, 40, '#5A3A12', `${middle} letter-spacing="4"`),
    ),
  // Name and price are printed as they come, so the price must be passed without a currency sign.
  // The button covers 340 to 472 across and 500 to 556 down.
  memberGoods: ([name = '', price = ''], thing) =>
    picture(
      500,
      590,
      { ...pick(palettes, `${thing} colour`), accent: '#D9A458' },
      rect(0, 0, 500, 590, '#FFF9EE', 24) +
        rect(20, 20, 460, 400, paint.ground, 16) +
        group(product(thing), 'translate(66 34) scale(.92)') +
        words(28, 476, name, 32, '#33363D') +
        words(28, 540, `会员价 ¥${price}`, 38, '#DE3610') +
        rect(340, 500, 132, 56, '#DE3610', 28) +
        words(406, 538, '去抢购', 26, '#fff', middle),
    ),

  // Both sale parts use the first strong palette whatever the seed, so a new order of
  // `strongPalettes` recolours them together.
  saleTop: ([headline = '', below = '']) =>
    picture(
      750,
      479,
      strongPalettes[0]!,
      rect(0, 0, 750, 479, paint.deep) +
        circle(80, 60, 190, '#fff', 'opacity=".07"') +
        circle(700, 330, 230, '#fff', 'opacity=".07"') +
        words(375, 216, headline, 72, '#fff', `${middle} letter-spacing="6"`) +
        words(375, 274, below, 30, '#FFE9D8', middle),
    ),
  // The button covers 380 to 670 across and 220 to 320 down, beside the price, with the goods far
  // below it.
  saleGoods: ([name = '', below = '', price = ''], thing) =>
    picture(
      750,
      1150,
      { ...strongPalettes[0]!, ground: ['#C44932', '#F06C50'] },
      rect(0, 0, 750, 1150, paint.ground) +
        rect(40, 20, 670, 1070, '#FFF9F4', 32) +
        words(84, 112, name, 40, '#33363D') +
        words(84, 164, below, 26, '#7B808A') +
        words(84, 288, `¥${price}`, 68, '#DE3610') +
        rect(380, 220, 290, 100, '#DE3610', 50) +
        words(525, 284, '立即抢购', 40, '#fff', middle) +
        circle(375, 700, 300, '#FFE3D6', 'opacity=".6"') +
        group(product(thing), 'translate(55 390) scale(1.6)'),
    ),

  steps: ([headline = '', below = '', ...steps]) =>
    picture(
      750,
      1500,
      { ...strongPalettes[1]!, ground: ['#4C90E6', '#2E68B8'] },
      rect(0, 0, 750, 1500, paint.ground) +
        circle(375, 420, 230, '#fff', 'opacity=".12"') +
        glyph('store', 375, 420, 250, '#fff', 1.2) +
        words(375, 140, headline, 72, '#fff', `${middle} letter-spacing="6"`) +
        words(375, 206, below, 30, '#fff', `${middle} opacity=".9"`) +
        steps
          .map((step, index) => {
            // Rows are 134 high and 170 apart. Three steps end at 1214, above the line at 1330; a
            // fourth would reach 1384 and run into it.
            const y = 740 + index * 170;
            return (
              rect(50, y, 650, 134, '#fff', 28) +
              circle(124, y + 67, 34, '#DE3610') +
              words(124, y + 80, String(index + 1), 36, '#fff', middle) +
              words(186, y + 79, step, 32, '#33363D')
            );
          })
          .join('') +
        line('M330 1330h90', '#fff', 4, 'opacity=".5"') +
        words(375, 1410, '点击图片，立即开店', 34, '#fff', middle),
    ),
};

/** "memberGoods-mug-1": the part of a page, and what it shows. */
export function campaignPicture(seed: string, text: string): string {
  // Only the first piece names the part; the rest is joined again, so "memberGoods-mug-1" shows
  // "mug-1". An unknown part is drawn as `head`.
  const [part = '', ...thing] = seed.split('-');
  return (parts[part] ?? parts.head!)(text.split('|'), thing.join('-'));
}
