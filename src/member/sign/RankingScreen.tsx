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

/* eslint-disable no-restricted-syntax -- colours that stand for a place, and for nothing else */
const leaders = [
  { ground: '#FF6636', medal: () => require('../../resource/imgs/member/medal1.png') as number },
  { ground: '#FFB11C', medal: () => require('../../resource/imgs/member/medal2.png') as number },
  { ground: '#559CF1', medal: () => require('../../resource/imgs/member/medal3.png') as number },
];
/* eslint-enable no-restricted-syntax */

function PlaceRow({ avatar, name, mobile, place, coins }: RankingRow) {
  const leader = leaders[place - 1];
  return (
    <Card style={[styles.row, leader && { backgroundColor: leader.ground }]}>
      <View style={styles.place}>
        {leader ? (
          <Picture source={leader.medal()} style={styles.medal} />
        ) : (
          <AppText size="body" bold tone="hint">
            {place}
          </AppText>
        )}
      </View>
      <Avatar source={avatar} size={40} />
      <View style={styles.words}>
        <AppText size="body" tone={leader && 'white'} numberOfLines={1}>
          {name}
        </AppText>
        <AppText size="note" tone={leader ? 'white' : 'hint'}>
          {mobile}
        </AppText>
      </View>
      <Coins value={coins} isOnColor={leader !== undefined} />
    </Card>
  );
}

const Coins = ({ value, isOnColor = false }: { value: string; isOnColor?: boolean }) => (
  <AppText size="note" tone={isOnColor ? 'white' : 'soft'}>
    <AppText tone={isOnColor ? 'white' : 'price'} style={type.figure}>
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
