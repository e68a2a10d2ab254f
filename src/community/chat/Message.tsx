import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { room } from '../../components/kit/theme';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { TalkRow, whiteBubble } from '../../components/talk/TalkRow';
import type { TalkMessage } from './talkMessage';

type Props = { message: TalkMessage; onRetry: () => void; isWhite?: boolean; onOpen?: () => void };

/** Words in a bubble; with a picture or a target they stand on a card. */
export function Message({ message, onRetry, isWhite, onOpen }: Props) {
  const { mine, name, avatar, time, text, picture, action, state } = message;
  return (
    <TalkRow
      mine={mine}
      avatar={avatar}
      name={name}
      time={time}
      state={state}
      isWhite={isWhite}
      onRetry={onRetry}
      onPress={action && onOpen}
    >
      {picture || action ? (
        <View style={styles.card}>
          {text ? (
            <View style={styles.line}>
              <AppText size="body" bold={Boolean(action)} style={styles.words}>
                {text}
              </AppText>
              {action ? <Icon name="chevron-right" size={16} tone="mark" /> : null}
            </View>
          ) : null}
          {picture ? <AutoHeightImage source={picture} usual={0.48} style={styles.picture} /> : null}
        </View>
      ) : (
        text
      )}
    </TalkRow>
  );
}

const styles = StyleSheet.create({
  card: { width: whiteBubble },
  line: { paddingHorizontal: room.l, paddingVertical: room.m, flexDirection: 'row', alignItems: 'center', gap: room.s },
  words: { flex: 1 },
  picture: { width: whiteBubble },
});
