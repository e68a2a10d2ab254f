import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { badge, glyph, group, ink, paint, type Picture, type Pictures } from './art';
import { mark } from './brand';
import { object, scene } from './scenes';

/** An icon of the personal centre: dark lines with one orange part behind. */
function duo(name: string, size = 32, tint = ink.peach): Picture {
  const spot = circle(size * 0.62, size * 0.62, size * 0.3, tint, 'opacity=".75"');
  return {
    width: size,
    height: size,
    body: spot + glyph(name, size * 0.84, '#4A4A4A', { x: size * 0.08, y: size * 0.08, stroke: 1.6 }),
  };
}

/** The frame of an identity photo, 464 × 280 design pixels: a sketch of what belongs there. */
function identity(side: 'face' | 'emblem' | 'held'): Picture {
  const pale = '#BCD5F5';
  const row = (x: number, y: number, w: number) => rect(x, y, w, 7, pale, 3.5);
  const person = (x: number, y: number, s: number) =>
    group(x, y, s, circle(0, -12, 12, pale) + shape('M-22 26C-22 8 -12 4 0 4S22 8 22 26Z', pale));
  // The middle stays free for the camera and its caption.
  const sketch = {
    face: row(20, 38, 44) + row(20, 54, 30) + row(20, 70, 38) + person(192, 58, 0.85),
    emblem:
      glyph('shield-check', 42, pale, { x: 20, y: 36, stroke: 1.8 }) + row(168, 38, 44) + row(168, 54, 30) + row(168, 70, 38),
    held:
      person(42, 58, 0.85) +
      rect(166, 42, 46, 32, ink.white, 5, `stroke="${pale}" stroke-width="1.5"`) +
      row(172, 49, 18) +
      row(172, 60, 14) +
      circle(202, 58, 5, pale),
  }[side];
  return {
    width: 232,
    height: 140,
    body: rect(1, 1, 230, 138, '#F1F7FF', 10, `stroke="${ink.blue}" stroke-opacity=".45" stroke-dasharray="6 4"`) + sketch,
  };
}

const loginBackground: Picture = {
  width: 375,
  height: 812,
  scale: 2,
  body:
    rect(0, 0, 375, 812, ink.white) +
    `<linearGradient id="l" x2="0" y2="1"><stop stop-color="#FFD9C4"/><stop offset="1" stop-color="#fff"/></linearGradient>` +
    rect(0, 0, 375, 380, 'url(#l)') +
    circle(340, 40, 120, '#FFC9AD', 'opacity=".55"') +
    circle(20, 190, 60, '#FFE3D4', 'opacity=".8"') +
    shape('M0 760Q90 720 190 756T375 738V812H0Z', '#FFF1E8') +
    shape('M0 784Q110 750 230 784T375 772V812H0Z', '#FFE3D4'),
};

export const account: Pictures = {
  'imgs/userCenter/userAvatarDefault.png': {
    width: 64,
    height: 64,
    body:
      circle(32, 32, 32, ink.white) +
      `<clipPath id="a"><circle cx="32" cy="32" r="29"/></clipPath><g clip-path="url(#a)">${rect(0, 0, 64, 64, paint('cream'))}<g transform="translate(7 13)">${object('person', 50).body}</g></g>`,
  },
  'imgs/userCenter/personal.png': {
    width: 355,
    height: 80,
    body:
      `<linearGradient id="g" x2="1" y2="1"><stop stop-color="#FFF8EA"/><stop offset="1" stop-color="#F6DCAE"/></linearGradient>` +
      rect(0, 0, 355, 80, 'url(#g)') +
      circle(318, 0, 74, ink.white, 'opacity=".22"'),
  },
  // Its upper edge has the colour of the bar above it.
  'imgs/userCenter/header.png': {
    width: 375,
    height: 180,
    scale: 2,
    body:
      `<linearGradient id="h" x2="0.6" y2="1"><stop stop-color="#2B2420"/><stop offset=".25" stop-color="#2B2420"/><stop offset="1" stop-color="#51413A"/></linearGradient>` +
      rect(0, 0, 375, 180, 'url(#h)') +
      line('M-10 150C90 60 230 190 385 40', ink.gold, 0.8, 'opacity=".45"') +
      line('M-10 166C100 76 240 200 385 62', ink.gold, 0.8, 'opacity=".25"') +
      circle(336, 168, 96, ink.gold, 'opacity=".07"'),
  },
  'imgs/userCenter/ordericon1.png': duo('wallet'),
  'imgs/userCenter/ordericon2.png': duo('package'),
  'imgs/userCenter/ordericon3.png': duo('truck'),
  'imgs/userCenter/ordericon4.png': duo('clipboard-check'),
  'imgs/userCenter/QRCode.png': duo('qr-code'),
  'imgs/userCenter/MyInvitation.png': duo('users-round'),
  'imgs/userCenter/myMoney.png': duo('coins'),
  'imgs/userCenter/myHelp.png': duo('headset'),
  'imgs/userCenter/myAddress.png': duo('map-pin'),
  'imgs/userCenter/mySetting.png': duo('settings'),
  'imgs/identification/idCardFroeground.png': identity('face'),
  'imgs/identification/idCardBackground.png': identity('emblem'),
  'imgs/identification/holdIdCard.png': identity('held'),
  'imgs/identification/camera.png': badge('camera', 44, 'blue'),
  'imgs/authSuccess.png': scene('done', 162, 126),
  'imgs/account/loginBackground.png': loginBackground,
  'imgs/account/mark.png': {
    width: 72,
    height: 72,
    body: rect(0, 0, 72, 72, paint('orange'), 20) + group(36, 37, 0.52, mark(ink.white, ink.orange)),
  },
};
