import { createContext, useCallback, useContext, useEffect, type RefObject } from 'react';
import { Platform, type View } from 'react-native';

type Hold = (isHeld: boolean) => void;

/** Holds the page that something lies on. */
export const PageHold = createContext<Hold>(() => undefined);

/** For what scrolls down: its content can hold it. Only iPhones go on scrolling a page while something on it is drawn aside. */
export function useHolding(scroll: RefObject<{ getNativeScrollRef: () => unknown } | null>): Hold {
  return useCallback(
    (isHeld) => {
      if (Platform.OS !== 'ios') return;
      const view = scroll.current?.getNativeScrollRef() as View | null | undefined;
      view?.setNativeProps({ scrollEnabled: !isHeld });
    },
    [scroll],
  );
}

/** For what is drawn aside. The page is free again when that goes in the middle of it. */
export function usePageHold(): Hold {
  const hold = useContext(PageHold);
  useEffect(() => () => hold(false), [hold]);
  return hold;
}
