import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { GoodsRow } from '../../components/goods/GoodsRow';
import { RowAction } from '../../components/goods/RowAction';
import { color, corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { SHARE_TYPE } from '../../components/share/shareCodes';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { NoDataView } from '../../components/states/NoDataView';
import { TabView, type TabBarGift } from '../../components/tabs/TabView';
import { CountdownTimer } from '../../components/time/CountdownTimer';
import { ShopBaseUrl } from '../../core/api/hosts';
import { FlashSaleListURL } from '../../core/api/shopPaths';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { asRecord, asText } from '../../core/util/read';
import { mallShare } from '../shared/mallShare';
import type { ActivityGoods } from './activityGoods';
import { flashAction, flashSaleTab, type FlashSaleListState } from './flashSaleTab';

const tabs = ['正在疯抢', '即将开抢'];

export const FlashSaleScreen = defineScreen({
  model: (context) => {
    const share = mallShare(context, {
      ask: ({ api, appStore }) => api.post(ShopBaseUrl + FlashSaleListURL, { type: 0, uid: appStore.id, fromType: '1' }),
      read: ({ share }) => ({ title: asText(asRecord(share).title), picture: asText(asRecord(share).img) }),
      path: ({ reCode, uid }) => `page/Dovuzuvi/pages/RushBuyList/RushBuyList?reCode=${reCode}&uid=${uid}`,
      web: 'type=5&codeNumber=',
      poster: SHARE_TYPE.SP_MIAOSHA,
    });
    // What comes next is there before one turns to it.
    const sales = [flashSaleTab(context, 0), flashSaleTab(context, 1)];
    return { share, sales, load: () => sales.forEach(({ load }) => void load()) };
  },
  view: ({ model: { share, sales } }) => (
    <Page
      bar={
        <NavBar
          title="正在疯抢"
          titleColor={color.white}
          backgroundColor={color.buy}
          lineColor={color.clear}
          rightElment={
            <ShareButton share={share} style={styles.share}>
              <Icon name="share-2" tone="white" />
            </ShareButton>
          }
        />
      }
    >
      <TabView tabs={tabs} renderBar={Bar} renderPage={(index) => <Sale sale={sales[index]!} />} />
      <ShareSheets share={share} />
    </Page>
  ),
});

function Bar({ activeTab, goToPage }: TabBarGift) {
  return (
    <View style={styles.bar} accessibilityRole="tablist">
      {tabs.map((tab, index) => {
        const isActive = index === activeTab;
        return (
          <Touch
            key={tab}
            accessibilityRole="tab"
            aria-selected={isActive}
            style={[styles.tab, isActive && styles.active]}
            onPress={() => goToPage(index)}
          >
            <AppText size="body" tone={isActive ? 'accentText' : 'white'} bold={isActive}>
              {tab}
            </AppText>
          </Touch>
        );
      })}
    </View>
  );
}

const Sale = observer(function Sale({ sale: { state, list, refresh, open } }: { sale: ReturnType<typeof flashSaleTab> }) {
  const navigator = useNavigator();
  const { deadline } = list.head;
  return (
    <PagedList
      pager={list.pager}
      header={
        deadline ? (
          <View style={styles.clock}>
            <AppText size="note" tone="soft" numberOfLines={1} style={styles.slogan}>
              好物低价，先到先得
            </AppText>
            <AppText size="note">{state === 0 ? '距离结束时间' : '距离开抢时间'}</AppText>
            <CountdownTimer deadline={deadline} ground="tint" onEnd={refresh} />
          </View>
        ) : (
          <View style={styles.gap} />
        )
      }
      renderRow={(goods) => <FlashSaleGoods state={state} goods={goods} onOpen={open} />}
      empty={<NoDataView text="暂无抢购商品哦" buttonStyle={{ title: '去首页看看', onPress: navigator.pop }} />}
    />
  );
});

type GoodsProps = { state: FlashSaleListState; goods: ActivityGoods; onOpen: (goods: ActivityGoods) => void };

function FlashSaleGoods({ state, goods, onOpen }: GoodsProps) {
  const action = flashAction(state, goods);
  const isGone = action === 'soldOut';
  const buttons = { buy: '马上抢', soldOut: '已抢完', look: '去购买' };
  return (
    <GoodsRow
      picture={goods.picture}
      veil={isGone ? '已抢完' : undefined}
      name={goods.name}
      note={goods.note}
      amount={goods.price}
      was={goods.was}
      action={action ? <RowAction title={buttons[action]} off={isGone} /> : null}
      onPress={isGone ? undefined : () => onOpen(goods)}
    >
      <AppText size="note" tone="hint">{`仅剩${goods.goodsStock ?? 0}件`}</AppText>
    </GoodsRow>
  );
}

const styles = StyleSheet.create({
  share: { marginRight: room.l },
  bar: { flexDirection: 'row', paddingHorizontal: room.m, paddingBottom: room.m, backgroundColor: color.buy },
  tab: { flex: 1, height: 36, borderRadius: corner.round, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: color.card },
  clock: { height: 48, paddingHorizontal: room.m, flexDirection: 'row', alignItems: 'center', gap: room.s },
  slogan: { flex: 1 },
  gap: { height: room.m },
});
