/*
 * Draws the day's rewards as a row of growing red packets above a line of dots. The count of
 * invited friends is the only input, and each step compares it with its own threshold, so nothing
 * is stored between renders.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color, room } from '../../components/kit/theme';

/**
 * Keep the steps in rising order, as they are drawn from left to right. The cash serves as the
 * React key and must differ between steps. Size is the packet's width; its height is 1.23 times
 * that, about 76 for 62.
 */
const steps = [
  { cash: 5, members: 1, size: 62 },
  { cash: 15, members: 3, size: 72 },
  { cash: 30, members: 5, size: 82 },
];

/** What one day's friends bring, and how far the member has come. */
export function Ladder({ invited }: { invited: number }) {
  return (
    <View style={styles.row}>
      {steps.map(({ cash, members, size }, index) => {
        // With 3 friends invited, the steps for 1 and 3 are lit and the one for 5 is not.
        const isReached = invited >= members;
        return (
          <View key={cash} style={styles.step}>
            <View style={{ width: size, height: size * 1.23 }}>
              <Picture source={require('../../resource/imgs/wallet/redPacket.png') as number} style={styles.packet} />
              <AppText size="title" tone="white" style={styles.cash}>{`￥${cash}`}</AppText>
            </View>
            <View style={styles.way}>
              <View style={[styles.line, index === 0 && styles.first, index === steps.length - 1 && styles.last]} />
              <View style={[styles.dot, isReached && { backgroundColor: color.buy }]} />
            </View>
            <AppText size="note" tone={isReached ? 'accentText' : 'hint'} bold={isReached}>{`${members}位会员`}</AppText>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Every step draws its own piece of the line, and the pieces meet because the row has no gap. The
 * first piece starts at its middle and the last ends there, so the line runs from dot to dot.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  step: { flex: 1, alignItems: 'center', gap: room.s },
  packet: { width: '100%', height: '100%' },
  cash: { position: 'absolute', left: 0, right: 0, bottom: '6%', textAlign: 'center' },
  way: { alignSelf: 'stretch', height: 10, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', left: 0, right: 0, height: 2, backgroundColor: color.line },
  first: { left: '50%' },
  last: { right: '50%' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: color.mark },
});
