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

export interface PictureOptions {
  /** "headline|line below", for banners and details. */
  text: string;
  /** "750x320" */
  size: string;
}

/** An unknown kind shows goods. */
export function draw(kind: string, seed: string, { text, size }: PictureOptions): string {
  const safeText = escapeHtml(text);
  const wanted = readSize(size);
  switch (kind) {
    case 'banner':
      return bannerPicture(seed, safeText, wanted);
    case 'launch':
      return launchPicture(seed, wanted);
    case 'detail':
      return detailPicture(seed, safeText);
    case 'campaign':
      return campaignPicture(seed, safeText);
    case 'category':
      return categoryPicture(seed, safeText, wanted);
    case 'hotel':
      return hotelPicture(seed, wanted);
    case 'hotelBanner':
      return handDrawn('hotelBanners', seed, 'home');
    case 'bank':
      return handDrawn('banks', `bank-${seed}`, 'bank-1');
    case 'draw':
      return seed === 'rules' ? drawRules() : handDrawn('draws', seed, 'banner');
    case 'lottery':
      return handDrawn('lottery', seed, 'none');
    case 'expert':
      return handDrawn('experts', seed, 'official');
    case 'fuel':
      return handDrawn('fuel', seed, 'station-1');
    case 'lifeCoupon':
      return lifeCoupon(seed);
    case 'invite':
      return seed === 'ground' ? handDrawn('invite', seed) : invitePoster(text);
    case 'qrCode':
      return qrCode(text);
    case 'tour':
      return tourPicture(seed, wanted, safeText);
    case 'tourPoster':
      return tourPoster(seed, safeText);
    case 'tile':
      return tilePicture(seed, safeText);
    case 'avatar':
      return avatarPicture(seed);
    case 'icon':
      return iconPicture(seed);
    case 'sign':
      return signPicture(seed);
    case 'right':
      return rightPicture(seed);
    case 'card':
      return cardPicture(seed);
    case 'memberHeader':
      return memberHeader(safeText);
    case 'memberBanner':
      return memberBanner(safeText);
    case 'memberGift':
      return memberGift(seed, safeText);
    case 'memberCard':
      return memberCard(seed, safeText);
    case 'memberIcon':
      return memberIcon(seed);
    case 'memberLevel':
      return memberLevel(seed);
    case 'freeTravel':
      return handDrawn('freeTravel', seed, 'header');
    case 'memberRight':
      return memberRight(seed, safeText);
    default:
      return goodsPicture(seed, wanted);
  }
}

function readSize(size: string): Size | undefined {
  const [, width, height] = /^(\d{2,4})x(\d{2,4})$/.exec(size) ?? [];
  return width && height ? { width: Number(width), height: Number(height) } : undefined;
}
