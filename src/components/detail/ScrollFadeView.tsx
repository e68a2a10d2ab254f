import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

/** From clear to full while a page scrolls from one offset to another. */
function opacityAt(offset: number, start: number, end: number): number {
  if (offset > end) return 1;
  return end > start ? Math.max((offset - start) / (end - start), 0) : 0;
}

export type ScrollFadeHandle = { updateScrollY: (offset: number) => void };

type Props = {
  startLocation: number;
  endLocation: number;
  /** Fades out instead of in. */
  reversal?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ScrollFadeHandle>;
};

/** Fades as its page scrolls from one offset to another; the page calls `updateScrollY`. */
export function ScrollFadeView({ startLocation, endLocation, reversal = false, style, children, ref }: Props) {
  const [opacity, setOpacity] = useState(0);
  useImperativeHandle(
    ref,
    () => ({ updateScrollY: (offset: number) => setOpacity(opacityAt(offset, startLocation, endLocation)) }),
    [startLocation, endLocation],
  );
  const shown = reversal ? 1 - opacity : opacity;
  // The fainter of two views that lie upon each other must not take the taps, nor an invisible one the focus.
  const look = {
    opacity: shown,
    pointerEvents: shown < 0.5 ? ('none' as const) : ('auto' as const),
    display: shown === 0 ? ('none' as const) : ('flex' as const),
  };
  return (
    <View aria-hidden={shown < 0.5} style={[style, look]}>
      {children}
    </View>
  );
}
