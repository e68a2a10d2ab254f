import { useEffect, useState, type ReactNode } from 'react';

import { PlaceContext, usePlace, useServices } from '../../core/screen/contexts';
import { closeKeyboard } from '../../platform/keyboard/keyboard';
import { useBackKey } from './useBackKey';

type Props = { children: ReactNode; onBack?: () => void };

/**
 * Draws its children over the whole app, tab bar included, for as long as it is mounted and its
 * screen is in front. The back key closes it instead of the screen.
 */
export function Overlay({ children, onBack }: Props) {
  const { overlays } = useServices();
  const place = usePlace();
  const [key] = useState(overlays.nextKey);

  useEffect(() => {
    overlays.show({
      key,
      inFront: place.navigator.isTop,
      content: <PlaceContext value={place}>{children}</PlaceContext>,
    });
  });
  useEffect(() => {
    closeKeyboard();
    return () => overlays.hide(key);
  }, [overlays, key]);
  useBackKey(() => {
    if (!place.navigator.isTop()) return false;
    onBack?.();
    return true;
  });
  return null;
}
