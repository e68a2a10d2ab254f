/*
 * Stacks the parts of the front page that stand above the goods rows, and hands each its share of
 * the model's content together with the model methods that its taps call. HomeList shows it as the
 * header of its list. As an observer it draws again when the model puts new content in place.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { corner, room } from '../../components/kit/theme';
import { useServices } from '../../core/screen/contexts';
import { ActivityTiles } from './ActivityTiles';
import { BannerArea } from './BannerArea';
import { FlashTimeSlotBar } from './FlashTimeSlotBar';
import { IconGrid } from './IconGrid';
import type { MallHomeModel } from './MallHomeModel';
import { SeckillStrip } from './SeckillStrip';

/**
 * The model's methods are handed on without their object, which works only as long as they are
 * bound to it.
 */
export const HomeHeader = observer(function HomeHeader({ model }: { model: MallHomeModel }) {
  const { appStore } = useServices();
  const { banners, icons, activity, advert, seckill } = model.content;
  return (
    <View style={styles.header}>
      <BannerArea banners={banners} onOpen={model.open} onSearch={model.search} />
      <IconGrid icons={icons} onOpen={model.open} />
      <ActivityTiles tiles={activity} onOpen={model.open} />
      {!appStore.isMember && advert ? (
        <Touch accessibilityLabel="开通会员" onPress={model.openMembership}>
          <Picture source={advert} style={styles.advert} />
        </Touch>
      ) : null}
      <SeckillStrip seckill={seckill} onOpen={model.openSaleGoods} onMore={model.openSales} onEnd={model.reload} />
      <FlashTimeSlotBar sale={model.flash} />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: room.m },
  advert: { marginHorizontal: room.m, aspectRatio: 3.55, borderRadius: corner.card },
});
