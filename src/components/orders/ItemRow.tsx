import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Price } from '../base/Price';
import { Tag } from '../base/Tag';
import { color, corner, room } from '../kit/theme';

type Props = {
  picture: string;
  name: string;
  /** The chosen kind: "樱花粉，350ml", "高级大床房". */
  spec?: string;
  /** How it was bought. */
  tag?: string;
  /** In yuan, or a view for what costs something else. */
  price?: string | ReactElement;
  /** The old price, struck through. */
  was?: string;
  /** How many, as "x2". */
  number?: string;
};

/** One thing of an order. */
export function ItemRow({ picture, name, spec, tag, price, was, number }: Props) {
  return (
    <View style={styles.row}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <AppText size="body" numberOfLines={spec || tag || price || number ? 2 : 3}>
          {name}
        </AppText>
        {spec ? (
          <AppText size="note" tone="hint" numberOfLines={1}>
            {spec}
          </AppText>
        ) : null}
        {tag ? <Tag look="line">{tag}</Tag> : null}
        <View style={styles.foot}>
          {typeof price === 'string' ? <Price size="s" amount={price} was={was} /> : price}
          <AppText size="note" tone="soft" style={styles.number}>
            {number}
          </AppText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.m },
  picture: { width: 88, height: 88, borderRadius: corner.inner, backgroundColor: color.fill },
  texts: { flex: 1, gap: 2 },
  foot: { flexDirection: 'row', alignItems: 'baseline', marginTop: 'auto' },
  number: { marginLeft: 'auto' },
});
