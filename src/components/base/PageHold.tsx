import { createContext, useCallback, useContext, useEffect, useRef, type RefObject } from 'react';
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

/**
 * For what is drawn aside. The page is free again when that goes in the middle of it; a row that only scrolls out of
 * sight frees nothing, as another one may hold the page.
 */
export function usePageHold(): Hold {
  const holdPage = useContext(PageHold);
  const holds = useRef(false);
  const hold = useCallback(
    (isHeld: boolean) => {
      if (isHeld === holds.current) return;
      holds.current = isHeld;
      holdPage(isHeld);
    },
    [holdPage],
  );
  useEffect(() => () => hold(false), [hold]);
  return hold;
}
