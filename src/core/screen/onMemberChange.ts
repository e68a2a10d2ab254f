import { reaction } from 'mobx';
import type { Id } from '../util/read';
import type { ScreenContext } from './screenContext';

/**
 * Runs when somebody else, or nobody, is logged in: the moment to forget what belonged to the former
 * member. The event "setLogin" also tells of changes of the same member, such as a new card.
 */
export function onMemberChange(
  { appStore, life }: Pick<ScreenContext, 'appStore' | 'life'>,
  forget: (former: Id) => void,
): void {
  life.onEnd(
    reaction(
      () => appStore.id,
      (_member, former) => forget(former),
    ),
  );
}

/** The same for what was typed: a member whose login ran out finds it again, somebody else doesn't. */
export function onOtherMember(needs: Pick<ScreenContext, 'appStore' | 'life'>, forget: () => void): void {
  let typist = needs.appStore.id;
  onMemberChange(needs, () => {
    const { id } = needs.appStore;
    if (id === '' || id === typist) return;
    if (typist !== '') forget();
    typist = id;
  });
}
