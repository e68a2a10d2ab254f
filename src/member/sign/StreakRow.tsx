/*
 * Draws one cell for each number in `days`, and the sign of the number decides its look: above 0
 * the coins with a check, below 0 a cross, and 0 no mark at all. A cell is known by its position
 * alone, both for its key and for the day it names, so the array has to be in the order of the
 * days.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { color, corner, room } from '../../components/kit/theme';

/** Seven days with what each has brought. */
export function StreakRow({ days }: { days: readonly number[] }) {
  return (
    <View style={styles.row}>
      {days.map((coins, index) => {
        // With 5 the cell shows `+5`, a full coin and a check. With -1 or 0 it shows `?` and a
        // pale coin; only the cross and the words for screen readers tell these two apart.
        const isGot = coins > 0;
        return (
          <View
            key={index}
            accessible
            accessibilityLabel={`第${index + 1}天${isGot ? `已签到，${coins}币` : coins < 0 ? '未签到' : ''}`}
            style={[styles.day, isGot && styles.got]}
          >
            <AppText size="mini" tone={isGot ? 'onCart' : 'white'}>{`第${index + 1}天`}</AppText>
            <Picture
              source={require('../../resource/imgs/member/coin.png') as number}
              style={[styles.coin, !isGot && styles.pale]}
            />
            <AppText size="note" bold tone={isGot ? 'onCart' : 'white'}>
              {isGot ? `+${coins}` : '?'}
            </AppText>
            {coins === 0 ? null : (
              <View style={[styles.mark, isGot ? styles.signed : styles.missed]}>
                <Icon name={isGot ? 'check' : 'x'} size={11} tone={isGot ? 'white' : 'danger'} strokeWidth={3} />
              </View>
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The mark is absolute, so it takes no room in the cell and sits across its top right corner. It
 * juts out by 4, which stays within the gap of 6 to the next cell.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, marginHorizontal: room.m, marginTop: room.s },
  day: {
    flex: 1,
    alignItems: 'center',
    gap: room.xs,
    paddingVertical: room.s,
    borderRadius: corner.inner,
    backgroundColor: color.goldTint,
  },
  got: { backgroundColor: color.warningTint },
  coin: { width: 30, height: 30 },
  pale: { opacity: 0.75 },
  mark: { position: 'absolute', right: -4, top: -5, padding: 2.5, borderRadius: corner.inner },
  signed: { backgroundColor: color.success },
  missed: { backgroundColor: color.card },
});
