import { onLineBack } from '../../platform/network/onLineBack';
import type { ScreenLife } from './ScreenLife';

/** What a bad line has kept away comes by itself when the line or the page is back, whichever part of its page it is. */
export function retryCutOff(life: ScreenLife, data: { load: () => unknown; isCutOff: boolean }): void {
  const retry = () => void (data.isCutOff && data.load());
  life.onReturn(retry);
  life.onEnd(onLineBack(retry));
}
