import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { pictures } from '../kit/pictures';
import { color } from '../kit/theme';

export type PayWay<Key> = { key: Key; name: string; icon: number; note?: string };

type Props<Key> = { ways: readonly PayWay<Key>[]; selected?: Key; onSelect: (key: Key) => void };

/** How to pay: one of several. */
export function PayWayRows<Key extends string | number>({ ways, selected, onSelect }: Props<Key>) {
  return (
    <View accessibilityRole="radiogroup" style={styles.card}>
      {ways.map(({ key, name, icon, note }, index) => (
        <Touch
          key={key}
          accessibilityRole="radio"
          accessibilityLabel={name}
          aria-checked={key === selected}
          style={[styles.row, index > 0 ? styles.divided : null]}
          onPress={() => onSelect(key)}
        >
          <Picture source={icon} style={styles.icon} />
          <View style={styles.texts}>
            <AppText style={styles.name}>{name}</AppText>
            {note ? <AppText style={styles.note}>{note}</AppText> : null}
          </View>
          <Picture source={key === selected ? pictures.chosen : pictures.notChosen} style={styles.mark} />
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: color.card, borderRadius: 10, paddingHorizontal: 14 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center' },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.line },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, marginLeft: 12 },
  name: { fontSize: 15, color: color.text },
  note: { marginTop: 2, fontSize: 12, color: color.hint },
  mark: { width: 20, height: 20 },
});
