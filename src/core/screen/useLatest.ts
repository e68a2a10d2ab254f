import { useEffect, useRef, type RefObject } from 'react';

/**
 * The value of the last drawing, for what outlives a drawing: gestures, timers, listeners. React's own
 * `useEffectEvent` keeps an old one in observers.
 */
export function useLatest<T>(value: T): RefObject<T> {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}
