/*
 * Draws one bargain: the goods, the time left, the prices, a progress bar and the buttons. What it
 * shows comes ready-made in `bargain`, while `model` supplies the actions: a countdown that ends
 * loads the bargain again, and the buttons share or pay. The new reading then comes back down as a
 * new `bargain` prop.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { color, corner, room } from '../../components/kit/theme';
import { CountdownTimer } from '../../components/time/CountdownTimer';
import { BargainStatus, type BargainProgress } from './bargainProgress';
import type { BargainProgressModel } from './BargainProgressModel';

type Props = { model: BargainProgressModel; bargain: BargainProgress };

/** The goods, how far its price has come, and what to do now. */
export const BargainCard = observer(function BargainCard({ model, bargain }: Props) {
  // Three values steer the card separately. `ending.left` above 0 shows the clock and picks the
  // words beside it. `isOver`, a countdown read as exactly 0, brings the stamp and narrows the
  // name. `status` rules the buttons: over shows none, open with sharing installed shows invite
  // and pay, and anything else shows pay alone as the main button. `share` runs from 0 to 1 and
  // becomes a width, so 0.25 fills "25%" of the track.
  const { picture, name, ending, listPrice, friends, cut, left, share, status, isOver } = bargain;
  return (
    <Card>
      <View style={styles.goods}>
        <Picture source={picture} style={styles.picture} />
        <View style={styles.texts}>
          <AppText size="body" bold numberOfLines={3} style={isOver ? styles.besideStamp : null}>
            {name}
          </AppText>
          <View style={styles.line}>
            {ending.left > 0 ? <CountdownTimer deadline={ending} onEnd={() => void model.bargain.load()} /> : null}
            <AppText size="note" tone="soft">
              {ending.left > 0 ? '后砍价过期' : '已过期'}
            </AppText>
          </View>
          <View style={[styles.line, styles.ends]}>
            <AppText size="note" tone="hint">{`官网价：¥${listPrice}`}</AppText>
            <AppText size="note" tone="hint">
              已有<AppText bold>{friends}</AppText>帮砍
            </AppText>
          </View>
        </View>
      </View>
      <AppText size="title" style={styles.sum}>
        已砍<AppText tone="accentText">{` ${cut} `}</AppText>元，还剩<AppText tone="accentText">{` ${left} `}</AppText>元
      </AppText>
      <View style={styles.track} accessibilityRole="progressbar">
        <View style={[styles.fill, { width: `${share * 100}%` }]} />
      </View>
      {status === BargainStatus.over ? null : (
        <View style={styles.buttons}>
          {status === BargainStatus.open && model.share.isInstalled ? (
            <PrimaryButton title="邀请好友砍一刀" style={styles.half} onPress={() => void model.share.open()} />
          ) : null}
          <PrimaryButton
            title="去支付"
            kind={status === BargainStatus.open && model.share.isInstalled ? 'second' : 'main'}
            style={styles.half}
            onPress={model.pay}
          />
        </View>
      )}
      {isOver ? (
        <Picture
          source={require('../../resource/imgs/ActivityOver.png') as number}
          accessibilityLabel="已结束"
          style={styles.stamp}
        />
      ) : null}
    </Card>
  );
});

/**
 * `stamp` lies over the card's corner outside the layout, so `besideStamp` keeps a long name from
 * running under it. `overflow: 'hidden'` on `track` clips the fill to the rounded ends. `half`
 * lets two buttons split the row evenly, while a single one takes the whole width.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row', gap: room.m },
  picture: { width: 88, height: 88, borderRadius: corner.inner },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  ends: { flexWrap: 'wrap', justifyContent: 'space-between' },
  sum: { marginTop: room.xl, textAlign: 'center' },
  track: { height: 10, marginTop: room.m, borderRadius: corner.round, overflow: 'hidden', backgroundColor: color.tint },
  fill: { height: '100%', borderRadius: corner.round, backgroundColor: color.accent },
  buttons: { flexDirection: 'row', gap: room.m, marginTop: room.l },
  half: { flex: 1, minWidth: 0, paddingHorizontal: 0 },
  besideStamp: { marginRight: 52 },
  stamp: { position: 'absolute', top: 0, right: 0, width: 64, height: 64 },
});
