import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { width } from '../../components/kit/sizes';
import { color, room } from '../../components/kit/theme';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { MallPage } from '../shared/MallPage';
import { px } from './px';

const title = '京东金条';

export function credit({ appStore, navigator, requireLogin }: ScreenContext) {
  /** Only card holders go on; others learn of the card first. */
  const forMembers = (go: () => void) => () => {
    if (!requireLogin()) return;
    if (appStore.isMember) go();
    else navigator.push('membershipCard');
  };
  return {
    openGuide: forMembers(() => navigator.push('WebPage', { name: title, url: settings.creditGuide })),
    upload: forMembers(() => navigator.push('UploadeImagePage')),
  };
}

/** A partner's consumer credit: how to get it, and where to hand in the proof. */
export const CreditScreen = defineScreen({
  model: credit,
  view: ({ model }) => (
    <MallPage title={title} ground={color.buy}>
      <Scroll flush>
        <Picture source={require('../../resource/imgs/mall/credit.png') as number} style={styles.picture} />
        <View style={styles.buttons}>
          <PrimaryButton kind="cart" title="立即申请" onPress={model.openGuide} />
          <PrimaryButton kind="second" title="上传截图" style={styles.upload} onPress={model.upload} />
        </View>
      </Scroll>
    </MallPage>
  ),
});

const styles = StyleSheet.create({
  picture: { width, height: px(1333) },
  buttons: { position: 'absolute', top: px(956), left: room.xxl, right: room.xxl, gap: room.l },
  /** On a coloured ground an outline only makes it look smaller. */
  upload: { borderWidth: 0 },
});
