/*
 * Lays out a poster of 642 by 840: the place on the upper 500, then the words, the price and a
 * code sign. tourPicture gets no text here, so it returns a whole svg without a caption, which
 * nests at the top left in exactly the size asked for.
 */
import { glyph } from './glyph';
import { palettes } from './palette';
import { circle, picture, rect, words } from './shapes';
import { tourPicture } from './tour';

/**
 * At size 36, 16 full-width characters take 576, so a line that starts at 36 ends at 612 of 642.
 */
const perLine = 16;

/** What a member sends to friends: "name|line below|price|who invites". */
export function tourPoster(seed: string, text: string): string {
  const [name = '', below = '', price = '', inviter = ''] = text.split('|');
  // A name of 20 characters becomes lines of 16 and 4, and what goes beyond 32 is dropped. An
  // empty second line is filtered out, so the text below moves up by 48.
  const lines = [name.slice(0, perLine), name.slice(perLine, 2 * perLine)].filter(Boolean);
  const foot = 500;
  return picture(
    642,
    840,
    palettes[0],
    rect(0, 0, 642, 840, '#fff') +
      tourPicture(seed, { width: 642, height: foot }) +
      lines.map((line, index) => words(36, foot + 66 + index * 48, line, 36, '#333')).join('') +
      words(36, foot + 66 + lines.length * 48, below.slice(0, 20), 24, '#888', 'style="font-weight:400"') +
      words(36, 772, `¥${price}`, 52, '#FF6032') +
      words(36, 812, '起 / 人', 22, '#888', 'style="font-weight:400"') +
      circle(526, 720, 76, '#FFF1EB') +
      glyph('qr-code', 526, 720, 84, '#CA320C', 1.6) +
      words(526, 822, inviter ? `${inviter}邀你同行` : '扫码看行程', 22, '#666', 'text-anchor="middle"'),
  );
}
