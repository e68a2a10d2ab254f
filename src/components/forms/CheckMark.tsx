import { StyleSheet, View } from 'react-native';

import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import { useColors } from '../kit/theme';

/** The round mark of a choice. */
export function CheckMark({ checked }: { checked: boolean }) {
  const colors = useColors();
  return (
    <View
      style={[styles.mark, checked ? { backgroundColor: colors.buy, borderColor: colors.buy } : { borderColor: colors.mark }]}
    >
      {checked ? <Icon name="check" size={13} tone="onBuy" strokeWidth={3} /> : null}
    </View>
  );
}

type Props = { checked: boolean; label: string; onPress: () => void };

/** A mark that is pressed by itself; a row that is a choice as a whole shows a `CheckMark`. */
export function CheckBox({ checked, label, onPress }: Props) {
  return (
    <Touch
      accessibilityRole="checkbox"
      aria-checked={checked}
      accessibilityLabel={label}
      hitSlop={6}
      style={styles.box}
      onPress={onPress}
    >
      <CheckMark checked={checked} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  box: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 20, height: 20, borderRadius: 10, borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' },
});
