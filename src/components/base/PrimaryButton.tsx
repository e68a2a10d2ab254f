import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fill } from '../kit/fill';
import { corner, gradients, room, useColors, type ColorName } from '../kit/theme';
import { AppText } from './AppText';
import { Touch } from './Touch';

type Look = { ground: ColorName; words: ColorName; outline?: true };

const looks = {
  /** The one thing to do on a screen. */
  main: { ground: 'buy', words: 'onBuy' },
  /** Beside it, or the way on from an empty view. */
  second: { ground: 'card', words: 'accentText', outline: true },
  quiet: { ground: 'page', words: 'text' },
  /** "Into the cart" and "share". */
  cart: { ground: 'cart', words: 'onCart' },
  /** Leads into WeChat. */
  green: { ground: 'success', words: 'white' },
  /** Members' business. */
  gold: { ground: 'clear', words: 'onGold' },
} satisfies Record<string, Look>;

export type ButtonKind = keyof typeof looks;

type Props = {
  title: string;
  onPress: () => void;
  kind?: ButtonKind;
  /** A second, smaller line. */
  note?: string;
  /** Shows a spinner and takes no further taps. */
  busy?: boolean;
  /** Shows a spinner too, but who taps again is told why they wait. */
  working?: boolean;
  disabled?: boolean;
  /** One of several, in a row of a list or below a result. */
  small?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function PrimaryButton({
  title,
  onPress,
  kind = 'main',
  note,
  busy = false,
  working = false,
  disabled = false,
  small = false,
  style,
}: Props) {
  const colors = useColors();
  const { ground, words, outline }: Look = looks[kind];
  const ink = disabled ? colors.soft : colors[words];
  return (
    <Touch
      accessibilityLabel={note ? `${title} ${note}` : title}
      aria-busy={busy || working}
      disabled={disabled || busy}
      hitSlop={small ? 6 : undefined}
      onPress={onPress}
      style={[
        styles.button,
        small && styles.small,
        { backgroundColor: disabled ? colors.off : colors[ground] },
        outline && !disabled ? { borderWidth: 1, borderColor: ink } : null,
        style,
      ]}
    >
      {kind === 'gold' && !disabled ? (
        <LinearGradient colors={gradients.gold} start={[0, 0]} end={[1, 0]} style={styles.ground} />
      ) : null}
      {busy || working ? (
        <ActivityIndicator size="small" color={ink} style={small ? styles.smallSpinner : styles.spinner} />
      ) : null}
      <View style={styles.words}>
        <AppText size={small ? 'note' : 'body'} bold={kind !== 'quiet'} numberOfLines={1} style={{ color: ink }}>
          {title}
        </AppText>
        {note ? (
          <AppText size="mini" numberOfLines={1} style={[styles.note, { color: ink }]}>
            {note}
          </AppText>
        ) : null}
      </View>
    </Touch>
  );
}

/** Two buttons as one: "into the cart" and "buy". Each has the style `half`. */
export function ButtonPair({ children }: { children: React.ReactNode }) {
  return <View style={styles.pair}>{children}</View>;
}

export const half = { flex: 1, minWidth: 0, paddingHorizontal: 0, borderRadius: 0 } as const;

const styles = StyleSheet.create({
  button: {
    height: 44,
    minWidth: 120,
    paddingHorizontal: room.xl,
    borderRadius: corner.round,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ground: { ...fill, borderRadius: corner.round },
  small: { height: 32, minWidth: 76, paddingHorizontal: room.l },
  /** Beside the words, which stay where they are: what stands next to the button keeps its room. */
  spinner: { width: 20, marginLeft: -24, marginRight: 4 },
  smallSpinner: { marginRight: 8 },
  words: { flexShrink: 1, alignItems: 'center' },
  note: { lineHeight: 14 },
  pair: { flex: 1, flexDirection: 'row', borderRadius: corner.round, overflow: 'hidden' },
});
