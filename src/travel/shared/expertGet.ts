import type { Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Id } from '../../core/util/read';

type Addresses = {
  member: string;
  visitor: string;
  /** Some addresses name the expert only in the signature. */
  leaderId?: Id;
};

/** Asks the experts' host, which has its own addresses for members and for visitors. */
export function expertGet(
  { api, appStore }: Pick<ScreenContext, 'api' | 'appStore'>,
  { member, visitor, leaderId = 0 }: Addresses,
): Promise<Outcome> {
  return appStore.isLogin
    ? api.get(member, {}, { as: 'leader', leaderId, isQuiet: true })
    : api.get(visitor, {}, { as: 'system' });
}
