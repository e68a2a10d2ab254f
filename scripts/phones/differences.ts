import type { Placed } from './layOut';
import type { Box } from './readViews';

/** Browsers give whole points, and leave a text's height to its font. */
const tolerance = 2;

/** The first view that phones place or size otherwise. What lies around or after it may only follow. */
export function findDifference(parent: Placed): Placed | undefined {
  // Texts share a line where their fonts have it, which the engine alone does not know.
  const isOnLine = parent.seen.style['align-items'] === 'baseline';
  for (const placed of parent.children) {
    const { seen } = placed;
    if (seen.style.display === 'none') continue;
    const within = findDifference(placed);
    if (within) return within;
    const differs = (side: keyof Box) => Math.abs(placed[side] - seen[side]) > tolerance;
    if (differs('left') || differs('width') || differs('height') || (differs('top') && !isOnLine)) return placed;
  }
  return undefined;
}

const show = ({ left, top, width, height }: Box) => {
  const [x, y, across, down] = [left, top, width, height].map(Math.round);
  return `${across} × ${down} at ${x}, ${y}`;
};

export function describe(placed: Placed): string {
  const { drawnBy, words } = placed.seen;
  return `${drawnBy.join(' < ')} ${words && `"${words}"`}\n    browsers ${show(placed.seen)}   phones ${show(placed)}`;
}
