import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { color, corner } from '../kit/theme';

/** What a place asks, where it stands on the map; the chosen one is white and larger. */
export function PricePin({ price, unit, chosen }: { price: string; unit?: string; chosen: boolean }) {
  return (
    <View style={styles.pin}>
      <View style={[styles.bubble, chosen && styles.chosen]}>
        <AppText size={chosen ? 'body' : 'note'} bold tone={chosen ? 'accentText' : 'white'}>
          {`￥${price}`}
          <AppText size="mini" tone={chosen ? 'soft' : 'white'}>
            {unit}
          </AppText>
        </AppText>
      </View>
      <View style={[styles.tip, chosen && styles.chosenTip]} />
    </View>
  );
}

const styles = StyleSheet.create({
  pin: { alignItems: 'center' },
  bubble: {
    paddingHorizontal: 9,
    paddingVertical: 4,
    borderRadius: corner.round,
    backgroundColor: color.map,
    boxShadow: '0 2px 6px rgba(20,40,80,0.25)',
  },
  chosen: { backgroundColor: color.card },
  tip: {
    width: 0,
    height: 0,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopWidth: 6,
    borderLeftColor: color.clear,
    borderRightColor: color.clear,
    borderTopColor: color.map,
  },
  chosenTip: { borderTopColor: color.card },
});
