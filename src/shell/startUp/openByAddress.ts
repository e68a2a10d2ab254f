import { parseRouterPath } from '../../core/navigation/routerPath';
import type { Services } from '../../core/services';

/** While developing, any screen opens by its address in the browser: `/#CommentListPage?id=1046`. */
export function openByAddress({ hasScreen, session, stack }: Services): () => void {
  const follow = async () => {
    const { id, params } = parseRouterPath(`router://${decodeURIComponent(location.hash.slice(1))}`);
    if (!hasScreen(id)) return;
    await session.restore();
    const screen = stack.route(id, params);
    stack.change(id === 'mainPage' ? [screen] : [stack.route('mainPage'), screen]);
  };
  void follow();
  addEventListener('hashchange', follow);
  return () => removeEventListener('hashchange', follow);
}
