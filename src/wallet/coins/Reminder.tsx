import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';

/** Coins that run out soon. */
export function Reminder({ total, day, onClose }: { total: string; day: string; onClose: () => void }) {
  const strong = (words: string) => (
    <AppText size="note" tone="accentText" bold>
      {words}
    </AppText>
  );
  return (
    <View style={styles.strip}>
      <AppText size="note" tone="warning" style={styles.words}>
        提醒：您有{strong(total)}Dovi币即将在{strong(day)}过期,请尽快使用!
      </AppText>
      <Touch accessibilityLabel="关闭提醒" hitSlop={12} onPress={onClose}>
        <Icon name="x" size={16} tone="warning" />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    marginHorizontal: room.m,
    paddingHorizontal: room.m,
    paddingVertical: room.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
    borderRadius: corner.inner,
    backgroundColor: color.warningTint,
  },
  words: { flex: 1 },
});
