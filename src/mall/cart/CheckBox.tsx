import { StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';

type Props = { checked: boolean; label: string; onPress: () => void };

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
      <Picture source={checked ? on() : off()} style={styles.mark} />
    </Touch>
  );
}

const on = () => require('../../resource/imgs/mall/checked.png') as number;
const off = () => require('../../resource/imgs/mall/unchecked.png') as number;

const styles = StyleSheet.create({
  box: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 20, height: 20 },
});
