import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import { CaseBand } from './CaseBand';
import type { CustomCase } from './customCase';

/** A journey that was made to order for somebody else. */
export const CaseCard = ({ tour, onPress }: { tour: CustomCase; onPress: () => void }) => (
  <Card flush onPress={onPress}>
    <Picture source={tour.picture} style={styles.picture} />
    <View style={styles.band}>
      <CaseBand {...tour} />
    </View>
    <View style={styles.words}>
      <AppText size="body" bold numberOfLines={1}>
        {tour.title}
      </AppText>
      <AppText size="note" tone="hint" numberOfLines={1}>
        {tour.about}
      </AppText>
      <View style={styles.price}>
        <Price amount={tour.price} unit="起" />
        <AppText size="note" tone="hint">{`已省¥${tour.saved}`}</AppText>
      </View>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 702 / 360 },
  band: { marginTop: -22 },
  words: { paddingHorizontal: room.m, paddingVertical: room.s, gap: 2 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: room.m },
});
