import { BaseUrlWithoutApp } from '../../core/api/hosts';
import { OtherMessageReadUrl } from '../../core/api/mainRootPaths';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { MessageItem } from './messageItem';

/** Tells the server that a member has read a message, and the app that there is one less to read. */
export async function markRead(
  { api, appStore, events }: Pick<ScreenContext, 'api' | 'appStore' | 'events'>,
  message: MessageItem,
): Promise<boolean> {
  if (!appStore.isLogin || message.isRead) return false;
  const outcome = await api.post(BaseUrlWithoutApp + OtherMessageReadUrl, { aid: message.id }, { as: 'member', isQuiet: true });
  if (!isOk(outcome)) return false;
  events.emit('setReaded');
  return true;
}
