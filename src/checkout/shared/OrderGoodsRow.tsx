/*
 * Lays out one line of an order: the picture at the left, the texts beside it, and a foot with the
 * prices and the number. The strings arrive ready to show, signs included; the component only
 * splits `price` to set its parts in two sizes.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color } from '../../components/kit/theme';

type Props = {
  picture: string;
  name: string;
  spec: string;
  /** With its sign: screens write "¥" or "￥". */
  price: string;
  /** With its "x", spaced as the screen does. */
  number: string;
  /**
   * Undefined and an empty string both leave it out.
   */
  struckPrice?: string;
};

/** One kind of goods in an order. */
export function OrderGoodsRow({ picture, name, spec, price, number, struckPrice }: Props) {
  // The first character of `price` is taken for the sign: "¥25.80" is drawn as a small "¥" and a
  // large "25.80". A price without a sign would have its first digit drawn small.
  return (
    <View style={styles.row}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <AppText numberOfLines={2} style={styles.name}>
          {name}
        </AppText>
        <AppText numberOfLines={1} style={styles.spec}>
          {spec}
        </AppText>
        <View style={styles.foot}>
          <AppText style={styles.sign}>
            {price.slice(0, 1)}
            <AppText style={styles.price}>{price.slice(1)}</AppText>
          </AppText>
          {struckPrice ? <AppText style={styles.struck}>{struckPrice}</AppText> : null}
          <AppText style={styles.number}>{number}</AppText>
        </View>
      </View>
    </View>
  );
}

/**
 * The auto margins do the placing: the one on `foot` pushes it to the bottom of the text column,
 * the one on `number` pushes that to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 12 },
  picture: { width: '24%', aspectRatio: 1, borderRadius: 8, backgroundColor: color.fill },
  texts: { flex: 1, marginLeft: 12 },
  name: { fontSize: 14, lineHeight: 20, color: color.text },
  spec: { marginTop: 4, fontSize: 12, color: color.hint },
  foot: { flexDirection: 'row', alignItems: 'baseline', marginTop: 'auto', paddingTop: 6 },
  sign: { fontSize: 12, fontWeight: '600', color: color.text },
  price: { fontSize: 18 },
  struck: { marginLeft: 6, fontSize: 12, color: color.hint, textDecorationLine: 'line-through' },
  number: { marginLeft: 'auto', fontSize: 13, color: color.soft },
});
