import { __IOS__, isIphoneX } from '../../core/env/device';
import type { WindowMetrics } from '../../platform/window/types';
import { windowMetrics } from '../../platform/window/windowMetrics';

/** The design units of the layouts, each turned into points for one window. */
export function sizesFor(screen: WindowMetrics, bar: { ios: boolean; notch: boolean }) {
  const { width, height, pixelRatio, fontScale, statusBarHeight } = screen;
  const density = Math.min(pixelRatio, 2);
  const ratio = width / 375;
  const widthPx = Math.round(width * pixelRatio);
  const heightPx = Math.round(height * pixelRatio);

  /** Pixels of a double-density drawing, on whole physical pixels; does not follow the screen width. */
  const fixPx = (v: number) => Math.round((v / density) * pixelRatio) / pixelRatio;
  const IOS_BarHeight = bar.notch ? 88 : 64;
  const Android_BarHeight = statusBarHeight + 44;

  return {
    density,
    width,
    height,
    ratio,
    IOS_BarHeight,
    Android_BarHeight,
    BarHeight: bar.ios ? IOS_BarHeight : Android_BarHeight,
    fixPx,
    intFixPx: (v: number) => Math.floor(fixPx(v)),
    /** Pixels of a 750-pixel-wide drawing. */
    fitPx: (v: number) => Math.floor(ratio * (v / 2)),
    /** Points of a 375-point-wide drawing. */
    fixPt: (v: number) => width * (v / 375),
    /** Pixels of a 750 × 1334 drawing; a whole product comes out one higher, and layouts count on it. */
    scaleSizeW: (v: number) => Math.round((v * widthPx) / 750 / pixelRatio + 0.5),
    scaleSizeH: (v: number) => Math.round((v * heightPx) / 1334 / pixelRatio + 0.5),
    setSpText: (v: number) => Math.round((v * Math.min(width / 750, height / 1334)) / fontScale + 0.5),
  };
}

export const {
  density,
  width,
  height,
  ratio,
  BarHeight,
  IOS_BarHeight,
  Android_BarHeight,
  fixPx,
  intFixPx,
  fitPx,
  fixPt,
  scaleSizeW,
  scaleSizeH,
  setSpText,
} = sizesFor(windowMetrics, { ios: __IOS__, notch: isIphoneX });

export const StatusBarHeight = windowMetrics.statusBarHeight;
