import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Tag, Tags } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import type { TourItem } from './tourItem';

/** A tour in a list, with a picture as wide as the card. */
export function WideTourCard({ tour, onPress }: { tour: TourItem; onPress: () => void }) {
  return (
    <Card flush bare onPress={onPress}>
      <Picture source={tour.picture} style={styles.picture} />
      <View style={styles.words}>
        <AppText size="body" bold numberOfLines={2}>
          {tour.name}
        </AppText>
        <View style={styles.foot}>
          <View style={styles.tags}>
            <Tags>
              <Tag look="grey">{`${tour.from}出发`}</Tag>
              <Tag look="line">{tour.offer}</Tag>
            </Tags>
          </View>
          <Price amount={tour.price} unit="起" />
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 1 / 0.36 },
  words: { padding: room.m, gap: room.s },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: room.s },
  tags: { flex: 1 },
});
