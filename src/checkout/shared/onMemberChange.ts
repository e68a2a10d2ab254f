import type { ScreenContext } from '../../core/screen/screenContext';
import type { Id } from '../../core/util/read';

/** Runs when somebody else, or nobody, is logged in. "setLogin" also tells of changes of the same member. */
export function onMemberChange(
  { appStore, life }: Pick<ScreenContext, 'appStore' | 'life'>,
  handler: (former: Id) => void,
): void {
  let member = appStore.id;
  life.on('setLogin', () => {
    if (appStore.id === member) return;
    const former = member;
    member = appStore.id;
    handler(former);
  });
}
