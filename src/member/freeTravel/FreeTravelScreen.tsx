/*
 * Shows the tours members can travel on for free, under a header picture with a notice over its
 * lower edge. `DetailFrame` waits on the offers alone; the notice has its own loader and appears
 * when it arrives. Each offer leads two ways, to the tour itself or to the list of tours of its
 * level. The share button and the sheets work on the same `share` object.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { DetailFrame } from '../../components/detail/DetailFrame';
import { DetailPage } from '../../components/detail/DetailPage';
import { Tip } from '../../components/cards/Tip';
import { fixPt, width } from '../../components/kit/sizes';
import { room } from '../../components/kit/theme';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { defineScreen } from '../../core/screen/defineScreen';
import type { TravelOffer } from './freeTravel';
import { FreeTravelModel } from './FreeTravelModel';

export const FreeTravelScreen = defineScreen({
  model: (context) => new FreeTravelModel(context),
  // The ratio given to the frame, 238 by 375, matches the header's height of `fixPt(238)`, so
  // change them together. Offers are keyed by index, tips by their own text, which therefore has
  // to be unique.
  view: ({ model }) => (
    <>
      <DetailFrame loader={model.page} ratio={238 / 375}>
        {({ header, offers, tips }) => (
          <DetailPage
            title="会员免费游"
            top={
              <View>
                <Picture source={header} style={styles.header} />
                {model.notice.value ? (
                  // It may come late, and must not move the page then.
                  <View style={styles.notice}>
                    <Tip icon="volume-2">{model.notice.value}</Tip>
                  </View>
                ) : null}
              </View>
            }
            actions={<ShareButton share={model.share} />}
            sections={[
              {
                content: (
                  <View style={styles.page}>
                    {offers.map((offer, index) => (
                      <Offer
                        key={index}
                        offer={offer}
                        onPress={() => model.onAdTap(offer)}
                        onExchange={() => model.exchange(offer)}
                      />
                    ))}
                    {tips.map((tip) => (
                      <AppText key={tip} size="note" tone="soft" style={styles.tip}>
                        {tip}
                      </AppText>
                    ))}
                  </View>
                ),
              },
            ]}
          />
        )}
      </DetailFrame>
      <ShareSheets share={model.share} />
    </>
  ),
});

type OfferProps = { offer: TravelOffer; onPress: () => void; onExchange: () => void };

/**
 * `height` belongs to a picture 750 wide: 400 gives a ratio of 750 / 400 = 1.875. A height of 0 is
 * replaced by 320, about 2.34, which also avoids a division by zero. The button lies outside the
 * `Touch`, so that a press on it exchanges and does not open the tour.
 */
function Offer({ offer: { image, height, name }, onPress, onExchange }: OfferProps) {
  return (
    <Card flush>
      <Touch accessibilityLabel={name} onPress={onPress}>
        <Picture source={image} style={{ aspectRatio: 750 / (height || 320) }} />
      </Touch>
      <PrimaryButton title="去兑换" style={styles.exchange} onPress={onExchange} />
    </Card>
  );
}

/**
 * The notice is positioned absolutely and takes no room in the layout, so the content below stays
 * put when it comes.
 */
const styles = StyleSheet.create({
  header: { width, height: fixPt(238) },
  notice: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  page: { paddingVertical: room.m },
  exchange: { alignSelf: 'center', minWidth: 200, marginVertical: room.m },
  tip: { marginHorizontal: room.l, marginBottom: room.xs },
});
