/*
 * Shows the model's card as a dialog, with a picture, title, note and one button chosen by the
 * kind of card. It is open as long as the model holds a card, and each way out ends in the model
 * clearing it. There is no open or closed state here that could disagree with the model.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { color, corner, room } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';
import type { LotteryModel } from './LotteryModel';
import type { Grid } from './prizeGrid';

/** How a draw has ended, or why there was none. */
export const ResultDialog = observer(function ResultDialog({ model, grid }: { model: LotteryModel; grid: Grid }) {
  // These are handed on as bare functions, so they have to work without the model in front of the
  // call. The invitation closes the card first and then opens the share sheet, so the two do not
  // lie over each other.
  const { card, closeCard, invite } = model;
  // After a miss the button just closes the card, and the next draw takes a new tap on the wheel.
  // After a win, or with no chances left, it invites friends.
  const isMissed = card?.kind === 'missed';
  // The content goes together with the card, since title, note and picture have nothing to read
  // without one.
  return (
    <Dialog visible={card !== undefined} onClose={closeCard} style={styles.bare}>
      {card ? (
        <>
          <View style={[styles.card, card.kind === 'won' ? styles.won : styles.high]}>
            <Picture source={grid.cards[card.kind]} placeholder={null} contentFit="fill" style={fill} />
            <AppText
              size="figure"
              tone={card.kind === 'won' ? 'accentText' : 'text'}
              numberOfLines={2}
              adjustsFontSizeToFit
              style={styles.words}
            >
              {card.title}
            </AppText>
            <AppText size="note" tone="soft" style={styles.words}>
              {card.note}
            </AppText>
            <PrimaryButton
              small
              title={isMissed ? '继续抽奖' : '分享好友'}
              style={styles.button}
              onPress={isMissed ? closeCard : invite}
            />
          </View>
          <Touch accessibilityLabel="关闭" style={styles.close} onPress={closeCard}>
            <Icon name="x" tone="white" />
          </Touch>
        </>
      ) : null}
    </Dialog>
  );
});

/**
 * The later style wins, so a missed or noChance card is 243 wide and 288 high, while a won card
 * keeps the 253 and is 188 high. The content is held to the bottom, leaving the upper part to the
 * picture.
 */
const styles = StyleSheet.create({
  bare: { width: 253, alignItems: 'center', borderRadius: 0, backgroundColor: 'transparent' },
  card: { width: 253, paddingHorizontal: room.l, paddingBottom: room.xl, justifyContent: 'flex-end', gap: room.xs },
  won: { height: 188 },
  high: { width: 243, height: 288 },
  words: { textAlign: 'center' },
  button: { alignSelf: 'center', marginTop: room.m },
  close: {
    width: 40,
    height: 40,
    marginTop: room.l,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corner.round,
    borderWidth: 1.5,
    borderColor: color.white,
  },
});
