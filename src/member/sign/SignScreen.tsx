/*
 * Lays out the sign-in page around SignModel: a picture behind everything, then the row of days,
 * the sign button and the month once the record is there, and the dialog after them. The view
 * holds no state of its own. A tap on the button goes to the model's claim, and what that changes
 * in the record or the dialog comes back as a new render.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { BarFrame } from '../../components/bars/BarFrame';
import { BarWord } from '../../components/bars/BarWord';
import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { color, pictureColor, room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { SignCalendar } from './SignCalendar';
import { SignDialog } from './SignDialog';
import type { SignIn } from './signIn';
import { SignModel } from './SignModel';
import { StreakRow } from './StreakRow';

export const SignScreen = defineScreen({
  params: { refreshData: param.callback<() => unknown>() },
  // The opener's callback goes straight into the model, which calls it after a sign.
  model: (context, { refreshData }) => new SignModel(context, refreshData),
  view: ({ model }) => {
    // A failed load takes the picture away, so the clear background and the white bar that are
    // made to lie over it have to go as well.
    const hasFailed = model.info.state === 'failed';
    return (
      <View style={styles.page}>
        {hasFailed ? null : <Picture source={require('../../resource/imgs/member/mine.png') as number} style={styles.ground} />}
        <LoadFrame
          loader={model.info}
          backgroundColor={hasFailed ? undefined : color.clear}
          bar={hasFailed ? <NavBar title="矿工签到" /> : <MineBar onRanking={model.openRanking} />}
        >
          {(info) => (
            <Scroll flush showsVerticalScrollIndicator={false}>
              <StreakRow days={info.days} />
              <SignArea {...info} busy={model.signing.busy} onPress={() => void model.signing.take()} />
              <SignCalendar month={info.month} />
            </Scroll>
          )}
        </LoadFrame>
        <SignDialog model={model} />
      </View>
    );
  },
});

const MineBar = ({ onRanking }: { onRanking: () => void }) => (
  <BarFrame arrowColor={color.white} rightElment={<BarWord quiet tone="white" title="排行榜" onPress={onRanking} />}>
    <AppText size="title" tone="white" accessibilityRole="header">
      矿工签到
    </AppText>
  </BarFrame>
);

/**
 * The caller spreads the whole record into SignArea; these are the fields it reads from it.
 */
type AreaProps = Pick<SignIn, 'isSigned' | 'streak' | 'tomorrow'> & { busy: boolean; onPress: () => void };

/**
 * The button is off in two cases: `isSigned`, as the day is done, and `busy`, while a claim is on
 * its way. Only the first changes the picture and the words, so a running claim still looks like a
 * day to be signed.
 */
function SignArea({ isSigned, streak, tomorrow, busy, onPress }: AreaProps) {
  // Each branch has its own require with a literal path, because the bundler resolves pictures at
  // build time and cannot follow a computed one.
  const picture = isSigned
    ? (require('../../resource/imgs/member/signedButton.png') as number)
    : (require('../../resource/imgs/member/signButton.png') as number);
  return (
    <View style={styles.area}>
      <Touch accessibilityLabel={isSigned ? '已签到' : '签到'} disabled={isSigned || busy} onPress={onPress}>
        <Picture source={picture} style={styles.button} />
      </Touch>
      {isSigned ? (
        <AppText size="body" tone="white">
          已连续挖矿 <Yellow>{streak}</Yellow> 天,明日挖矿可获得<Yellow>{tomorrow}</Yellow>币
        </AppText>
      ) : (
        <AppText size="body" tone="white">
          连续签到有更多惊喜哦
        </AppText>
      )}
    </View>
  );
}

/**
 * Meant to stand inside another AppText: React Native lays nested text out as part of the same
 * line, so the number flows with the sentence around it.
 */
const Yellow = ({ children }: { children: number }) => (
  <AppText tone="gold" bold>
    {children}
  </AppText>
);

/**
 * `ground` is the first child of the page, so what follows is painted over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { ...fill, backgroundColor: pictureColor.mine },
  area: { alignItems: 'center', gap: room.s, marginVertical: room.xl },
  button: { width: 152, height: 152 },
});
