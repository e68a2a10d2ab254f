import { __IOS__, isIphoneX } from '../../core/env/device';
import { StatusBarHeight } from '../kit/sizes';

type Phone = { ios: boolean; notch: boolean; statusBar: number };

export const thisPhone: Phone = { ios: __IOS__, notch: isIphoneX, statusBar: StatusBarHeight };

/** How far a page scrolls before its floating bar begins to show. */
export function fadeStart({ ios, notch, statusBar }: Phone): number {
  if (ios) return notch ? 29 : 53;
  return 29 + statusBar;
}

/** From clear to white over 20 points of scrolling. */
export function fadeAt(y: number, start: number): number {
  return Math.min(Math.max(0.05 * (y - start), 0), 1);
}
