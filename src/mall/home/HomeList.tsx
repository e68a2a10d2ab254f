/*
 * Draws the whole front page once there is content: the header, the sale's rows, the liked goods
 * and a footer. homeRows turns the flash sale and the pager's rows into one array, and renderRow
 * picks a component by each row's kind. Scrolling towards the end asks the pager for more, and the
 * footer shows how that went. The only state kept here is whether the banners have been scrolled
 * past, which brings in a search bar over the list.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { List } from '../../components/base/List';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { GoodsRowWait } from '../../components/goods/GoodsRow';
import { pictures } from '../../components/kit/pictures';
import { color, type } from '../../components/kit/theme';
import { FailedPart } from '../../components/states/FailedPart';
import { FooterIndicator } from '../../components/states/Indicators';
import { bannerHeight } from './BannerArea';
import { FlashGoodsRow } from './FlashGoodsRow';
import { HomeHeader } from './HomeHeader';
import { homeRows, type HomeRow } from './homeRows';
import { LikedGoodsRow } from './LikedGoodsRow';
import type { MallHomeModel } from './MallHomeModel';
import { SearchLink, searchRowHeight } from './SearchRow';

/** One list for all of the page, so that however far it is scrolled only the rows near the window exist. */
export const HomeList = observer(function HomeList({ model }: { model: MallHomeModel }) {
  const { top } = useSafeAreaInsets();
  // Scroll events come in great numbers, but setting the same boolean again changes nothing on the
  // screen. With a top inset of 44 the bar is 44 + 46 = 90 high, and it appears once the offset is
  // over bannerHeight - 90.
  const [passedBanners, setPassedBanners] = useState(false);

  // The two kinds of goods need their own handlers: openSaleGoods adds goodsIsFlash and isBuy to
  // the target, openGoods sends the target alone.
  const renderRow = (row: HomeRow) => {
    switch (row.kind) {
      case 'sale':
        return <FlashGoodsRow goods={row.goods} onOpen={model.openSaleGoods} />;
      case 'wait':
        return <GoodsRowWait />;
      case 'failed':
        return <FailedPart part={model.flash} />;
      case 'title':
        return <LikedTitle />;
      case 'liked':
        return <LikedGoodsRow goods={row.goods} onOpen={model.openGoods} />;
    }
  };

  // The search bar lies over the list and takes no room in it, so its coming and going does not
  // move the rows.
  return (
    <View style={styles.page}>
      <List
        data={homeRows(model.flash, model.liked.rows)}
        renderItem={({ item }) => renderRow(item)}
        keyExtractor={({ key }) => key}
        ListHeaderComponent={<HomeHeader model={model} />}
        ListFooterComponent={<LikedEnd model={model} />}
        refreshing={model.refreshing}
        onRefresh={model.refresh}
        initialNumToRender={1}
        maxToRenderPerBatch={2}
        onEndReachedThreshold={1}
        onEndReached={() => void model.liked.loadMore()}
        onScroll={({ nativeEvent }) => setPassedBanners(nativeEvent.contentOffset.y > bannerHeight - top - searchRowHeight)}
      />
      {passedBanners && model.content.banners.length > 0 ? (
        <View style={[styles.bar, { height: top + searchRowHeight, paddingTop: top }]}>
          <SearchLink text="会员省钱购" style={styles.search} onPress={model.search} />
        </View>
      ) : null}
    </View>
  );
});

function LikedTitle() {
  return (
    <View style={styles.title}>
      <Picture source={pictures.leftPoint} style={styles.ornament} />
      <AppText style={styles.titleText}>猜你喜欢</AppText>
      <Picture source={pictures.rightPoint} style={styles.ornament} />
    </View>
  );
}

/** A page that did not come is asked for again by a tap. */
const LikedEnd = observer(function LikedEnd({ model: { liked } }: { model: MallHomeModel }) {
  // Both failures look the same on the screen but are asked for again in different ways: loadMore
  // when moreFailed is set, load otherwise. If both hold, moreFailed wins.
  const failed = liked.state === 'failed' || liked.moreFailed;
  return (
    <View style={styles.end}>
      {failed ? (
        <Touch style={styles.retry} onPress={() => void (liked.moreFailed ? liked.loadMore() : liked.load())}>
          <AppText style={styles.retryText}>点击刷新</AppText>
        </Touch>
      ) : (
        <FooterIndicator loading={liked.loadingMore || liked.state === 'loading'} hasMore={liked.hasMore} />
      )}
    </View>
  );
});

/**
 * The retry is 40 high with 20 of padding below it, which is just the minimum of 60, so a failure
 * does not make the footer taller than that.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: color.card,
    boxShadow: '0 1px 8px rgba(0,0,0,0.06)',
  },
  search: { backgroundColor: color.page },
  title: { height: 44, marginTop: 6, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  titleText: { ...type.title, color: color.text },
  ornament: { width: 26, height: 6 },
  end: { minHeight: 60, paddingBottom: 20, justifyContent: 'center' },
  retry: { height: 40, alignItems: 'center', justifyContent: 'center' },
  retryText: { fontSize: 13, color: color.hint },
});
