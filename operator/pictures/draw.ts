/*
 * Turns a kind, a seed and the raw query values into the drawing function that fits. Kinds in
 * `codes` come first and get the text untouched; those in `drawings` get it escaped, together with
 * the size once it has been read. A new kind needs just an entry in one of the two tables, and the
 * choice depends on whether its text is encoded or written into the SVG.
 */
import { escapeHtml } from '../kernel/html';
import { avatarPicture } from './avatar';
import { bannerPicture, launchPicture } from './banner';
import { campaignPicture, categoryPicture } from './campaign';
import { detailPicture } from './detail';
import { drawRules } from './drawRules';
import { goodsPicture } from './goods/goods';
import { handDrawn } from './handDrawn';
import { hotelPicture } from './hotel';
import { invitePoster } from './invitePoster';
import { lifeCoupon } from './lifeCoupon';
import { cardPicture, iconPicture, rightPicture, signPicture } from './icon';
import { memberBanner, memberCard, memberGift, memberHeader, memberIcon, memberLevel, memberRight } from './membership';
import { qrCode } from './qrCode';
import type { Size } from './shapes';
import { tilePicture } from './tile';
import { tourPicture } from './tour';
import { tourPoster } from './tourPoster';

/**
 * Functions with fewer parameters fit as they are; the entries with an arrow are there where the
 * order differs or an argument must be left out.
 */
type Draw = (seed: string, text: string, size?: Size) => string;

/** Their words stand in the drawing. */
const drawings: Record<string, Draw> = {
  avatar: avatarPicture,
  // Bank "1" is the drawing "bank-1".
  bank: (seed) => handDrawn('banks', `bank-${seed}`, 'bank-1'),
  banner: bannerPicture,
  campaign: campaignPicture,
  card: cardPicture,
  category: categoryPicture,
  detail: detailPicture,
  draw: (seed) => (seed === 'rules' ? drawRules() : handDrawn('draws', seed, 'banner')),
  expert: (seed) => handDrawn('experts', seed, 'official'),
  freeTravel: (seed) => handDrawn('freeTravel', seed, 'header'),
  fuel: (seed) => handDrawn('fuel', seed, 'station-1'),
  goods: (seed, _text, size) => goodsPicture(seed, size),
  hotel: (seed, _text, size) => hotelPicture(seed, size),
  hotelBanner: (seed) => handDrawn('hotelBanners', seed, 'home'),
  icon: iconPicture,
  // The text is dropped, since these pictures bring their own words.
  launch: (seed, _text, size) => launchPicture(seed, size),
  lifeCoupon,
  lottery: (seed) => handDrawn('lottery', seed, 'none'),
  memberBanner: (_seed, text) => memberBanner(text),
  memberCard,
  memberGift,
  memberHeader: (_seed, text) => memberHeader(text),
  memberIcon,
  memberLevel,
  memberRight,
  right: rightPicture,
  sign: signPicture,
  tile: tilePicture,
  tour: (seed, text, size) => tourPicture(seed, size, text),
  tourPoster,
};

/** A code holds the text as it came. */
const codes: Record<string, Draw> = {
  // "ground" is the bare background; any other seed gives the poster made from the text.
  invite: (seed, text) => (seed === 'ground' ? handDrawn('invite', seed) : invitePoster(text)),
  qrCode: (_seed, text) => qrCode(text),
};

/** `text` is "headline|line below", `size` "750x320". An unknown kind shows goods. */
export function draw(kind: string, seed: string, { text, size }: { text: string; size: string }): string {
  // `hasOwn` keeps names that every object inherits, such as "constructor", from passing as kinds.
  if (Object.hasOwn(codes, kind)) return codes[kind]!(seed, text);
  // Escaped because the words become part of the SVG's markup, where a bare "<" or "&" would break
  // it.
  return drawings[Object.hasOwn(drawings, kind) ? kind : 'goods']!(seed, escapeHtml(text), readSize(size));
}

/**
 * Gives undefined for an empty or malformed size, and that makes the default size of each drawing
 * apply. "750x320" is read; "5x300" is not, as each side needs two to four digits.
 */
function readSize(size: string): Size | undefined {
  const [, width, height] = /^(\d{2,4})x(\d{2,4})$/.exec(size) ?? [];
  return width && height ? { width: Number(width), height: Number(height) } : undefined;
}
