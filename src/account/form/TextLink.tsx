/*
 * Shows a line of pressable text, announced to screen readers as a link, whose colour and
 * underline the caller may choose.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';

type Props = { title: string; ink?: string; underline?: boolean; onPress: () => void };

export function TextLink({ title, ink = color.soft, underline = false, onPress }: Props) {
  return (
    <Touch accessibilityRole="link" style={styles.link} onPress={onPress}>
      <AppText style={[styles.title, { color: ink }, underline && styles.underline]}>{title}</AppText>
    </Touch>
  );
}

/**
 * The padding of 13 above and below adds 26 to the touch height, and the margins of -13 take the
 * same 26 back out of the layout.
 */
const styles = StyleSheet.create({
  // As high as a finger wants it, without moving its neighbours.
  link: { paddingVertical: 13, marginVertical: -13 },
  title: type.note,
  underline: { textDecorationLine: 'underline' },
});
