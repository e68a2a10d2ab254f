import { useEffect, useRef } from 'react';

import { backButton } from '../../platform/backButton/backButton';

/** The phone's back key, for what lies over the screens. What was opened last is asked first. */
export function useBackKey(handler: () => boolean): void {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => backButton.listenOver(() => latest.current()), []);
}
