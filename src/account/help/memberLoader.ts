import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Json } from '../../core/util/read';

type Needs = Pick<ScreenContext, 'api' | 'life' | 'requireLogin'>;

/** Loads what only members may read. A visitor is sent to the login, and finds it loaded on the way back. */
export function memberLoader<T>({ api, life, requireLogin }: Needs, address: string, read: (reply: Json) => T): Loader<T> {
  const loader = new Loader(life, {
    ask: () => api.get(address, {}, { as: 'member' }),
    read,
    onRefused: () => void requireLogin(),
  });
  life.on('setLogin', ({ isLogin }) => void (isLogin && loader.load()));
  return loader;
}
