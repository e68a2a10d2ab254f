/*
 * Draws one order as a card: a head with seller and state, the goods, the amount and, if given, a
 * row of buttons. It holds no state and formats nothing, so texts arrive ready to show. A tap
 * outside the buttons goes to `onPress`, from the main area as well as from the free space beside
 * the buttons.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';

type Props = {
  /** Who sells the goods. */
  name?: string;
  stateText: string;
  /** Whether the order is over, and needs no more attention. */
  isQuiet?: boolean;
  /** What stands before the amount. */
  summary: string;
  /**
   * Without the currency sign, which the card sets before it in a smaller size: `8.80` shows as
   * ¥8.80.
   */
  amount: string;
  onPress: () => void;
  /** The goods. */
  children: ReactNode;
  /** `OrderButton`s. */
  buttons?: ReactNode;
};

/** One order of a list. Its buttons lie beside the area that opens it, so that each can be reached alone. */
export function OrderCard({ name, stateText, isQuiet, summary, amount, onPress, children, buttons }: Props) {
  // The buttons are outside the first `Touch`, so pressing one does not open the order too. The
  // `rest` area fills the row's free space and pushes them to the right. It repeats the main
  // area's action, so it is hidden from screen readers and focus.
  return (
    <View style={styles.card}>
      <Touch onPress={onPress}>
        <View style={styles.head}>
          <Picture source={require('../../resource/imgs/orders/order.png') as number} style={styles.icon} />
          <AppText numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          <AppText style={[styles.state, isQuiet && styles.quiet]}>{stateText}</AppText>
        </View>
        {children}
        <AppText style={styles.summary}>
          {summary}
          <AppText style={styles.sign}>¥</AppText>
          <AppText style={styles.amount}>{amount}</AppText>
        </AppText>
      </Touch>
      {buttons ? (
        <View style={styles.foot}>
          <Touch aria-hidden focusable={false} style={styles.rest} onPress={onPress} />
          {buttons}
        </View>
      ) : null}
    </View>
  );
}

/**
 * `name` takes the free width and is cut to one line, which keeps the state in view. `quiet` is
 * applied after `state`, so its colour wins.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 14, paddingBottom: 14, borderRadius: 12, backgroundColor: color.card },
  head: { flexDirection: 'row', alignItems: 'center', height: 46 },
  icon: { width: 18, height: 18 },
  name: { flex: 1, marginHorizontal: 8, fontSize: 14, fontWeight: '600', color: color.text },
  state: { fontSize: 13, color: color.accentText },
  quiet: { color: color.hint },
  summary: { marginTop: 8, fontSize: 13, textAlign: 'right', color: color.soft },
  sign: { fontSize: 13, fontWeight: '600', color: color.text },
  amount: { fontSize: 18, fontWeight: '700', color: color.text },
  foot: { flexDirection: 'row', gap: 10, marginTop: 12 },
  rest: { flex: 1 },
});
