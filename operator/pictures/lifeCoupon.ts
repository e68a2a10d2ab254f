/*
 * Draws a coupon's background from a numeric seed, which sets both the palette and the faint shop
 * icon.
 */
import { glyph } from './glyph';
import { palettes } from './palette';
import { circle, paint, picture, rect } from './shapes';

/**
 * The order is the shop's number, counted from 1: seed "2" takes 'flower-2', and a seed outside 1
 * to 5 gets 'ticket-percent'.
 */
const shops = ['coffee', 'flower-2', 'droplets', 'soup', 'clapperboard'];

/** The ground of a shop's coupon; its words stand on it. */
export function lifeCoupon(seed: string): string {
  // Seed "7" gives index 1. A seed that is no number gives NaN, finds nothing and falls back to
  // the first palette.
  const colors = palettes[Number(seed) % 6] ?? palettes[0];
  return picture(
    702,
    192,
    colors,
    rect(0, 0, 702, 192, paint.ground) +
      rect(0, 0, 10, 192, paint.body) +
      circle(640, 10, 120, '#fff', 'opacity=".45"') +
      `<g opacity=".16">${glyph(shops[Number(seed) - 1] ?? 'ticket-percent', 410, 104, 150, colors.dark, 1.6)}</g>`,
  );
}
