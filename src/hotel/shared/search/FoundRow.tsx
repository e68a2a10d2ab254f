import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Tag } from '../../../components/base/Tag';
import { Touch } from '../../../components/base/Touch';
import { color, room } from '../../../components/kit/theme';

type Props = {
  icon: string;
  name: string;
  /** What it is: "酒店", "商圈". */
  label: string;
  /** Where it is. */
  note?: string;
  score?: string;
  onPress: () => void;
};

/** Something that a search has found while one types. */
export function FoundRow({ icon, name, label, note, score, onPress }: Props) {
  return (
    <Touch style={styles.row} onPress={onPress}>
      <Picture source={icon} style={styles.icon} />
      <View style={styles.texts}>
        <View style={styles.name}>
          <AppText size="body" numberOfLines={1} style={styles.words}>
            {name}
          </AppText>
          {score ? <Tag>{score}</Tag> : null}
        </View>
        {note ? (
          <AppText size="note" tone="hint" numberOfLines={1}>
            {note}
          </AppText>
        ) : null}
      </View>
      <AppText size="note" tone="hint">
        {label}
      </AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    marginLeft: room.l,
    paddingRight: room.l,
    paddingVertical: room.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
  },
  icon: { width: 20, height: 20 },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flexShrink: 1 },
});
