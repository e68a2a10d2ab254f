import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { gColor } from '../../core/env/device';
import { AppText } from './AppText';
import { Touch } from './Touch';

type Props = {
  title: string;
  onPress: () => void;
  /** Shows a spinner and takes no further taps. */
  busy?: boolean;
  disabled?: boolean;
  color?: string;
  /** White, with an outline. */
  outline?: boolean;
  /** One of several, in a row of a list or below a result. */
  small?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The one thing to do on a screen. */
export function PrimaryButton({
  title,
  onPress,
  busy = false,
  disabled = false,
  color = gColor.mainColor,
  outline = false,
  small = false,
  style,
}: Props) {
  const ink = outline ? color : '#FFFFFF';
  return (
    <Touch
      accessibilityLabel={title}
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={onPress}
      style={[
        styles.button,
        outline ? { borderWidth: 1, borderColor: color, backgroundColor: '#FFFFFF' } : { backgroundColor: color },
        disabled ? styles.disabled : null,
        style,
      ]}
    >
      {busy ? <ActivityIndicator size="small" color={ink} style={styles.spinner} /> : null}
      <AppText style={[styles.title, small && styles.smallTitle, { color: ink }]}>{title}</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 46,
    borderRadius: 23,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.4 },
  spinner: { marginRight: 8 },
  title: { fontSize: 16, fontWeight: '600' },
  smallTitle: { fontSize: 14, fontWeight: '500' },
});
