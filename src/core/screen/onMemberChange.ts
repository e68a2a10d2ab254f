import { reaction } from 'mobx';
import type { Id } from '../util/read';
import type { ScreenContext } from './screenContext';

/**
 * Runs when somebody else, or nobody, is logged in: the moment to forget what belonged to the former
 * member. The event "setLogin" also tells of changes of the same member, such as a new card.
 */
export function onMemberChange({ appStore, life }: Pick<ScreenContext, 'appStore' | 'life'>, forget: (former: Id) => void): void {
  let known = appStore.id;
  const check = () => {
    const former = known;
    if (appStore.id === former) return;
    known = appStore.id;
    forget(former);
  };
  life.onEnd(reaction(() => appStore.id, check));
  // A logout within a model's method reaches the reaction last. What loads on the event must not be forgotten then.
  // eslint-disable-next-line no-restricted-syntax
  life.on('setLogin', check);
}
