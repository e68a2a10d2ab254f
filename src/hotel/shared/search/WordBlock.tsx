import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Icon } from '../../../components/base/Icon';
import { Picture } from '../../../components/base/Picture';
import { Touch } from '../../../components/base/Touch';
import { Chips } from '../../../components/forms/Chips';
import { room } from '../../../components/kit/theme';

type Props = {
  name: string;
  /** "clock" for the history, else the address of a picture. */
  icon: string;
  words: readonly string[];
  /** What the button beside the name says. */
  more?: string;
  onMore?: () => void;
  onWord: (word: string) => void;
};

/** Words of one kind to search by, four to a row. */
export function WordBlock({ name, icon, words, more, onMore, onWord }: Props) {
  return (
    <View>
      <View style={styles.head}>
        {icon === 'clock' ? <Icon name="clock" size={18} tone="accent" /> : <Picture source={icon} style={styles.icon} />}
        <AppText size="body" bold style={styles.name}>
          {name}
        </AppText>
        {more ? (
          <Touch accessibilityLabel={more + name} hitSlop={12} onPress={onMore}>
            <AppText size="note" tone="hint">
              {more}
            </AppText>
          </Touch>
        ) : null}
      </View>
      <View style={styles.words}>
        <Chips columns={4} options={words.map((word) => ({ value: word, name: word }))} onPress={onWord} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.s,
    paddingHorizontal: room.l,
    paddingTop: room.l,
    paddingBottom: room.s,
  },
  icon: { width: 18, height: 18 },
  name: { flex: 1 },
  words: { paddingHorizontal: room.l },
});
