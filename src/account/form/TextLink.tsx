import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { colors } from '../../components/kit/colors';

type Props = { title: string; color?: string; underline?: boolean; onPress: () => void };

export function TextLink({ title, color = colors.text66, underline = false, onPress }: Props) {
  return (
    <Touch accessibilityRole="link" hitSlop={10} onPress={onPress}>
      <AppText style={[styles.title, { color }, underline && styles.underline]}>{title}</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 14, lineHeight: 20 },
  underline: { fontSize: 13, textDecorationLine: 'underline' },
});
