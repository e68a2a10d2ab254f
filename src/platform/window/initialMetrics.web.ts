import type { Metrics } from 'react-native-safe-area-context';

/** Browsers tell the insets after the first drawing; without a guess that drawing would stay empty. */
export const initialMetrics: Metrics = {
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
