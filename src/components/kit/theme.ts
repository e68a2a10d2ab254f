import { createContext, useContext } from 'react';

/** What each colour is for. Screens name the role, never the value. */
export const color = {
  /** Marks, line icons, progress; words only from 22 bold. */
  accent: '#FF6032',
  /** The chosen tab and the line below it. */
  active: '#FF6636',
  /** Small orange words: links, states, tags, chosen filters, outlined buttons. */
  accentText: '#CA320C',
  /** Ground of tags, chosen chips, the days between two dates. */
  tint: '#FFF1EB',
  price: '#FF6032',
  /** The main button, check marks, switches, first and last day. */
  buy: '#DE3610',
  onBuy: '#FFFFFF',
  /** "Into the cart" and "share", left of the main button. */
  cart: '#FFE4BD',
  onCart: '#7A4300',
  /** Logo, crown, drawings; never below small white words. */
  brand: '#EE7849',
  success: '#17774A',
  successTint: '#E9F7F0',
  warning: '#8F5200',
  warningTint: '#FFF4E0',
  danger: '#C81E2E',
  text: '#333333',
  soft: '#666666',
  hint: '#6E6E6E',
  /** Arrows, and what cannot be chosen. */
  mark: '#A9ADB5',
  line: '#EBECEE',
  page: '#F2F3F5',
  card: '#FFFFFF',
  /** Quiet areas inside a card. */
  fill: '#F7F8FA',
  /** A button that cannot be pressed. */
  off: '#E4E6EA',
  veil: 'rgba(0,0,0,0.5)',
  /** Round buttons on a picture. */
  overPicture: 'rgba(0,0,0,0.45)',
  toast: 'rgba(38,32,29,0.92)',
  /** Bubbles on a map, and nothing else. */
  map: '#2F6BD9',
  /** Words and marks on a picture or a coloured ground. */
  white: '#FFFFFF',
  whiteSoft: 'rgba(255,255,255,0.85)',
  clear: 'transparent',
  /** Bubbles of a talk: the other's, and one's own. */
  talk: '#CF4A1B',
  talkMine: '#2F6BD0',
  member: '#2B2420',
  memberCard: '#3A302A',
  gold: '#F3D39B',
  onGold: '#5A3A12',
  goldTint: 'rgba(243,211,155,0.16)',
};

export type Palette = typeof color;
export type ColorName = keyof Palette;

/** On the members' dark ground gold takes every place of orange. */
export const memberColor: Palette = {
  ...color,
  text: '#FDF3E1',
  soft: '#D9C3A0',
  hint: '#C9A97A',
  mark: '#A58A63',
  line: 'rgba(243,211,155,0.16)',
  page: color.member,
  card: color.memberCard,
  fill: '#463A33',
  off: '#463A33',
  tint: '#4A3C30',
  accent: color.gold,
  active: color.gold,
  accentText: color.gold,
  price: color.gold,
  buy: color.gold,
  onBuy: color.onGold,
};

/** Set to `memberColor` around a page or card on dark ground; shared views follow it. */
export const Ground = createContext<Palette>(color);

export function useColors(): Palette {
  return useContext(Ground);
}

/** Colours that run into each other, for LinearGradient. */
export const gradients = {
  gold: ['#FBE6BE', '#ECC888'],
  state: ['#DE3610', '#FF7D50'],
  /** Below white words at the lower edge of a picture. */
  overPicture: ['rgba(0,0,0,0)', 'rgba(0,0,0,0.62)'],
} as const;

/** Main colours of large pictures: white words on them can be read before they have come. */
export const pictureColor = { mine: '#8E260A', trip: '#345F84' } as const;

export const type = {
  /** The one sum of a screen. */
  hero: { fontSize: 36, lineHeight: 42, fontWeight: '700' },
  /** The price on a goods, hotel or tour page. */
  large: { fontSize: 28, lineHeight: 34, fontWeight: '700' },
  /** Prices on cards and in the foot, the state of an order. */
  figure: { fontSize: 22, lineHeight: 28, fontWeight: '700' },
  /** Section heads, sheets, dialogs. */
  title: { fontSize: 18, lineHeight: 26, fontWeight: '600' },
  body: { fontSize: 15, lineHeight: 22 },
  /** Tabs, filters, chips, second lines. */
  note: { fontSize: 13, lineHeight: 18 },
  /** Tags, badges, words below icons. */
  mini: { fontSize: 11, lineHeight: 16 },
} as const;

export type TypeName = keyof typeof type;

export const room = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 } as const;

/** `inner` for pictures, tips and days; `card` also for sheets and dialogs; `round` for buttons, chips and badges. */
export const corner = { tag: 4, inner: 8, card: 12, round: 999 } as const;

export const shadow = {
  /** What lies over the page. */
  float: { boxShadow: '0 8px 28px rgba(51,36,28,0.14)' },
} as const;
