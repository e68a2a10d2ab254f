/*
 * Puts a bar with a back arrow and a heading above the parcel's cards, as one block to stand
 * within a longer page. It keeps no state and does not scroll by itself; the parcel passes
 * unchanged to `ParcelCards`.
 */
import { StyleSheet, View } from 'react-native';

import { BackButton } from '../../components/bars/BarFrame';
import { AppText } from '../../components/base/AppText';
import { color, room, type } from '../../components/kit/theme';
import type { Parcel } from '../shared/parcel';
import { ParcelCards } from './ParcelCards';

/** Where the parcel is, at the end of a shipped order. The arrow leaves the order. */
export function LogisticsBlock({ parcel }: { parcel: Parcel }) {
  return (
    <View style={styles.block}>
      <View style={styles.bar}>
        <BackButton />
        <AppText accessibilityRole="header" style={styles.title}>
          物流详情
        </AppText>
        <View style={styles.end} />
      </View>
      <ParcelCards parcel={parcel} />
    </View>
  );
}

/**
 * The empty `end` view takes 40 off the title's right side as a counterweight to the arrow, so the
 * centred text does not look shifted.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: room.m, marginBottom: room.m, gap: room.m },
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', borderRadius: 12, backgroundColor: color.card },
  title: { flex: 1, textAlign: 'center', ...type.title, color: color.text },
  end: { width: 40 },
});
