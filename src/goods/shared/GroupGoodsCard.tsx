/*
 * Lays out one group purchase as a card, with the picture at the left and the name, the terms and
 * the old price in a column beside it. It keeps no state and shows just what it is given.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Card } from '../../components/cards/Card';
import { corner, room } from '../../components/kit/theme';
import type { GroupGoods } from './groupGoods';

/** What the group buys, and for how much. */
export function GroupGoodsCard({ goods: { picture, name, people, price, was } }: { goods: GroupGoods }) {
  // With people 3 and was 99 the captions read "3人拼团只需:", followed by the price, and "官网价:￥99"
  // struck through.
  return (
    <Card style={styles.row}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <AppText size="body" bold numberOfLines={2}>
          {name}
        </AppText>
        <View style={styles.terms}>
          <AppText size="note" tone="soft">{`${people}人拼团只需:`}</AppText>
          <Price amount={price} />
        </View>
        <AppText size="note" tone="hint" style={styles.was}>{`官网价:￥${was}`}</AppText>
      </View>
    </Card>
  );
}

/**
 * The column takes the width that the picture leaves, and spreads its lines from the top of the
 * card to the bottom.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.m },
  picture: { width: 88, height: 88, borderRadius: corner.inner },
  texts: { flex: 1, justifyContent: 'space-between' },
  terms: { flexDirection: 'row', alignItems: 'baseline', gap: room.xs },
  was: { textDecorationLine: 'line-through' },
});
