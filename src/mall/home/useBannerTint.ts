import { useCallback, useMemo, useRef } from 'react';
import { Animated } from 'react-native';

import type { Entry } from '../shared/entry';
import { tintColors, tintPosition, tintRange } from './bannerTint';

/** The colour behind the banner on show. It follows the carousel without drawing anything anew. */
export function useBannerTint(banners: readonly Entry[]) {
  const position = useRef(new Animated.Value(0)).current;
  const colors = useMemo(() => tintColors(banners.map(({ backgroundColor }) => backgroundColor)), [banners]);
  const tint = useMemo(() => (colors.length > 0 ? position.interpolate(tintRange(colors)) : undefined), [colors, position]);
  const count = banners.length;
  const follow = useCallback((offset: number) => position.setValue(tintPosition(offset, count)), [position, count]);
  return { tint, follow };
}
