import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { color, corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import type { PageShare } from '../../components/share/PageShare';
import { BoldUnderlineScrollTabBar } from '../../components/tabs/tabBars';
import { TabView } from '../../components/tabs/TabView';
import { ShopBaseUrl } from '../../core/api/hosts';
import { topHundredUrl } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pages } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { useModel } from '../../core/screen/useModel';
import { makeModel } from '../../core/util/makeModel';
import { asText } from '../../core/util/read';
import { ChannelId } from '../shared/channelId';
import { GoodsLine } from '../shared/GoodsLine';
import { goodsRows } from '../shared/goodsRows';
import { HeadPicture } from '../shared/HeadPicture';
import { MallPage } from '../shared/MallPage';
import { channelCard, mallShare } from '../shared/mallShare';

const channels = [
  { name: '京东商城', typeId: ChannelId.jd },
  { name: '网易严选', typeId: ChannelId.yanxuan },
  { name: '寺库奢侈品', typeId: ChannelId.siku },
  { name: '全球购', typeId: ChannelId.globalBuy },
];

class SavingsRanking {
  /** Of whichever channel answered last. */
  picture: string | undefined = undefined;
  readonly share: PageShare;

  constructor(context: ScreenContext) {
    makeModel(this);
    this.share = mallShare(context, {
      ...channelCard('top100'),
      path: ({ code, uid }) => `page/Dovuzuvi/pages/SaveMoneyBuy/SaveMoneyBuy?reCode=${code}&uid=${uid}`,
    });
  }

  setPicture(picture: string): void {
    this.picture = picture;
  }
}

/** What members save most on, a tab for each channel. */
export const SavingsRankingScreen = defineScreen({
  model: (context) => new SavingsRanking(context),
  view: ({ model }) => (
    <MallPage title="省钱排行榜" share={model.share}>
      <HeadPicture source={model.picture} ratio={308 / 750} />
      <View style={[styles.panel, model.picture === '' ? null : styles.raised]}>
        <TabView
          tabs={channels.map(({ name }) => name)}
          renderBar={(bar) => <BoldUnderlineScrollTabBar {...bar} tabNames={channels} tabNamesNum={channels.length} />}
          renderPage={(index) => <Ranking typeId={channels[index]!.typeId} onPicture={model.setPicture} />}
        />
      </View>
    </MallPage>
  ),
});

type RankingProps = { typeId: number; onPicture: (picture: string) => void };

const Ranking = observer(function Ranking({ typeId, onPicture }: RankingProps) {
  const pager = useModel(
    (context) =>
      new Pager(context, {
        ...pages.inBody(ShopBaseUrl + topHundredUrl, () => ({ typeId, uid: context.appStore.id })),
        ...goodsRows.inGoodinfo,
        onReply: ({ backGround }) => onPicture(asText(backGround)),
      }),
  );
  return <PagedList pager={pager} renderRow={(goods) => <GoodsLine goods={goods} />} />;
});

const styles = StyleSheet.create({
  panel: { flex: 1, overflow: 'hidden', backgroundColor: color.page },
  raised: { marginTop: -room.xs - 10, borderTopLeftRadius: corner.card, borderTopRightRadius: corner.card },
});
