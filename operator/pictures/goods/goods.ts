/*
 * Turns a seed into a square picture of a product. The word before the first hyphen names the
 * product if the table has it; otherwise a hash of the whole seed chooses one. Palette and
 * backdrop come from further hashes of the same seed, so equal seeds give equal pictures without
 * anything being stored.
 */
import { palettes, pick, type Palette } from '../palette';
import { circle, group, oval, paint, picture, rect, type Size } from '../shapes';
import { beauty } from './beauty';
import { digital } from './digital';
import { family } from './family';
import { fashion } from './fashion';
import { food } from './food';
import { home } from './home';

/**
 * If two tables share a key, the later spread wins silently. Key order also matters: adding or
 * moving a product can change what an unknown seed shows.
 */
const products = { ...home, ...fashion, ...beauty, ...digital, ...food, ...family };
export type Product = keyof typeof products;
const productNames = Object.keys(products) as [Product, ...Product[]];

/**
 * Only own keys count, so a seed such as "constructor" does not pass for a product.
 */
export const isProduct = (name: string): name is Product => Object.hasOwn(products, name);

/** "mug-3" is a mug in the third colour or so; any other seed gets some product. */
function productOf(seed: string): Product {
  const name = seed.split('-')[0] ?? '';
  return isProduct(name) ? name : pick(productNames, seed);
}

/** The thing with its shadow, on a field of 400 by 400. */
export const product = (seed: string) => oval(200, 318, 150, 20, paint.shadow) + products[productOf(seed)]();

const backdrops: [string, ...string[]] = [
  circle(200, 196, 148, '#fff', 'opacity=".5"'),
  rect(0, 300, 400, 100, '#fff', 0, 'opacity=".4"') + circle(300, 96, 46, '#fff', 'opacity=".45"'),
  rect(72, 52, 256, 400, '#fff', 128, 'opacity=".45"'),
  oval(200, 326, 168, 34, '#fff', 'opacity=".75"') + oval(200, 318, 168, 34, '#fff', 'opacity=".6"'),
];

export function goodsPicture(seed: string, size?: Size): string {
  // The number in "mug-3" is not an index: the whole text is hashed. The different suffixes here
  // and below let colour and backdrop vary independently.
  const colors: Palette = pick(palettes, `${seed} colour`);
  const backdrop = pick(backdrops, `${seed} back`);
  // The parts are drawn for a 400 field and doubled to fill 800; the product comes last, in front
  // of its backdrop.
  return picture(800, 800, colors, group(rect(0, 0, 400, 400, paint.ground) + backdrop + product(seed), 'scale(2)'), size);
}
