import { reaction } from 'mobx';

import { onLineBack } from '../../platform/network/onLineBack';
import { quietly } from '../request/quietly';
import type { ScreenLife } from './ScreenLife';

/** On a weak line an answer gets lost without the line being gone. A server that stays away is left in peace. */
const pauses = [3000, 10_000, 30_000, 60_000];

/**
 * What a bad line has kept away comes by itself: after a while, when the line or the page is back, or when the user asks
 * again for another part of the page. `isCutOff` is false while it loads.
 */
export function retryCutOff(life: ScreenLife, data: { load: () => Promise<unknown>; isCutOff: boolean }): void {
  let tries = 0;
  let cancel = () => {};
  const retry = async () => {
    if (!data.isCutOff) return;
    await quietly(() => data.load());
    if (!data.isCutOff) tries = 0;
  };
  const beginAnew = () => {
    tries = 0;
    void retry();
  };
  life.retries.add(retry);
  life.onReturn(beginAnew);
  life.onEnd(onLineBack(beginAnew));
  life.onEnd(
    reaction(
      () => data.isCutOff,
      (isCutOff) => {
        // Another part may have asked for this one before its own time.
        cancel();
        if (!isCutOff) return life.retries.forEach((retryPart) => void retryPart());
        const pause = pauses[tries++];
        if (pause) cancel = life.later(pause, () => void retry());
      },
    ),
  );
}
