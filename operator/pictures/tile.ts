import { product } from './goods/goods';
import { palettes, pick } from './palette';
import { circle, group, paint, picture, rect, words } from './shapes';

/** An activity of the mall home, "headline|line below"; a headline alone stands in the middle. Its upper and lower edge may be cut off. */
export function tilePicture(seed: string, text: string): string {
  const colors = pick(palettes.slice(0, 6) as typeof palettes, `${seed} colour`);
  const [headline = '', below] = text.split('|');
  return picture(
    460,
    598,
    colors,
    rect(0, 0, 460, 598, paint.ground) +
      (below === undefined
        ? words(230, 128, headline, 60, colors.dark, 'text-anchor="middle"')
        : words(40, 128, headline, 60, colors.dark) + words(40, 184, below, 44, colors.dark, 'opacity=".75"')) +
      // One with a headline alone may be cut to its middle half.
      (below === undefined
        ? circle(230, 400, 104, '#fff', 'opacity=".6"') + group(product(seed), 'translate(126 300) scale(.52)')
        : circle(250, 400, 160, '#fff', 'opacity=".6"') + group(product(seed), 'translate(64 206) scale(.93)')),
  );
}
