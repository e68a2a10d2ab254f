import { useEffect } from 'react';

import { useLatest } from '../../core/screen/useLatest';
import { backButton } from '../../platform/backButton/backButton';

/** The phone's back key, for what lies over the screens. What was opened last is asked first. */
export function useBackKey(handler: () => boolean): void {
  const latest = useLatest(handler);
  useEffect(() => backButton.listenOver(() => latest.current()), [latest]);
}
