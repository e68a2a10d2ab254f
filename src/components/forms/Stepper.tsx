import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { WorkTouch, type WorkTouchProps } from '../base/WorkTouch';
import { color } from '../kit/theme';

type Props = {
  /** What is counted, for screen readers. */
  name?: string;
  value: number;
  /** Given one, the button for one less only turns pale there and still answers; otherwise it rests at one. */
  minimum?: number;
  /** The button for one more turns pale here, but still answers. */
  maximum?: number;
  onReduce: WorkTouchProps['onPress'];
  onAdd: WorkTouchProps['onPress'];
};

/** How many. */
export function Stepper({ name = '数量', value, minimum, maximum = Infinity, onReduce, onAdd }: Props) {
  const atLeast = value <= (minimum ?? 1);
  return (
    <View style={styles.stepper}>
      <WorkTouch
        accessibilityLabel={`减少${name}`}
        disabled={minimum === undefined && atLeast}
        hitSlop={8}
        style={styles.step}
        onPress={onReduce}
      >
        <Icon name="minus" size={14} style={atLeast && styles.pale} />
      </WorkTouch>
      <AppText accessibilityLabel={`${name}${value}`} style={styles.value}>
        {value}
      </AppText>
      <WorkTouch accessibilityLabel={`增加${name}`} hitSlop={8} style={styles.step} onPress={onAdd}>
        <Icon name="plus" size={14} style={value >= maximum && styles.pale} />
      </WorkTouch>
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { height: 30, flexDirection: 'row', alignItems: 'center', borderRadius: 15, backgroundColor: color.page },
  step: { width: 34, height: 30, alignItems: 'center', justifyContent: 'center' },
  pale: { opacity: 0.25 },
  value: {
    minWidth: 26,
    textAlign: 'center',
    fontSize: 14,
    fontWeight: '600',
    color: color.text,
    fontVariant: ['tabular-nums'],
  },
});
