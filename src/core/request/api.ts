import type { Id } from '../util/read';
import { AuthKind } from './authorization';
import type { Query, RequestSpec } from './client';
import type { Outcome } from './reply';

export type Who = 'system' | 'member' | 'leader';
type Member = { id: Id; token: string };
type Options = {
  as?: Who;
  leaderId?: Id;
  /** Nobody has asked for it: an expired login is left to the next tap. */
  isQuiet?: boolean;
};

/** How screens ask the servers: as the system, or as the member who is logged in at that moment. */
export type Api = {
  get(url: string, query?: Query, options?: Options): Promise<Outcome>;
  post(url: string, body?: object, options?: Options): Promise<Outcome>;
};

export function createApi(request: (spec: RequestSpec) => Promise<Outcome>, member: () => Member): Api {
  function credentials({ as = 'system', leaderId }: Options) {
    if (as === 'system') return { kind: AuthKind.system };
    const { id, token } = member();
    return { kind: AuthKind[as], key: token, memberId: id, leaderId };
  }
  return {
    get: (url, query = {}, options = {}) => request({ method: 'GET', url, query, ...credentials(options) }),
    post: (url, body = {}, options = {}) => request({ method: 'POST', url, body, ...credentials(options) }),
  };
}

/** What a member sends with a login that has run out leads to the login, and costs nothing that was typed. */
export function withLogin(api: Api, openLogin: () => void): Api {
  const settle = async (answer: Promise<Outcome>, { as = 'system', isQuiet = false }: Options = {}) => {
    const outcome = await answer;
    if (outcome.kind === 'expired' && as !== 'system' && !isQuiet) openLogin();
    return outcome;
  };
  return {
    get: (url, query, options) => settle(api.get(url, query, options), options),
    post: (url, body, options) => settle(api.post(url, body, options), options),
  };
}
