/*
 * Explains in a dialog how to come by an invitation code and offers to ring the hotline from the
 * settings. The caller holds the open state, so both the cross and the call button report through
 * `onClose`.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';
import { settings } from '../../core/env/settings';
import { callPhone } from '../../platform/openUrl/openUrl';

/** Where to get an invitation code. */
export function InviteHelpDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  // The dialog is told to close before the call starts, so it is not left open behind the dialler.
  // Nothing waits for the call's result.
  const call = () => {
    onClose();
    void callPhone(settings.serviceHotline);
  };
  return (
    <Dialog visible={visible} onClose={onClose} style={styles.card}>
      <Touch accessibilityLabel="关闭" style={styles.close} onPress={onClose}>
        <Icon name="x" tone="hint" />
      </Touch>
      <View style={styles.body}>
        <AppText style={styles.title}>如何获取邀请码：</AppText>
        <AppText style={styles.text}>{'1. 请联系您推荐人，获取推荐人的邀请码\n2. 如果无推荐人，您可以拨打400电话获取'}</AppText>
        <PrimaryButton title={`拨打：${settings.serviceHotline}`} onPress={call} />
      </View>
    </Dialog>
  );
}

/**
 * `close` is taken out of the layout and raised by `zIndex`, because the body comes later in the
 * tree and would otherwise lie over it and take its presses.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  close: { position: 'absolute', top: 2, right: 2, padding: 12, zIndex: 1 },
  body: { padding: 22, paddingTop: 26 },
  title: { ...type.title, color: color.text },
  text: { marginTop: 14, marginBottom: 24, ...type.body, color: color.soft },
});
