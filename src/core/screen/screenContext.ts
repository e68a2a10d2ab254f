import type { Navigator } from '../navigation/navigator';
import { jumpDispatch, type JumpDispatch } from '../navigation/jump';
import { withLogin } from '../request/api';
import type { Services } from '../services';
import { loginGate, type RequireLogin } from './loginGate';
import { ScreenLife } from './ScreenLife';

/**
 * What a screen's model may ask for. A model names the few that it needs:
 * `constructor(private readonly needs: Pick<ScreenContext, 'api' | 'life'>)`.
 */
export type ScreenContext = Omit<Services, 'stack' | 'interactions' | 'overlays'> & {
  navigator: Navigator & JumpDispatch;
  life: ScreenLife;
  requireLogin: RequireLogin;
};

export function createScreenContext(services: Services, navigator: Navigator): ScreenContext {
  const { stack, interactions: _interactions, overlays: _overlays, ...shared } = services;
  const isTurnedAway = () => stack.former === 'login' && !services.appStore.isLogin;
  const life = new ScreenLife(services.events, navigator.isTop, isTurnedAway);
  const requireLogin = loginGate(services, navigator, life);
  return {
    ...shared,
    api: withLogin(services.api, () => void requireLogin({ toast: false })),
    navigator: { ...navigator, ...jumpDispatch(services, navigator) },
    life,
    requireLogin,
  };
}
