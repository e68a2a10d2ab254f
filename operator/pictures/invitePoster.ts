/*
 * Composes a poster as one SVG: a drawn ground, a white panel with the sender's name and two lines
 * of Chinese text, and a code for the link.
 */
import { escapeHtml } from '../kernel/html';
import { handDrawn } from './handDrawn';
import { qrCode } from './qrCode';
import { rect, words } from './shapes';

/** The poster that a member sends to friends: `text` is "their name|where its code leads". */
export function invitePoster(text: string): string {
  // Without a bar the whole text is the name and the link is empty; anything after a second bar is
  // dropped.
  const [name = '', link = ''] = text.split('|');
  // Only the first match is replaced, the drawing's own opening tag, which gives the nested SVG a
  // fixed origin before the group moves it up by 90.
  const ground = handDrawn('invite', 'ground').replace('<svg ', '<svg x="0" y="0" ');
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="750" height="980" viewBox="0 0 750 980">` +
    `<g transform="translate(0 -90)">${ground}</g>` +
    rect(40, 730, 670, 210, '#fff', 24) +
    words(76, 812, escapeHtml(name.slice(0, 10)), 38, '#333') +
    words(76, 864, '邀您一起享会员价', 28, '#666', 'style="font-weight:400"') +
    words(76, 906, '长按识别二维码', 24, '#CA320C', 'style="font-weight:400"') +
    qrCode(link, 'x="520" y="750" width="170" height="170"') +
    '</svg>'
  );
}
