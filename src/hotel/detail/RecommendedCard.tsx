/*
 * Draws the card for the room that a hotel recommends, with its picture on the left and its texts,
 * tags, price and booking button on the right. The fields come straight from readHotelDetail as
 * texts, and the card keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { color, corner, room } from '../../components/kit/theme';
import { TagPills } from '../shared/search/HotelRow';
import type { Recommended } from './readHotelDetail';
import { MemberPrice } from '../shared/detail/MemberPrice';

/** The room that the hotel recommends to card holders. */
export function RecommendedCard({ image, name, changeRule, desc, tags, price, onBook }: Recommended & { onBook: () => void }) {
  // The button reports only the press, without the room's data. The detail page answers with
  // bookRecommended, which sends a flag instead of a room, so the fields here are for show.
  return (
    <Card style={styles.card}>
      <View>
        <Picture source={image} style={styles.picture} />
        <View style={styles.label}>
          <AppText size="mini" tone="white">
            为您推荐
          </AppText>
        </View>
      </View>
      <View style={styles.texts}>
        <AppText size="body" bold numberOfLines={1}>
          {name}
        </AppText>
        <AppText size="note" tone="hint">
          {changeRule}
        </AppText>
        <AppText size="note" tone="accentText" numberOfLines={2}>
          {desc}
        </AppText>
        <TagPills tags={tags} />
        <View style={styles.foot}>
          <MemberPrice price={price} />
          <PrimaryButton small title="预订" style={styles.book} onPress={onBook} />
        </View>
      </View>
    </Card>
  );
}

/**
 * The label lies over the picture's top left corner and repeats its radius there, so the two
 * outlines match. The foot's automatic top margin pushes price and button to the bottom of the
 * column when the texts are shorter than the picture.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: room.m },
  picture: { width: 108, height: 132, borderRadius: corner.inner, backgroundColor: color.fill },
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 6,
    borderTopLeftRadius: corner.inner,
    borderBottomRightRadius: corner.inner,
    backgroundColor: color.buy,
  },
  texts: { flex: 1, gap: room.xs },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', marginTop: 'auto' },
  // At the right end also in a line of its own.
  book: { marginLeft: 'auto' },
});
