/*
 * Draws a full-width button whose coloured ground runs on under the phone's lower safe area, while
 * its title stays above it.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import { gColor } from '../../core/env/device';

type Props = { title: string; color?: string; onPress?: () => void };

/** As wide as the screen, at its lower edge. */
export function BottomButton({ title, color = gColor.mainColor, onPress }: Props) {
  // With an inset of 34 the button is 83 high and the padding keeps 49 for the title. `color` is
  // the prop in here; the stylesheet below uses the theme's.
  const { bottom } = useSafeAreaInsets();
  return (
    <Touch style={[styles.button, { height: 49 + bottom, paddingBottom: bottom, backgroundColor: color }]} onPress={onPress}>
      <AppText style={styles.title}>{title}</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: '600', color: color.white },
});
