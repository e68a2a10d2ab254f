import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { colors } from '../../components/kit/colors';

type Props = { value: number; onReduce: () => void; onAdd: () => void };

export function NumberStepper({ value, onReduce, onAdd }: Props) {
  return (
    <View style={styles.stepper}>
      <Touch accessibilityLabel="减少" disabled={value <= 1} hitSlop={8} style={styles.step} onPress={onReduce}>
        <Picture
          source={require('../../resource/imgs/goods/minus.png') as number}
          style={[styles.icon, value <= 1 && styles.pale]}
        />
      </Touch>
      <AppText accessibilityLabel="数量" style={styles.value}>
        {value}
      </AppText>
      <Touch accessibilityLabel="增加" hitSlop={8} style={styles.step} onPress={onAdd}>
        <Picture source={require('../../resource/imgs/goods/plus.png') as number} style={styles.icon} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { height: 28, flexDirection: 'row', alignItems: 'center', borderRadius: 14, backgroundColor: '#F5F5F7' },
  step: { width: 32, height: 28, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 13, height: 13 },
  pale: { opacity: 0.25 },
  value: { minWidth: 26, textAlign: 'center', fontSize: 14, fontWeight: '600', color: colors.text33 },
});
