import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Tag } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { color, corner, room } from '../../components/kit/theme';
import type { TourItem } from './tourItem';

type Props = {
  tour: TourItem;
  onPress: () => void;
  /** Otherwise only tours with an offer tell their number. */
  numbered?: boolean;
};

/** A tour in a list, with a square picture. */
export function TourCard({ tour, onPress, numbered = false }: Props) {
  const { picture, badge, name, from, to, supplier, price, offer, code } = tour;
  return (
    <Card bare style={styles.card} onPress={onPress}>
      <View style={styles.picture}>
        <Picture source={picture} style={StyleSheet.absoluteFill} />
        {badge ? (
          <View style={styles.badge}>
            <AppText size="mini" tone="white" numberOfLines={1}>
              {badge}
            </AppText>
          </View>
        ) : null}
      </View>
      <View style={styles.words}>
        <AppText size="body" bold numberOfLines={2}>
          {name}
        </AppText>
        <AppText size="note" tone="soft" numberOfLines={1}>
          {`${from}·${to} |  ${supplier}`}
        </AppText>
        <Price amount={price} unit="起" style={styles.price} />
        {offer || (numbered && code) ? (
          <View style={styles.foot}>
            <Tag look="line">{offer}</Tag>
            <AppText size="mini" tone="hint">
              {code ? `${numbered ? '编号:' : '产品编号:'}${code}` : ''}
            </AppText>
          </View>
        ) : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: room.m, flexDirection: 'row', gap: room.m },
  picture: { width: 116, height: 116, borderRadius: corner.inner, overflow: 'hidden' },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    maxWidth: '100%',
    paddingHorizontal: room.s,
    paddingVertical: 2,
    borderBottomRightRadius: corner.inner,
    backgroundColor: color.overPicture,
  },
  words: { flex: 1 },
  price: { marginTop: 'auto' },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: room.xs },
});
