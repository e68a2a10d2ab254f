import { __IOS__, isIphoneX } from '../../core/env/device';
import { StatusBarHeight } from '../kit/sizes';

type Phone = { ios: boolean; notch: boolean; statusBar: number };

export const thisPhone: Phone = { ios: __IOS__, notch: isIphoneX, statusBar: StatusBarHeight };

/** How far a page scrolls before its floating bar begins to show. */
export function fadeStart({ ios, notch, statusBar }: Phone): number {
  if (ios) return notch ? 29 : 53;
  return 29 + statusBar;
}

/** From clear to full while a page scrolls from one offset to another. */
export function opacityAt(offset: number, start: number, end: number): number {
  if (offset > end) return 1;
  return end > start ? Math.max((offset - start) / (end - start), 0) : 0;
}

/** From clear to white over 20 points of scrolling. */
export const fadeAt = (y: number, start: number) => opacityAt(y, start, start + 20);
