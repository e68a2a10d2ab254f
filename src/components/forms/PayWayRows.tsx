import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { Rows } from '../cards/Row';
import { room } from '../kit/theme';
import { CheckMark } from './CheckMark';

export type PayWay<Key> = {
  key: Key;
  name: string;
  icon: number;
  /** At the right: what the purse holds. */
  note?: string;
  disabled?: boolean;
};

type Props<Key> = { ways: readonly PayWay<Key>[]; selected?: Key; onSelect: (key: Key) => void };

/** How to pay, one of several: inside a `<Card flush>` or a sheet. */
export function PayWayRows<Key extends string | number>({ ways, selected, onSelect }: Props<Key>) {
  return (
    <View accessibilityRole="radiogroup">
      <Rows>
        {ways.map(({ key, name, icon, note, disabled }) => (
          <Touch
            key={key}
            accessibilityRole="radio"
            accessibilityLabel={name}
            aria-checked={key === selected}
            disabled={disabled}
            style={[styles.row, disabled && styles.off]}
            onPress={() => onSelect(key)}
          >
            <Picture source={icon} style={styles.icon} />
            <AppText size="body" style={styles.name}>
              {name}
            </AppText>
            {note ? (
              <AppText size="note" tone="hint">
                {note}
              </AppText>
            ) : null}
            <CheckMark checked={key === selected} />
          </Touch>
        ))}
      </Rows>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', gap: room.m },
  icon: { width: 28, height: 28 },
  name: { flex: 1 },
  off: { opacity: 0.5 },
});
