/*
 * Holds a single sold-out stamp, drawn in a box of 160, shown at 84 and tilted by 16 degrees. The
 * white bar follows both rings so that it covers them behind the words.
 */
import { rect } from '../../operator/pictures/shapes';
import type { Picture, Pictures } from './art';

const grey = '#8C9099';

const soldOut: Picture = {
  width: 84,
  height: 84,
  body: `<svg width="84" height="84" viewBox="0 0 160 160"><g transform="rotate(-16 80 80)" fill="none" stroke="${grey}"><circle cx="80" cy="80" r="66" stroke-width="5"/><circle cx="80" cy="80" r="56" stroke-width="2" stroke-dasharray="5 5"/>${rect(6, 56, 148, 48, '#fff', 8, 'stroke-width="5"')}<text x="81" y="91" text-anchor="middle" font-family="PingFang SC, Noto Sans CJK SC, sans-serif" font-size="32" font-weight="700" letter-spacing="3" fill="#6E727B" stroke="none">已售罄</text></g></svg>`,
};

export const hotel: Pictures = {
  'imgs/hotel/soldOut.png': soldOut,
};
