/*
 * Presents the offer of the expert card: a banner, the rights it brings and, for those who may
 * buy, a button with the price. The server's reply goes through `readOffer`, and the view draws
 * only from that result. Visitors can load the offer too; a login is asked for when they press the
 * button. Buying itself happens on the page that `buy` pushes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { fixPt } from '../../components/kit/sizes';
import { color, gradients, room } from '../../components/kit/theme';
import { BaseUrl } from '../../core/api/hosts';
import { leaderRight } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { RightPage } from '../shared/RightPage';

/**
 * Flattens the reply into what the view needs. `mayBuy` is true for an `isBuy` of 0 and for no
 * other number. The fallback is NaN, since a default of 0 would offer the card whenever the field
 * is missing.
 */
function readOffer(reply: Json) {
  const data = asRecord(reply.data);
  const { bgImage, icon, title, slogan } = asRecord(data.header);
  return {
    title: asText(data.main),
    banner: { picture: asText(bgImage), icon: asText(icon), title: asText(title), slogan: asText(slogan) },
    rights: asRecords(data.list).map((right) => ({ icon: asText(right.icon), name: asText(right.text) })),
    mayBuy: asNumber(data.isBuy, NaN) === 0,
    price: asText(data.priceText),
  };
}

/**
 * Makes the loader and the buy action. The request carries id and token as path segments, and
 * empty ones are dropped so that no double slash arises. With id 7 and token abc the path ends in
 * `/7/abc`; a visitor with that token gets `/abc`, and without a token just `leaderRight`. Both
 * are read inside `ask`, so each request uses the login of its moment.
 */
function openOffer(context: ScreenContext) {
  const { appStore, navigator, requireLogin } = context;
  const offer = new Loader(context, {
    ask: (api) => {
      const who = [appStore.isLogin ? appStore.id : '', appStore.token].filter((part) => part !== '');
      return api.get(BaseUrl + [leaderRight, ...who.map(pathSegment)].join('/'), {}, { as: 'system' });
    },
    read: readOffer,
    member: 'orVisitor',
  });
  // `requireLogin` has to come first: the purchase page is pushed only if it returns a true value.
  const buy = () => {
    if (requireLogin({ toast: false })) navigator.push('buyCard', { cardType: 2 }, 'bottom');
  };
  return { offer, load: offer.load, buy };
}

/** The card of those who lead tours. */
export const ExpertOfferScreen = defineScreen({
  model: openOffer,
  // The title stays empty until the offer is there, as it comes from the reply. An undefined
  // action stands for an offer that can't be bought.
  view: ({ model: { offer, buy } }) => (
    <RightPage
      loader={offer}
      title={offer.value?.title ?? ''}
      action={({ mayBuy, price }) => (mayBuy ? { title: price, onPress: buy } : undefined)}
      flush
    >
      {({ banner, rights }) => (
        <>
          <View style={styles.banner}>
            <Picture source={banner.picture} placeholder={null} style={StyleSheet.absoluteFill} />
            <LinearGradient colors={gradients.overPicture} style={StyleSheet.absoluteFill} />
            <Picture source={banner.icon} placeholder={null} style={styles.mark} />
            <View style={styles.words}>
              <AppText size="large" tone="white" numberOfLines={1}>
                {banner.title}
              </AppText>
              <AppText size="body" tone="white" numberOfLines={2}>
                {banner.slogan}
              </AppText>
            </View>
          </View>
          <Card style={styles.rights}>
            {rights.map(({ icon, name }, index) => (
              <View key={index} style={styles.right}>
                <Picture source={icon} placeholder={null} style={styles.icon} />
                <AppText size="note" numberOfLines={1}>
                  {name}
                </AppText>
              </View>
            ))}
          </Card>
        </>
      )}
    </RightPage>
  ),
});

/**
 * Each right takes a third of the row, so a fourth one wraps to the next line. Only `rowGap` is
 * set: a gap between columns would make three thirds too wide for one row.
 */
const styles = StyleSheet.create({
  banner: {
    height: fixPt(211),
    padding: room.l,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: room.m,
    backgroundColor: color.memberCard,
  },
  mark: { width: 56, height: 56 },
  words: { flexShrink: 1 },
  rights: { marginTop: room.m, flexDirection: 'row', flexWrap: 'wrap', rowGap: room.xl },
  right: { width: `${100 / 3}%`, alignItems: 'center', gap: room.s },
  icon: { width: 40, height: 40 },
});
