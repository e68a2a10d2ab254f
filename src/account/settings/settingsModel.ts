import type { ScreenContext } from '../../core/screen/screenContext';

type Needs = Pick<ScreenContext, 'appStore' | 'HUD' | 'life' | 'navigator' | 'session'>;

/** Leads on, and logs the member out: the page closes once the words have been read. */
export function settingsModel({ appStore, HUD, life, navigator, session }: Needs, position: 'top' | 'bottom') {
  return {
    open: navigator.push,
    onLogoutTap(): void {
      if (!appStore.isLogin) return HUD.show('未登录', 0.75, position);
      session.logout();
      HUD.show('已退出登录', 0.75, position);
      life.later(500, navigator.pop);
    },
  };
}
