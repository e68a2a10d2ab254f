import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { tileGap, tileWidth } from '../../components/goods/GoodsTile';
import { width } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { Carousel } from '../../components/pictures/Carousel';
import { ShopBaseUrl } from '../../core/api/hosts';
import { IntegralShopList } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pageEnd } from '../../core/screen/pages';
import { Pager } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { MallPage } from '../../mall/shared/MallPage';
import { readPointsOffer, type PointsOffer } from './pointsGoods';
import { pointsShare } from './pointsShare';

/** Goods for coins. */
export class PointsMallModel {
  banners: string[] = [];
  readonly goods: Pager<PointsOffer>;
  readonly share;
  private shareTitle = '';

  constructor(private readonly needs: ScreenContext) {
    makeModel(this);
    this.goods = new Pager(needs, {
      ask: (api, page) => api.get(ShopBaseUrl + IntegralShopList + page),
      end: pageEnd.empty,
      rows: ({ data }) => asRecords(asRecord(data).productList).map(readPointsOffer),
      keyOf: ({ goodId }) => goodId,
      onReply: this.readHead,
    });
    this.share = pointsShare(needs, { page: 'IntegralMall', title: () => this.shareTitle });
  }

  start(): void {
    void this.goods.load();
  }

  open(goodId: string): void {
    this.needs.navigator.push('integralMallDetail', { goodId });
  }

  /** The first banners stay. */
  private readHead({ data }: Json): void {
    const { ad, shareTitle } = asRecord(data);
    this.shareTitle = asText(shareTitle);
    if (this.banners.length === 0) this.banners = asRecords(ad).map(({ url }) => asText(url));
  }
}

export const PointsMallScreen = defineScreen({
  model: (context) => new PointsMallModel(context),
  view: ({ model }) => (
    <MallPage title="积分商城" share={model.share}>
      <PagedList
        pager={model.goods}
        columns={2}
        gap={tileGap}
        contentContainerStyle={styles.list}
        header={<Banners pictures={model.banners} />}
        renderRow={(offer) => <PointsTile offer={offer} onPress={() => model.open(offer.goodId)} />}
      />
    </MallPage>
  ),
});

const bannerSize = { width: width - 2 * room.m, height: Math.round(((width - 2 * room.m) * 240) / 710) };

function Banners({ pictures }: { pictures: readonly string[] }) {
  if (pictures.length === 0) return null;
  return (
    <Carousel
      data={pictures}
      {...bannerSize}
      style={styles.banner}
      renderItem={(picture) => <Picture source={picture} style={bannerSize} />}
    />
  );
}

function PointsTile({ offer: { picture, name, note, price }, onPress }: { offer: PointsOffer; onPress: () => void }) {
  return (
    <Touch activeOpacity={0.9} style={styles.tile} onPress={onPress}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <AppText size="body" numberOfLines={2} style={styles.name}>
          {name}
        </AppText>
        <AppText size="note" tone="hint" numberOfLines={1} style={styles.note}>
          {note}
        </AppText>
        <AppText size="body" bold tone="accentText" numberOfLines={1}>
          {price}
        </AppText>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  list: { padding: room.m },
  banner: { borderRadius: corner.card },
  tile: { width: tileWidth, borderRadius: corner.card, overflow: 'hidden', backgroundColor: color.card },
  picture: { width: tileWidth, height: tileWidth },
  texts: { padding: room.m, gap: room.xs },
  name: { height: 44 },
  note: { height: 18 },
});
