import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';

type Props = { label: string; amount: string; action: string; busy: boolean; onPress: () => void };

/** What is to pay, and the button that pays it, at the lower edge of the screen. */
export function PayBar({ label, amount, action, busy, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <AppText style={styles.label}>
        {label}
        <AppText style={styles.amount}>{amount}</AppText>
      </AppText>
      <Touch disabled={busy} aria-busy={busy} style={[styles.button, busy ? styles.busy : null]} onPress={onPress}>
        <AppText style={styles.action}>{action}</AppText>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: color.card,
    boxShadow: '0 -1px 6px rgba(0,0,0,0.08)',
  },
  label: { flex: 1, paddingLeft: 15, fontSize: 14, color: color.text },
  amount: { fontSize: 20, fontWeight: '700', color: color.accentText },
  button: {
    width: '50%',
    height: 49,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.buy,
  },
  busy: { opacity: 0.6 },
  action: { fontSize: 17, fontWeight: '600', color: color.white },
});
