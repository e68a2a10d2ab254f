import { createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';
import type { IconName } from '../kit/iconPaths';
import { color, corner } from '../kit/theme';

/** The buttons of a detail page's bar are drawn twice: in dark discs on the picture, and plain on the white bar. */
export const OnPicture = createContext(false);

type Props = { icon: IconName; label: string; onPress: () => void };

/** A button in the bar of a `DetailPage`. */
export function BarButton({ icon, label, onPress }: Props) {
  return (
    <Touch accessibilityLabel={label} hitSlop={6} onPress={onPress}>
      <BarIcon icon={icon} />
    </Touch>
  );
}

export function BarIcon({ icon }: Pick<Props, 'icon'>) {
  const onPicture = useContext(OnPicture);
  return (
    <View style={[styles.disc, onPicture && styles.dark]}>
      <Icon name={icon} tone={onPicture ? 'white' : 'text'} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { width: 34, height: 34, borderRadius: corner.round, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: color.overPicture },
});
