import { useContext, useState, type ReactNode, type RefObject } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { frameScale } from '../../platform/window/frameScale';

type Scrolling = { getNativeScrollRef: () => unknown };

/**
 * For what scrolls down to the screen's edge: room behind its last entry, where the phone's own buttons lie over it.
 * Above a foot or the tabs there is none.
 */
export function useEdgeRoom(scroll: RefObject<Scrolling | null>): { measure: () => void; room: ReactNode } {
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const { height } = useWindowDimensions();
  const [isAtEdge, setAtEdge] = useState(false);
  const measure = () => {
    if (bottom === 0) return;
    const view = scroll.current?.getNativeScrollRef() as View | null | undefined;
    view?.measureInWindow((_x, y, _width, own) => setAtEdge(y + own > height - bottom * frameScale()));
  };
  return { measure, room: isAtEdge && bottom > 0 ? <View style={{ height: bottom }} /> : null };
}
