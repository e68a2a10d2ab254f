/** The window as it was when the app started; sizes are fixed from it and do not follow later changes. */
export type WindowMetrics = {
  width: number;
  height: number;
  pixelRatio: number;
  fontScale: number;
  statusBarHeight: number;
};
