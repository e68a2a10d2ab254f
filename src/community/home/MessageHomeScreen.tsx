import { observer } from 'mobx-react-lite';
import { RefreshControl, StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Badge } from '../../components/base/Badge';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { LoginJoinBar } from '../../components/identity/LoginJoinBar';
import { width } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { MessageHomeModel, type HomeCard, type MessageHome } from './MessageHomeModel';

export const MessageHomeScreen = defineScreen({
  model: (context) => new MessageHomeModel(context),
  view: ({ model }) => (
    <LoadFrame loader={model.home} bar={<NavBar lineColor={color.clear} />}>
      {(home) => <Home home={home} model={model} />}
    </LoadFrame>
  ),
});

const Home = observer(function Home({ home, model }: { home: MessageHome; model: MessageHomeModel }) {
  const { isLogin } = model;
  const { greeting, icon, unread, cards } = home;
  return (
    <>
      <Scroll
        contentContainerStyle={styles.list}
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void model.home.load()} />}
      >
        <View style={styles.greeting}>
          <AppText size="figure" accessibilityRole="header" style={styles.words}>
            {greeting}
          </AppText>
          {!isLogin && icon ? <Picture source={icon} style={styles.icon} /> : null}
        </View>
        <Card style={styles.centre} onPress={model.openCentre}>
          <View>
            <Icon name="bell" tone="accent" />
            <Badge count={unread} style={styles.badge} />
          </View>
          <AppText size="body" style={styles.words}>
            Vesk消息
          </AppText>
          <Icon name="chevron-right" size={16} tone="mark" />
        </Card>
        {cards.map((card) => (
          <ArticleCard key={card.id} card={card} onPress={() => model.openCard(card)} />
        ))}
      </Scroll>
      <LoginJoinBar secondButtonText={isLogin ? '我的二维码' : '加入Quilo'} secondButtonPressed={model.join} />
    </>
  );
});

function ArticleCard({ card, onPress }: { card: HomeCard; onPress: () => void }) {
  const { type, title, subTitle, picture } = card;
  const isWide = type === 1;
  return (
    <Card flush style={isWide ? null : styles.beside} onPress={onPress}>
      {isWide ? <Picture source={picture} style={styles.wide} /> : null}
      <View style={[styles.text, !isWide && styles.column]}>
        <AppText size="body" bold numberOfLines={isWide ? 1 : 2}>
          {title}
        </AppText>
        <AppText size="note" tone="soft" numberOfLines={isWide ? 1 : 3}>
          {subTitle}
        </AppText>
        <AppText size="note" tone="accentText" style={styles.more}>
          查看详情
        </AppText>
      </View>
      {isWide ? null : <Picture source={picture} style={styles.tall} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: room.s, paddingBottom: 160 },
  greeting: { marginHorizontal: room.l, marginBottom: room.l, flexDirection: 'row', alignItems: 'center', gap: room.s },
  icon: { width: 31, height: 31 },
  centre: { flexDirection: 'row', alignItems: 'center', gap: room.xl },
  badge: { position: 'absolute', top: -6, left: 12 },
  words: { flexShrink: 1, flexGrow: 1 },
  wide: { width: '100%', aspectRatio: 1 / 0.44533 },
  beside: { flexDirection: 'row' },
  // Square, or as high as a longer text: with `aspectRatio`, phones would leave a gap below it.
  tall: { flex: 3, minHeight: (width - 2 * (room.m + room.l)) * 0.6 },
  text: { padding: room.l, gap: room.xs },
  column: { flex: 2 },
  more: {
    marginTop: room.s,
    alignSelf: 'flex-start',
    paddingHorizontal: room.m,
    paddingVertical: room.xs,
    borderWidth: 1,
    borderColor: color.accentText,
    borderRadius: corner.round,
  },
});
