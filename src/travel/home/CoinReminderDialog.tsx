/*
 * Shows the coin reminder as a card with a picture of coins across its upper edge. The dialog
 * holds no state: the reminder it is given decides whether it is visible, and both the button and
 * the back action call onClose, so the owner has to clear the reminder to make it go.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color, corner, room } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';
import type { CoinReminder } from './TourHomeModel';

/** How many coins the member has, and when they go. */
export function CoinReminderDialog({ reminder, onClose }: { reminder: CoinReminder | undefined; onClose: () => void }) {
  // The texts are worked out even while there is no reminder, hence the optional reads of total
  // and content. The picture comes after the card so that it is drawn over it.
  return (
    <Dialog visible={reminder !== undefined} onBack={onClose} dim={0.7} style={styles.dialog}>
      <LinearGradient colors={[color.tint, color.card]} locations={[0, 0.4]} style={styles.card}>
        <AppText size="title">温馨提示</AppText>
        <AppText size="body" style={styles.line}>
          您当前Mirel币
          <AppText size="hero" tone="price">{` ${reminder?.total} `}</AppText>个
        </AppText>
        <AppText size="note" tone="hint" style={styles.line}>
          {reminder?.content}
        </AppText>
        <PrimaryButton title="确定" style={styles.button} onPress={onClose} />
      </LinearGradient>
      <Picture source={require('../../resource/imgs/travel/coins.png') as number} style={styles.coins} />
    </Dialog>
  );
}

/**
 * The card starts 44 below the top and the coins are 92 high, so 48 of them lie on the card; its
 * top padding of 64 leaves 16 free before the title.
 */
const styles = StyleSheet.create({
  dialog: { width: 281, backgroundColor: color.clear, borderRadius: 0, overflow: 'visible' },
  card: {
    marginTop: 44,
    paddingTop: 64,
    paddingHorizontal: room.l,
    paddingBottom: room.l,
    alignItems: 'center',
    borderRadius: corner.card,
  },
  line: { marginTop: room.s, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: room.xl },
  coins: { position: 'absolute', top: 0, alignSelf: 'center', width: 150, height: 92 },
});
