/*
 * Shows the rules of the lottery, a comment, and a moving board of recent winners, each box on a
 * picture from the grid. The texts and winners come from the model's news, the backgrounds from
 * the grid that the screen has already loaded. A rule that invites friends gets a link, and this
 * leads through the model to the share sheet.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { fixPt } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import { FailedPart } from '../../components/states/FailedPart';
import { AutoScrollBoard } from './AutoScrollBoard';
import type { LotteryModel } from './LotteryModel';
import type { Grid, Winner } from './prizeGrid';

/** The rules, and who has won lately. */
export const LotteryNews = observer(function LotteryNews({ model, grid }: { model: LotteryModel; grid: Grid }) {
  // Read inside the observer, so the part draws itself again when the news arrives or is loaded
  // anew.
  const news = model.news.value;
  // Without news nothing else here is drawn, the box pictures included. The loader itself is
  // passed on, so the replacement can follow its state.
  if (!news) return <FailedPart part={model.news} name="抽奖规则" onPicture style={styles.failed} />;
  // In both boxes the picture is the first child, so the words lie on top of it. The rules are
  // keyed by their titles, which therefore have to differ from one another.
  return (
    <>
      <View style={[styles.box, styles.rules]}>
        <Picture source={grid.rules} placeholder={null} contentFit="fill" style={fill} />
        <Head>抽奖规则</Head>
        {news.rules.map(({ title, invites }) => (
          <View key={title} style={styles.rule}>
            <AppText size="note" tone="text" style={styles.words}>
              {title}
            </AppText>
            {invites ? (
              <Touch hitSlop={12} onPress={model.invite}>
                <AppText size="note" tone="accentText" bold>
                  {'去邀请 >'}
                </AppText>
              </Touch>
            ) : null}
          </View>
        ))}
      </View>
      <AppText size="note" tone="white" style={styles.comment}>
        {news.comment}
      </AppText>
      <View style={styles.box}>
        <Picture source={grid.winners} placeholder={null} contentFit="fill" style={fill} />
        <Head>中奖记录</Head>
        <AutoScrollBoard
          rows={news.winners}
          rowHeight={rowHeight}
          visible={3}
          renderRow={(winner) => <WinnerRow {...winner} />}
        />
      </View>
    </>
  );
});

/**
 * Takes plain text only, because it is set between dashes in one string: 中奖记录 becomes "- 中奖记录 -".
 */
const Head = ({ children }: { children: string }) => (
  <AppText size="body" bold accessibilityRole="header" style={styles.head}>{`- ${children} -`}</AppText>
);

/**
 * The prize takes at most 40% of the row, and the name and time share what the avatar and prize
 * leave. Name and prize are cut to one line, so a long text cannot push a row beyond the height
 * the board counts with.
 */
const WinnerRow = ({ name, avatar, time, prize }: Winner) => (
  <View style={styles.winner}>
    <Avatar source={avatar} size={36} />
    <View style={styles.words}>
      <AppText size="note" tone="text" numberOfLines={1}>
        {name}
      </AppText>
      <AppText size="mini" tone="hint">
        {time}
      </AppText>
    </View>
    <AppText size="note" bold numberOfLines={1} style={styles.prize}>
      {prize}
    </AppText>
  </View>
);

/**
 * The board uses this one number both for the height of a row and for its scroll steps, so the
 * rows must fit in it. Three of them are seen at once.
 */
const rowHeight = fixPt(65);

const styles = StyleSheet.create({
  failed: { marginTop: room.m },
  box: {
    width: fixPt(345),
    alignSelf: 'center',
    marginTop: room.m,
    padding: room.l,
    borderRadius: corner.card,
    backgroundColor: color.tint,
  },
  rules: { minHeight: fixPt(138) },
  head: { marginBottom: room.s, textAlign: 'center' },
  rule: { flexDirection: 'row', gap: room.s, paddingVertical: 3 },
  words: { flex: 1 },
  comment: { marginTop: room.m, marginHorizontal: room.l, textAlign: 'center' },
  winner: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  prize: { maxWidth: '40%' },
});
