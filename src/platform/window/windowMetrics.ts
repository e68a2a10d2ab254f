import { Dimensions, PixelRatio, StatusBar } from 'react-native';

import type { WindowMetrics } from './types';

const { width, height } = Dimensions.get('window');

export const windowMetrics: WindowMetrics = {
  width,
  height,
  pixelRatio: PixelRatio.get(),
  fontScale: PixelRatio.getFontScale(),
  statusBarHeight: StatusBar.currentHeight ?? 0,
};
