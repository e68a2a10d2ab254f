import { StyleSheet, View } from 'react-native';

import { BarWord } from '../../components/bars/BarWord';
import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { List } from '../../components/base/List';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { room, type } from '../../components/kit/theme';
import { ShareSheet, weChatTargets } from '../../components/share/ShareSheet';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { RankingModel, type RankingRow } from './RankingModel';

export const RankingScreen = defineScreen({
  model: (context) => new RankingModel(context),
  view: ({ model }) => (
    <>
      <LoadFrame
        loader={model.ranking}
        bar={
          <NavBar
            title="排行榜"
            rightElment={<BarWord quiet tone="accentText" title="邀请挖矿" onPress={() => model.showSheet(true)} />}
          />
        }
      >
        {({ own, top }) => (
          <List
            data={top}
            keyExtractor={({ place }, index) => `${index} ${place}`}
            renderItem={({ item }) => <PlaceRow {...item} />}
            ListHeaderComponent={own.place > 0 ? <OwnPlace {...own} /> : null}
            ListEmptyComponent={<NoDataView />}
            contentContainerStyle={styles.list}
          />
        )}
      </LoadFrame>
      <ShareSheet
        visible={model.isSharing}
        onClose={() => model.showSheet(false)}
        targets={weChatTargets((scene) => void model.share(scene))}
      />
    </>
  ),
});

function OwnPlace({ avatar, name, place, passed, coins }: RankingRow) {
  return (
    <Card>
      <View style={styles.own}>
        <Avatar source={avatar} size={48} />
        <View style={styles.words}>
          <AppText size="body" bold numberOfLines={1}>
            {name}
          </AppText>
          {/* Where it needs two lines, it breaks at the comma. */}
          <View style={styles.rank}>
            <AppText size="note" tone="soft">
              你的排名<AppText tone="accentText">{place}</AppText>名,
            </AppText>
            <AppText size="note" tone="soft">
              已经超过了<AppText tone="accentText">{passed}</AppText>用户
            </AppText>
          </View>
        </View>
        <Coins value={coins} />
      </View>
    </Card>
  );
}

const medals = [
  () => require('../../resource/imgs/member/medal1.png') as number,
  () => require('../../resource/imgs/member/medal2.png') as number,
  () => require('../../resource/imgs/member/medal3.png') as number,
];

function PlaceRow({ avatar, name, mobile, place, coins }: RankingRow) {
  const medal = medals[place - 1];
  return (
    <Card style={styles.row}>
      <View style={styles.place}>
        {medal ? (
          <Picture source={medal()} style={styles.medal} />
        ) : (
          <AppText size="body" bold tone="hint">
            {place}
          </AppText>
        )}
      </View>
      <Avatar source={avatar} size={40} />
      <View style={styles.words}>
        <AppText size="body" numberOfLines={1}>
          {name}
        </AppText>
        <AppText size="note" tone="hint">
          {mobile}
        </AppText>
      </View>
      <Coins value={coins} />
    </Card>
  );
}

const Coins = ({ value }: { value: string }) => (
  <AppText size="note" tone="soft">
    <AppText tone="price" style={type.figure}>
      {value}
    </AppText>
    币
  </AppText>
);

const styles = StyleSheet.create({
  list: { paddingTop: room.m },
  own: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  rank: { flexDirection: 'row', flexWrap: 'wrap' },
  words: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: room.m, paddingVertical: room.m, marginBottom: room.s },
  place: { width: 30, alignItems: 'center' },
  medal: { width: 30, height: 34 },
});
