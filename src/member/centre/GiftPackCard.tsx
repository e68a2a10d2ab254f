/*
 * Draws one gift pack as a tappable card, with the cover on top and the name and prices below. It
 * decides nothing itself: the pack comes in ready to show, and the tap goes to the owner's
 * callback.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Touch } from '../../components/base/Touch';
import { fitPx } from '../../components/kit/sizes';
import { color, corner, room, type } from '../../components/kit/theme';
import type { MemberGiftPack } from './memberCentre';

export function GiftPackCard({ pack, onPress }: { pack: MemberGiftPack; onPress: () => void }) {
  // The whole card is one touch target. The member price is the main amount, and the ordinary
  // price goes along as the former one, labelled '市场价'.
  return (
    <Touch style={styles.card} activeOpacity={0.9} onPress={onPress}>
      <Picture source={pack.goodCover} style={styles.cover} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          {pack.goodName}
        </AppText>
        <Price amount={pack.goodVipPrice} was={pack.goodPrice} wasName="市场价" style={styles.prices} />
      </View>
    </Touch>
  );
}

/**
 * overflow hidden clips the full-width cover to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: room.m,
    marginBottom: room.m,
    borderRadius: corner.card,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  cover: { width: '100%', height: fitPx(385) },
  texts: { paddingHorizontal: room.l, paddingVertical: room.m },
  name: { ...type.body, fontWeight: '600', color: color.text },
  prices: { marginTop: room.xs },
});
