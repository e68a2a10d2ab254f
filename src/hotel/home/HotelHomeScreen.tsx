/*
 * Lays out the hotel home page: banners, a search card with region tabs, links, and a card for
 * high-class hotels. State lives in HotelHomeModel; the view reads it and passes taps back. A
 * changed tab or date therefore goes through the model before it shows up here. The stay sheet and
 * the price sheet stand outside the scroll area and open by the state of model.days and
 * priceStars, which SearchRows changes.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { ScrollFadeView, type ScrollFadeHandle } from '../../components/detail/ScrollFadeView';
import { width } from '../../components/kit/sizes';
import { color, room } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import { CloseHeader } from '../../components/bars/CloseHeader';
import { Carousel } from '../../components/pictures/Carousel';
import { CardTabs } from '../../components/tabs/CardTabs';
import { defineScreen } from '../../core/screen/defineScreen';
import type { Region } from '../shared/search/hotelCity';
import { PriceMenu } from '../shared/search/searchMenus';
import { StaySheet } from '../shared/stay/StaySheet';
import { HotelHomeModel } from './HotelHomeModel';
import { QuickLink, SearchRows } from './SearchRows';

/** By their number: mainland, Hong Kong, Macao and Taiwan, abroad. */
const regions = ['国内酒店', '港澳台', '国际酒店'];
/**
 * Three wide to two high, rounded to whole units: a width of 412 gives 274.67 and so 275. Frame,
 * carousel and pictures share this size, so they must change together.
 */
const banner = { width, height: Math.round((width * 2) / 3) };

export const HotelHomeScreen = defineScreen({
  // Some handlers, such as openOrders and onStrategyTap, are passed on as bare functions and use
  // "this", so the model's methods have to stay bound to it.
  model: (context) => new HotelHomeModel(context),
  view: function HotelHome({ model }) {
    // Gives the scroll handler a direct way to the bar. The offset goes straight to updateScrollY
    // and is not kept in the model or in React state. The optional call covers the time before the
    // bar is mounted.
    const bar = useRef<ScrollFadeHandle>(null);
    const { ads, region, priceStars } = model;
    // Undefined until the ads have loaded, and afterwards too if the reply has fewer than two
    // lower pictures. The card is then left out, and the rest of the page does not depend on it.
    const star = ads.value?.star;
    return (
      <View style={styles.page}>
        <Scroll
          flush
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => bar.current?.updateScrollY(nativeEvent.contentOffset.y)}
        >
          <View style={[banner, styles.banner]}>
            <Carousel
              {...banner}
              data={ads.value?.banners ?? []}
              autoplay={0}
              dots={false}
              renderItem={(picture) => <Picture source={picture} style={banner} />}
            />
          </View>
          <Card flush style={styles.search}>
            <CardTabs labels={regions} active={region} onPress={(index) => model.onChangeTabTap(index as Region)} />
            <SearchRows model={model} />
            <View style={styles.buttons}>
              <PrimaryButton title="查询" onPress={() => model.searchHotelList()} />
              <View style={styles.links}>
                <QuickLink icon="map" title="地图选点" onPress={() => model.searchHotelList(4)} />
                <QuickLink icon="info" title="预订攻略" onPress={model.onStrategyTap} />
                <QuickLink icon="receipt" title="酒店订单" onPress={model.openOrders} />
              </View>
            </View>
          </Card>
          {star ? (
            <Card flush onPress={model.onSamsungListTap}>
              <Picture source={star.picture} style={styles.star} />
              <View style={styles.starWords}>
                <AppText size="body" bold numberOfLines={1}>
                  {star.title}
                </AppText>
                <AppText size="note" tone="hint" numberOfLines={1}>
                  {star.desc}
                </AppText>
              </View>
            </Card>
          ) : null}
        </Scroll>
        <ScrollFadeView ref={bar} startLocation={60} endLocation={160} style={styles.bar}>
          <NavBar title="酒店" leftElment={null} />
        </ScrollFadeView>
        <StaySheet days={model.days} />
        <BottomSheet visible={priceStars.open !== undefined} onClose={priceStars.close}>
          <CloseHeader title="价格/星级" onClose={priceStars.close} />
          <PriceMenu filters={priceStars} />
        </BottomSheet>
      </View>
    );
  },
});

/**
 * The negative margin pulls the search card 44 up over the foot of the banner. The bar is taken
 * out of the flow and comes after the scroll area, so it lies over the content. The star picture
 * keeps its ratio at any width: 351 wide gives 135 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  banner: { backgroundColor: color.fill },
  search: { marginTop: -44 },
  buttons: { paddingHorizontal: room.l, paddingTop: room.xs },
  links: { flexDirection: 'row' },
  star: { width: '100%', aspectRatio: 702 / 270 },
  starWords: { paddingHorizontal: room.l, paddingVertical: room.m },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
