import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { color, corner, room } from '../kit/theme';

/** Says what a tap on the row does. It looks like a button, but the row takes the tap. */
export function RowAction({ title, off = false }: { title: string; off?: boolean }) {
  return (
    <View style={[styles.button, off && styles.off]}>
      <AppText size="note" bold tone={off ? 'soft' : 'onBuy'}>
        {title}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 32,
    minWidth: 76,
    paddingHorizontal: room.m,
    borderRadius: corner.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.buy,
  },
  off: { backgroundColor: color.off },
});
