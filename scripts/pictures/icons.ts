/** `npm run icons`: writes the line icons of the app as paths, from the icon set. */
import { writeFileSync } from 'node:fs';

import { iconLines } from '../../operator/pictures/glyph';

const names = `
arrow-right arrow-up-to-line bed-double bell building-2 calendar camera check chevron-down chevron-left chevron-right
chevron-up circle-alert circle-check circle-plus circle-question-mark circle-x clock coins crown download flame fuel
gift headset heart hotel house id-card info layout-grid list lock map map-pin megaphone message-circle minus
navigation package pencil phone plus receipt search send share-2 shopping-bag shopping-cart sliders-horizontal
smartphone sparkles star store sun thumbs-down thumbs-up ticket-percent timer trash-2 truck user user-plus user-round users
volume-2 wallet wifi x
`;

/**
 * Attribute values as numbers. Points are ruled out because pathOf deals with poly elements before
 * it turns to the table below.
 */
type Shape = Record<string, number> & { points?: never };

const round = (value: number) => Number(value.toFixed(2));

/** Every shape of the icon set as a path, so that one element draws an icon. */
const paths: Record<string, (shape: Shape) => string> = {
  line: ({ x1, y1, x2, y2 }) => `M${x1} ${y1}L${x2} ${y2}`,
  // Two half circles from the leftmost point, since a single arc cannot end where it began. With
  // cx 12, cy 12 and r 3 it gives M9 12, then arcs of 6 and -6 across.
  circle: ({ cx = 0, cy, r = 0 }) => `M${round(cx - r)} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`,
  ellipse: ({ cx = 0, cy, rx = 0, ry }) =>
    `M${round(cx - rx)} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0`,
  rect: ({ x = 0, y = 0, width = 0, height = 0, rx: r = 0 }) => {
    const corner = (dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${dx} ${dy}` : '');
    // Runs clockwise from the end of the top left corner, each side shortened by both radii: width
    // 18 with r 2 draws h14. With r 0 the corners vanish and the sides meet.
    return `M${x + r} ${y}h${width - 2 * r}${corner(r, r)}v${height - 2 * r}${corner(-r, r)}h${2 * r - width}${corner(-r, -r)}v${2 * r - height}${corner(r, -r)}z`;
  },
};

/** A path that begins with "m" counts from the end of the one before, once they are joined. */
const fromAnywhere = (path: string) =>
  path.replace(/^m\s*(-?\d*\.?\d+)[\s,]*(-?\d*\.?\d+)\s*(?=(-?[\d.])?)/, (_, x, y, more) => `M${x} ${y}${more ? 'l' : ''}`);

function pathOf(name: string): string {
  const shapes = [...iconLines(name).matchAll(/<(\w+) ([^>]*?)\/?>/g)];
  return shapes
    .map(([, element = '', attributes = '']) => {
      const values = Object.fromEntries([...attributes.matchAll(/([\w-]+)="([^"]*)"/g)].map(([, key, value]) => [key, value]));
      if (element === 'path') return fromAnywhere(values.d ?? '');
      // Number pairs after the first one of an M count as lines, so the points can be used as they
      // are; only a polygon is closed.
      if (element.startsWith('poly')) return `M${values.points}${element === 'polygon' ? 'z' : ''}`;
      // An element kind without an entry in the table makes this call throw, which stops the
      // script before it writes the output.
      return paths[element]!(Object.fromEntries(Object.entries(values).map(([key, value]) => [key, Number(value)])) as Shape);
    })
    .join('');
}

/**
 * The set removes names listed twice and sorting makes the result independent of the order in the
 * list above.
 */
const lines = [...new Set(names.trim().split(/\s+/))].sort().map((name) => `  '${name}': '${pathOf(name)}',`);
// The path is relative to the working directory, and the target is overwritten whole, so changes
// made there by hand are lost.
writeFileSync(
  'src/components/kit/iconPaths.ts',
  `/** Written by \`npm run icons\`; the names stand in scripts/pictures/icons.ts. */\nexport const iconPaths = {\n${lines.join('\n')}\n} as const;\n\nexport type IconName = keyof typeof iconPaths;\n`,
);
