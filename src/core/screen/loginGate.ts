import type { Navigator } from '../navigation/navigator';
import type { Scene } from '../navigation/stackRoutes';
import type { Services } from '../services';
import type { ScreenLife } from './ScreenLife';

type Options = { toast?: string | false; delay?: number; scene?: Scene };

/** True for a member. A visitor is told, and sent to the login, once however often the gate is tried. */
export type RequireLogin = (options?: Options) => boolean;

export function loginGate(
  { appStore, HUD }: Pick<Services, 'appStore' | 'HUD'>,
  navigator: Navigator,
  life: ScreenLife,
): RequireLogin {
  let cancelPending: (() => void) | undefined;
  return ({ toast = '请先登录', delay = 0, scene = 'bottom' } = {}) => {
    if (appStore.isLogin) return true;
    if (toast) HUD.show(toast);
    cancelPending?.();
    const open = () => navigator.push('login', {}, scene);
    if (delay > 0) cancelPending = life.later(delay, open);
    else open();
    return false;
  };
}
