import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { SectionHead } from '../../components/cards/Card';
import { GoodsTile, tileGap } from '../../components/goods/GoodsTile';
import { room } from '../../components/kit/theme';
import { FailedPart } from '../../components/states/FailedPart';
import type { Loader } from '../../core/screen/Loader';
import type { SaleOffer } from '../../mall/shared/saleOffer';

type Props = {
  title: string;
  offers: Loader<SaleOffer[]>;
  onMore: () => void;
  onPress: (offer: SaleOffer) => void;
  /** Where there are none. */
  empty?: ReactNode;
};

/** What else can be had in this way, below what is going on. */
export const MoreOffers = observer(function MoreOffers({ title, offers, onMore, onPress, empty }: Props) {
  return (
    <View style={styles.area}>
      <SectionHead title={title} more="查看更多" onMore={onMore} />
      <FailedPart part={offers} />
      {offers.value?.length === 0 ? empty : null}
      <View style={styles.tiles}>
        {offers.value?.map((offer) => (
          <GoodsTile
            key={offer.target.activityId}
            picture={offer.picture}
            name={offer.name}
            amount={offer.price}
            was={offer.was}
            wasName={offer.wasName}
            tags={
              <AppText size="note" tone="accentText">
                {offer.terms}
              </AppText>
            }
            onPress={() => onPress(offer)}
          />
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  area: { paddingHorizontal: room.m, paddingTop: room.s, paddingBottom: room.l },
  tiles: { flexDirection: 'row', gap: tileGap },
});
