import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Badge } from '../../components/base/Badge';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import type { ColorName } from '../../components/kit/theme';
import { BaseUrl } from '../../core/api/hosts';
import { messageCount } from '../../core/api/mainPaths';
import { isOk } from '../../core/request/reply';
import { useNavigator } from '../../core/screen/contexts';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { useModel } from '../../core/screen/useModel';
import { asNumber } from '../../core/util/read';

export function unreadMessages(context: ScreenContext): Loader<number> {
  const { appStore, life } = context;
  const unread = new Loader(context, {
    ask: (api) => api.post(BaseUrl + messageCount, { uesrId: appStore.id || 0 }, { as: 'system' }),
    accept: (outcome) => isOk(outcome, 'status'),
    read: (reply) => asNumber(reply.messageCount),
    member: 'orVisitor',
    renews: true,
  });
  life.on('setReaded', () => void unread.load());
  return unread;
}

/** To the message centre, with the number of messages not read yet. Parts that show news have it in their bars. */
export const MessageButton = observer(function MessageButton({ tone = 'text' }: { tone?: ColorName }) {
  const navigator = useNavigator();
  const unread = useModel(unreadMessages);
  return (
    <Touch accessibilityLabel="消息" hitSlop={8} style={styles.button} onPress={() => navigator.push('VeskNoticePage')}>
      <Icon name="message-circle" size={24} tone={tone} />
      <Badge count={unread.value} style={styles.badge} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', marginRight: 6 },
  badge: { position: 'absolute', top: 2, left: 22 },
});
