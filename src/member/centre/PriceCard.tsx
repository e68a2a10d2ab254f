/*
 * Draws one row of the price comparison: a picture on the left, and on the right the name, a
 * caption with the saving, the member price and the other price. The texts are shown just as they
 * arrive, with no reckoning here.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color, type } from '../../components/kit/theme';
import type { MemberPriceRow } from './memberCentre';

/** What one thing costs a member, and what it costs elsewhere. */
export function PriceCard({ row, divided }: { row: MemberPriceRow; divided: boolean }) {
  // The saving is nested inside the caption's text, so it runs on in the same line and wraps with
  // it. The owner sets divided, since a row does not know its place in the list.
  return (
    <View style={[styles.row, divided ? styles.divided : null]}>
      <Picture source={row.picture} style={styles.picture} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {row.name}
        </AppText>
        <AppText style={styles.caption}>
          {row.caption}
          <AppText style={styles.saving}>{row.saving}</AppText>
        </AppText>
        <AppText style={styles.price}>{row.memberPrice}</AppText>
        <AppText style={styles.other}>{row.otherPrice}</AppText>
      </View>
    </View>
  );
}

/**
 * The picture takes a third of the row, and aspectRatio 1 makes its height follow its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.line },
  picture: { width: '33%', aspectRatio: 1, borderRadius: 10 },
  texts: { flex: 1, marginLeft: 14 },
  name: { ...type.body, fontWeight: '600', color: color.text },
  caption: { marginTop: 6, ...type.note, color: color.soft },
  saving: { fontWeight: '600', color: color.accentText },
  price: { marginTop: 12, ...type.body, fontWeight: '700', color: color.accentText },
  other: { marginTop: 4, ...type.note, color: color.hint, textDecorationLine: 'line-through' },
});
