import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { TouchIf } from '../base/Touch';
import type { IconName } from '../kit/iconPaths';
import { color, corner, room } from '../kit/theme';

type Props = {
  /** A few words, which may hold stronger ones. */
  children: ReactNode;
  icon?: IconName;
  /** At the right end, such as a cross. */
  end?: ReactNode;
  onPress?: () => void;
};

/** What a member should know before going on, in a strip between the cards. */
export function Tip({ children, icon = 'info', end, onPress }: Props) {
  return (
    <TouchIf style={styles.tip} onPress={onPress}>
      <View style={styles.icon}>
        <Icon name={icon} size={16} tone="warning" />
      </View>
      <AppText size="note" tone="warning" style={styles.words}>
        {children}
      </AppText>
      {end}
    </TouchIf>
  );
}

const styles = StyleSheet.create({
  tip: {
    marginHorizontal: room.m,
    marginBottom: room.m,
    paddingHorizontal: room.m,
    paddingVertical: 10,
    flexDirection: 'row',
    gap: room.s,
    borderRadius: corner.inner,
    backgroundColor: color.warningTint,
  },
  icon: { height: 18, justifyContent: 'center' },
  words: { flex: 1 },
});
