/** A "router://" link: a route id and its parameters, all text. */
export type RouterPath = { id: string; params: Record<string, string> };

const scheme = 'router://';

/**
 * A link may not hand a screen anything that only the app gives: its services, the key that ties a WeChat
 * login to an account, the word that something is paid.
 */
const reserved = new Set([
  ...['navigator', 'appStore', 'HUD', 'LoadingStore', 'homePageData', '__proto__', 'constructor'],
  ...['mapId', 'openId', 'payStatus'],
]);

/** Letters, "=" and a value. It begins where the letters do, or a long word would be tried from each of them. */
const pair = /(?:^|[^a-zA-Z])([a-zA-Z]+)=([^&]+)/g;

export function isRouterPath(path: unknown): path is string {
  return typeof path === 'string' && path.includes(scheme);
}

export function parseRouterPath(path: string): RouterPath {
  const rest = path.split(scheme)[1] ?? '';
  const id = rest.split('?')[0] ?? '';
  const params: Record<string, string> = {};
  for (const [, key = '', value = ''] of rest.includes('?') ? rest.matchAll(pair) : []) {
    if (!reserved.has(key)) params[key] = value.split('=')[0] ?? '';
  }
  return { id, params };
}
