/** A "router://" link: a route id and its parameters, all text. */
export type RouterPath = { id: string; params: Record<string, string> };

const scheme = 'router://';

/** A link may not hand a screen anything that only the app gives. */
const reserved = new Set(['navigator', 'appStore', 'HUD', 'LoadingStore', 'homePageData', '__proto__', 'constructor']);

export function isRouterPath(path: unknown): path is string {
  return typeof path === 'string' && path.includes(scheme);
}

export function parseRouterPath(path: string): RouterPath {
  const rest = path.split(scheme)[1] ?? '';
  const id = rest.split('?')[0] ?? '';
  const pairs = rest.includes('?') ? (rest.match(/[a-zA-Z]+=[^&]+/g) ?? []) : [];
  const params: Record<string, string> = {};
  for (const pair of pairs) {
    const [key = '', value = ''] = pair.split('=');
    if (!reserved.has(key)) params[key] = value;
  }
  return { id, params };
}
