import type { Stack } from '../../core/navigation/Stack';
import type { HUD } from '../../core/overlay/HUD';
import { quitApp } from '../../platform/quit/quit';

const window = 2000;

type Needs = { stack: Stack; HUD: HUD; now?: () => number };

/**
 * The last word on the back key, for presses that no screen has dealt with. It closes the screen on
 * top; on the tab shell a second press within two seconds leaves the app.
 */
export function exitRule({ stack, HUD, now = Date.now }: Needs): () => boolean {
  let lastPress = -Infinity;
  return () => {
    if (stack.top.id !== 'mainPage') {
      stack.back();
      return true;
    }
    if (lastPress + window >= now()) {
      quitApp();
      return false;
    }
    lastPress = now();
    HUD.show('再按一次退出应用', 2);
    return true;
  };
}
