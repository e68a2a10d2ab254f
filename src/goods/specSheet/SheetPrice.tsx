/*
 * Lays out one line of prices: an optional accent-coloured name, the large amount, then the struck
 * price as a hint, wrapping where the width runs out.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';

/** What is paid, large, with the price it is compared with struck through. */
export function SheetPrice({ name = '', amount, struck }: { name?: string; amount: string; struck: string }) {
  // An empty name gives null, not the empty string itself, because React Native accepts strings
  // only inside a text element.
  return (
    <View style={styles.line}>
      {name ? (
        <AppText size="note" tone="accentText" bold>
          {name}
        </AppText>
      ) : null}
      <Price size="l" amount={amount} />
      <AppText size="note" tone="hint" style={styles.struck}>
        {struck}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  struck: { textDecorationLine: 'line-through' },
});
