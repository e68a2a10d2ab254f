/*
 * Shows the invitation over a full-page ground, with buttons to save or share it. Until
 * `QrCodeModel` has a card, a `LoadFrame` takes the whole screen; after that `Invitation` takes
 * over. The view marked by `picture` is what `takeToImage` receives, which is why the title bar
 * and the buttons lie outside it.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { LightBar } from '../../components/bars/LightBar';
import { fill } from '../../components/kit/fill';
import { color, room } from '../../components/kit/theme';
import { ShareSheets } from '../../components/share/ShareSheets';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { InviteGround } from '../shared/InviteGround';
import { InvitationCard } from './InvitationCard';
import { QrCodeModel, type QrCard } from './QrCodeModel';

export const QrCodeScreen = defineScreen({
  model: (context) => new QrCodeModel(context),
  // The frame is there for the time without a card, so its content function has nothing to draw
  // and returns null.
  view: ({ model }) =>
    model.card.value ? (
      <Invitation card={model.card.value} model={model} />
    ) : (
      <LoadFrame loader={model.card} title="我的二维码">
        {() => null}
      </LoadFrame>
    ),
});

/**
 * Used twice, and the two must agree: as the height of the button row and as the room kept free
 * below the card. With a bottom inset of 34 the buttons reach from 34 to 110, and the card starts
 * at 110.
 */
const buttonsHeight = 76;

/**
 * An observer of its own, so that what it reads from the model while drawing also redraws it.
 */
const Invitation = observer(function Invitation({ card, model }: { card: QrCard; model: QrCodeModel }) {
  const { bottom } = useSafeAreaInsets();
  // Points at the native view to be captured. `collapsable={false}` on that view matters on
  // Android, where a view that only lays out its children may be dropped from the native tree and
  // leave nothing to point at.
  const picture = useRef<View>(null);
  return (
    <View style={[styles.page, { backgroundColor: card.groundColor ?? color.buy }]}>
      <View ref={picture} collapsable={false} style={fill}>
        <InviteGround source={card.ground} />
        <View style={[styles.card, { bottom: bottom + buttonsHeight }]}>
          <InvitationCard card={card} onCopy={() => void model.onCopyTap()} />
        </View>
      </View>
      <LightBar title="我的二维码" />
      <View style={[styles.buttons, { bottom }]}>
        <PrimaryButton title="保存至本地" style={styles.save} onPress={() => void model.takeToImage(picture)} />
        <PrimaryButton kind="cart" title="分享" onPress={() => void model.share.open()} />
      </View>
      <ShareSheets share={model.share} />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { position: 'absolute', left: room.xl, right: room.xl },
  buttons: {
    position: 'absolute',
    left: room.xl,
    right: room.xl,
    height: buttonsHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
  },
  save: { flex: 1 },
});
