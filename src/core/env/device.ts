import { Platform } from 'react-native';

import { windowMetrics } from '../../platform/window/windowMetrics';
import version from './version.json';

export const __IOS__ = Platform.OS === 'ios';

/** The long shape of iPhones with a notch or an island: height to width of 2.16 and more. */
export const isIphoneX = __IOS__ && windowMetrics.height / windowMetrics.width >= 2.16;

export const gScreen = {
  width: windowMetrics.width,
  height: windowMetrics.height,
  navBarHeight: __IOS__ ? 64 : 50,
  navBarPaddingTop: __IOS__ ? 20 : 0,
  onePix: 1 / windowMetrics.pixelRatio,
} as const;

export const gColor = { mainColor: 'rgb(238,120,73)', statusBarColor: 'black' } as const;

export const __VERSION__ = version.version;
/** Apps whose number is lower than the servers' are told to update. */
export const __VERSION__Name = version.release;
export const __BUNDLE_VERSION__ = version.bundle;
export const __APP_VERSION__ = `${__VERSION__}.${__BUNDLE_VERSION__}`;
export const __ISSHOWZFB__ = true;
