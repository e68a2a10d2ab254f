import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Price } from '../base/Price';
import { Tags } from '../base/Tag';
import { TouchIf } from '../base/Touch';
import { width } from '../kit/sizes';
import { color, corner, room } from '../kit/theme';

type Amount = string | number;

type Props = {
  picture: string | undefined;
  /** Over the darkened picture: why it cannot be had. */
  veil?: string;
  name: string;
  note?: string;
  amount: Amount | undefined;
  /** Whose price it is. */
  amountName?: string;
  was?: Amount;
  wasName?: string;
  tags?: ReactNode;
  /** Between the name and the price: how much is sold, how long it lasts. */
  children?: ReactNode;
  /** Right of the price: what to do. */
  action?: ReactNode;
  /** Stands in a card of its own, or is one row of a card. */
  bare?: boolean;
  /** Not there for what cannot be had. */
  onPress?: () => void;
};

/** A goods a line. */
export function GoodsRow({
  picture,
  veil,
  name,
  note,
  amount,
  amountName,
  was,
  wasName,
  tags,
  children,
  action,
  bare = false,
  onPress,
}: Props) {
  return (
    <TouchIf activeOpacity={0.9} style={[styles.row, bare ? styles.bare : styles.card]} onPress={onPress}>
      <View>
        <Picture source={picture} style={styles.picture} />
        {veil ? (
          <View style={[styles.picture, styles.veil]}>
            <AppText size="note" tone="white" bold>
              {veil}
            </AppText>
          </View>
        ) : null}
      </View>
      <View style={styles.texts}>
        <AppText size="body" numberOfLines={2}>
          {name}
        </AppText>
        {note ? (
          <AppText size="note" tone="hint" numberOfLines={1}>
            {note}
          </AppText>
        ) : null}
        {tags === undefined ? null : <Tags>{tags}</Tags>}
        {children}
        <View style={[styles.foot, isWide(amount) && styles.tall]}>
          <Price amount={amount} name={amountName} was={was} wasName={wasName} style={styles.price} />
          {action ? <View style={styles.action}>{action}</View> : null}
        </View>
      </View>
    </TouchIf>
  );
}

/** Stands where a row will be. */
export function GoodsRowWait() {
  return (
    <View style={[styles.row, styles.card]}>
      <View style={[styles.picture, styles.soft]} />
      <View style={styles.texts}>
        <View style={[styles.line, styles.soft]} />
        <View style={[styles.line, styles.half, styles.soft]} />
      </View>
    </View>
  );
}

const side = 112;

/** Whether a price leaves no room for a button beside it. Its point is half as wide as a digit. */
function isWide(amount: Amount = ''): boolean {
  const digits = [...String(amount)].reduce((sum, sign) => sum + (sign === '.' ? 0.5 : 1), 0);
  return digits * 13 + 9 > width - side - 140;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.m, padding: room.m },
  card: { marginHorizontal: room.m, marginBottom: room.m, borderRadius: corner.card, backgroundColor: color.card },
  bare: { paddingHorizontal: room.l },
  picture: { width: side, height: side, borderRadius: corner.inner },
  veil: { position: 'absolute', alignItems: 'center', justifyContent: 'center', backgroundColor: color.veil },
  texts: { flex: 1, minHeight: side, gap: 6 },
  // Where room is short the old price goes below the new one; a very long price goes above the button, and is never cut.
  foot: {
    marginTop: 'auto',
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    columnGap: room.xs,
  },
  tall: { flexWrap: 'wrap' },
  price: { flexShrink: 1, flexWrap: 'wrap', rowGap: 0 },
  action: { marginLeft: 'auto' },
  soft: { backgroundColor: color.page },
  line: { height: 14, borderRadius: corner.tag },
  half: { width: '60%' },
});
