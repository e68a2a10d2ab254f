import type { ScreenContext } from '../../core/screen/screenContext';

/** Runs when somebody else, or nobody, is logged in. "setLogin" also tells of changes of the same member. */
export function onMemberChange({ appStore, life }: Pick<ScreenContext, 'appStore' | 'life'>, handler: () => void): void {
  let member = appStore.id;
  life.on('setLogin', () => {
    if (appStore.id === member) return;
    member = appStore.id;
    handler();
  });
}
