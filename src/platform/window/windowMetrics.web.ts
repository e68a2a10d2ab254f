import type { WindowMetrics } from './types';

const widestPhone = 430;
const tallestPhone = 932;

/** A browser wider than a phone shows the app in a frame of this size, so every size follows the frame. */
export const windowMetrics: WindowMetrics = {
  width: window.innerWidth > widestPhone ? 375 : window.innerWidth,
  height: window.innerWidth > widestPhone ? Math.min(window.innerHeight, tallestPhone) : window.innerHeight,
  pixelRatio: window.devicePixelRatio || 1,
  fontScale: 1,
  statusBarHeight: 0,
};
