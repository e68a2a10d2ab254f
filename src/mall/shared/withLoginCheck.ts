import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';
import type { AppStore } from '../../core/session/AppStore';

/** Requests of the mall, which answers 400 when it no longer knows the login. That login then ends. */
export function withLoginCheck(api: Api, appStore: AppStore): Api {
  async function check(asked: Promise<Outcome>): Promise<Outcome> {
    const { token } = appStore;
    const outcome = await asked;
    const refused = Number(outcome.reply?.code) === 400;
    if (refused && appStore.isLogin && appStore.token === token) appStore.updateLoginStatus(false);
    return outcome;
  }
  return { get: (...request) => check(api.get(...request)), post: (...request) => check(api.post(...request)) };
}
