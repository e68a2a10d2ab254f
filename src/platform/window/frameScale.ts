import { Dimensions } from 'react-native';

import { windowMetrics } from './windowMetrics';

/** How much smaller the app is drawn than its sizes say, in a window that has become narrower since the start. */
export const frameScale = (windowWidth = Dimensions.get('window').width): number =>
  Math.min(1, windowWidth / windowMetrics.width);
