import type { OpenApp } from '../../e2e/support/openApp';
import { routeIds } from '../../src/core/navigation/routeIds';
import type { TestApp } from '../../test/testApp';

/** The address of every screen, with what the tests open it with, as far as an address can tell it. */
export async function addresses({ operator, page }: OpenApp): Promise<string[]> {
  // The app's code reads both as it is loaded.
  Object.assign(globalThis, { __DEV__: false });
  process.env.EXPO_PUBLIC_API_ROOT = new URL(page.url()).origin;
  const { openings } = await import('../../test/openings');
  const usual: Record<string, object> = openings({ operator, appStore: { id: '10001' } } as TestApp);

  const addressOf = (id: string) => {
    const told = Object.entries(usual[id] ?? {}).filter(([, value]) => /string|number|boolean/.test(typeof value));
    const params = told.map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
    return [id, ...(params.length > 0 ? [params.join('&')] : [])].join('?');
  };
  return Object.values(routeIds)
    .flat()
    .filter((id) => id !== 'splash')
    .map(addressOf);
}
