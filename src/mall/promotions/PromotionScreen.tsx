/*
 * Shows a sale that ends at a set moment: an upper picture with a countdown over it, and a lower
 * one with a touch area that opens the goods. One loader feeds all of it, and when the countdown
 * ends the same loader asks again, so a fresh deadline replaces the spent one. Sharing runs beside
 * it in a model of its own, used both by the button in the bar and by the sheets at the end of the
 * page.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { PictureBar } from '../../components/detail/DetailBars';
import { width } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { CountdownTimer } from '../../components/time/CountdownTimer';
import { Deadline } from '../../components/time/Deadline';
import { BaseUrl } from '../../core/api/hosts';
import { shareFacialMask } from '../../core/api/mainPaths';
import { isOk, pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, asRecord, asText, asWebAddress, type Json } from '../../core/util/read';
import { mallShare, promotionCard } from '../shared/mallShare';
import { px } from './px';

/**
 * The deadline is made from the difference of two times in the same reply, so the clock of the
 * phone has no part in the subtraction. With endTime 5000 and nowTime 2000 the Deadline receives
 * 3000.
 */
const readSale = ({ backGround, goodsId, endTime, nowTime }: Json) => ({
  top: asText(asRecord(backGround).upImg),
  below: asText(asRecord(backGround).downImg),
  goodsId: asText(goodsId),
  deadline: new Deadline(asNumber(endTime) - asNumber(nowTime)),
});

function promotion(context: ScreenContext, onBackPress?: () => void) {
  const sale = new Loader(context, { ask: (api) => api.post(`${BaseUrl}mall/newActivity`), read: readSale, renews: true });
  // The spread comes first, so the path and poster given here win over entries of the same name in
  // the card.
  const share = mallShare(context, {
    ...promotionCard(2),
    path: ({ code, uid }) => `page/Dovuzuvi/pages/FacialMask/FacialMask?reCode=${code}&uid=${uid}`,
    poster: async ({ api, appStore }) => {
      // The id goes into the path itself, not into a query; while appStore.id is empty, 0 takes
      // its place.
      const outcome = await api.get(BaseUrl + shareFacialMask + pathSegment(appStore.id || 0));
      // A refused or failed request gives undefined instead of throwing.
      return isOk(outcome) ? asWebAddress(asRecord(outcome.reply.data).url) : undefined;
    },
  });
  // The goods id is read at the moment of the tap, so after a reload the button opens the goods of
  // the newest sale.
  const open = () => context.navigator.push('NewGoodsDetail', { id: sale.value?.goodsId });
  // `load` is handed on without its loader, so it has to work whatever object it is called on.
  return { sale, share, open, onBackPress, load: sale.load };
}

/** One goods for a limited time. The lower picture has a button drawn on it, below the touch area. */
export const PromotionScreen = defineScreen({
  params: { onBackPress: param.callback<() => void>() },
  model: (context, { onBackPress }) => promotion(context, onBackPress),
  // The bar stands outside LoadFrame, so back and share can be reached while the sale is loading
  // or has failed. It comes before the pictures in the tree, hence its zIndex, and `box-none` lets
  // touches beside its buttons through to what lies below.
  view: ({ model: { sale, share, open, onBackPress } }) => (
    <View style={styles.page}>
      <View style={styles.bar} pointerEvents="box-none">
        <PictureBar onBack={onBackPress} actions={<ShareButton share={share} />} />
      </View>
      <LoadFrame loader={sale} bar={null}>
        {({ top, below, deadline }) => (
          <Scroll flush>
            <View>
              <Picture source={top} placeholder={null} style={styles.top} />
              <View style={styles.clock}>
                <AppText size="note" tone="white">
                  距离活动结束
                </AppText>
                <CountdownTimer deadline={deadline} ground="dark" onEnd={() => void sale.load()} />
              </View>
            </View>
            <View>
              <Picture source={below} placeholder={null} style={styles.below} />
              <Touch accessibilityLabel="立即抢购" style={styles.buy} onPress={open} />
            </View>
          </Scroll>
        )}
      </LoadFrame>
      <ShareSheets share={share} />
    </View>
  ),
});

/**
 * Heights and places over the pictures go through px, so they scale with the width. At a width of
 * 375 the touch area lies 110 down and 190 in, 170 wide and 50 high, which ends at 360. Changing
 * the height of the lower picture alone would move the drawn button away from it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  top: { width, height: px(479) },
  clock: {
    position: 'absolute',
    bottom: px(30),
    alignSelf: 'center',
    paddingHorizontal: room.l,
    paddingVertical: room.s,
    alignItems: 'center',
    gap: 6,
    borderRadius: corner.inner,
    backgroundColor: color.overPicture,
  },
  below: { width, height: px(1150) },
  buy: { position: 'absolute', top: px(220), left: px(380), width: px(340), height: px(100) },
});
