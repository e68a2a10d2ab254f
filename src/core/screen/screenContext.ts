import type { Navigator } from '../navigation/navigator';
import { jumpDispatch, type JumpDispatch } from '../navigation/jump';
import { withLogin } from '../request/api';
import type { HUD, Toasts } from '../overlay/HUD';
import type { Services } from '../services';
import { loginGate, type RequireLogin } from './loginGate';
import { ScreenLife } from './ScreenLife';

/**
 * What a screen's model may ask for. A model names the few that it needs:
 * `constructor(private readonly needs: Pick<ScreenContext, 'api' | 'life'>)`.
 */
export type ScreenContext = Omit<Services, 'stack' | 'interactions' | 'overlays' | 'HUD'> & {
  HUD: Toasts;
  navigator: Navigator & JumpDispatch;
  life: ScreenLife;
  requireLogin: RequireLogin;
};

export function createScreenContext(services: Services, navigator: Navigator): ScreenContext {
  const { stack, HUD, interactions: _interactions, overlays: _overlays, ...shared } = services;
  const isTurnedAway = () => stack.former === 'login' && !services.appStore.isLogin;
  const life = new ScreenLife(services.events, navigator.isTop, isTurnedAway);
  const requireLogin = loginGate(services, navigator, life);
  return {
    ...shared,
    HUD: toastsOf(HUD, () => navigator.isTop() || stack.hasJustMoved()),
    api: withLogin(services.api, () => void requireLogin({ toast: false })),
    navigator: { ...navigator, ...jumpDispatch(services, navigator) },
    life,
    requireLogin,
  };
}

/** Late words about a page that was left would pass for words about the next one. A page may close with a word. */
function toastsOf({ show, done, showOnTop }: HUD, isHeard: () => boolean): Toasts {
  return {
    show: (...words) => void (isHeard() && show(...words)),
    done: (text) => void (isHeard() && done(text)),
    showOnTop: (text) => void (isHeard() && showOnTop(text)),
  };
}
