import type { WindowMetrics } from './types';

const widestPhone = 430;
const tallestPhone = 932;

/** A browser wider than a phone shows the app in a frame of this size, so every size follows the frame. */
export const windowMetrics: WindowMetrics = {
  width: window.innerWidth > widestPhone ? 375 : window.innerWidth,
  height: window.innerWidth > widestPhone ? Math.min(window.innerHeight, tallestPhone) : window.innerHeight,
  /** The layouts are drawn for phones, which have two pixels a point or more; on a coarser screen they would swell. */
  pixelRatio: Math.max(2, window.devicePixelRatio || 1),
  fontScale: 1,
  statusBarHeight: 0,
};
