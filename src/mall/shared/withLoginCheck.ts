import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';

type LoginCheckNeeds = Pick<ScreenContext, 'api' | 'appStore' | 'session'>;

/** Requests of the mall, which answers 400 when it no longer knows the login. The login then rests, but stays stored. */
export function withLoginCheck({ api, appStore, session }: LoginCheckNeeds): Api {
  async function check(asked: Promise<Outcome>): Promise<Outcome> {
    const { token } = appStore;
    const outcome = await asked;
    if (Number(outcome.reply?.code) === 400) session.suspend(token);
    return outcome;
  }
  return { get: (...request) => check(api.get(...request)), post: (...request) => check(api.post(...request)) };
}
