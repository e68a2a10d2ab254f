/*
 * Draws the dialog that SignModel opens through its `dialog` field. One frame and one picture
 * serve two bodies: the reward with its score and tomorrow's coins, or the words about upgrading.
 * The reward's button calls gotoShop, which may set `dialog` again, so the same dialog can pass
 * from the first body to the second without a new component.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { color, corner, room, type } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';
import type { SignModel } from './SignModel';

/** What signing in has brought, or the way to a card that lets the member spend it. */
export const SignDialog = observer(function SignDialog({ model }: { model: SignModel }) {
  // `closeDialog` is called apart from the model here, as `gotoShop` and `gotoUp` are below, so
  // these methods have to stay bound to their instance.
  const { dialog, score, info, closeDialog } = model;
  // Whatever is not 'reward', undefined included, picks the upgrade body; only `visible` tells
  // whether a dialog is wanted at all.
  const isReward = dialog === 'reward';
  return (
    <Dialog visible={dialog !== undefined} onClose={closeDialog} style={styles.dialog}>
      <Touch accessibilityLabel="关闭" hitSlop={8} style={styles.close} onPress={closeDialog}>
        <Icon name="x" size={18} tone="white" />
      </Touch>
      <View style={styles.card}>
        <Picture source={require('../../resource/imgs/member/rewardCard.png') as number} style={fill} />
        {isReward ? (
          <>
            <AppText size="title">
              今日获得Dovi币<AppText tone="price" style={type.large}>{`+${score}`}</AppText>
            </AppText>
            <PrimaryButton title="去使用" style={styles.button} onPress={model.gotoShop} />
            <AppText size="note" tone="hint">{`明日挖矿可获得+${info.value?.tomorrow ?? 0}`}</AppText>
          </>
        ) : (
          <>
            <AppText size="title" style={styles.words}>{`老板，购买精英卡会员\n就可以使用了哦！`}</AppText>
            <PrimaryButton title="立即升级" style={styles.button} onPress={model.gotoUp} />
          </>
        )}
      </View>
    </Dialog>
  );
});

/**
 * The card is 320 high and its content starts at 156, which leaves 164 for the words and the
 * button over the lower part of the picture.
 */
const styles = StyleSheet.create({
  dialog: { width: 280, backgroundColor: color.clear, overflow: 'visible' },
  close: {
    alignSelf: 'flex-end',
    padding: 6,
    marginBottom: room.m,
    borderRadius: corner.round,
    borderWidth: 1.5,
    borderColor: color.white,
  },
  card: { height: 320, paddingTop: 156, alignItems: 'center', gap: room.l },
  words: { textAlign: 'center' },
  button: { width: 200 },
});
