/*
 * Shows a found inviter's avatar and name over the form and asks the member to confirm them. The
 * dialog keeps no state of its own: InviterModel's search opens it by setting inviter, and cancel
 * or bind closes it by clearing that field. While the binding runs, both buttons are disabled and
 * the confirm button gains a spinner.
 */
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { pictures } from '../../components/kit/pictures';
import { color, type } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';
import type { InviterModel } from './InviterModel';

/** Shows who was found. Only its two buttons answer it. */
export const InviterDialog = observer(function InviterDialog({ model }: { model: InviterModel }) {
  // Both are read during render, so the observer follows them. inviter is undefined while the
  // dialog is closed, which is why the picture and the name below use optional access.
  const { inviter, binding } = model;
  return (
    <Dialog visible={inviter !== undefined} dim={0.45} style={styles.card}>
      <Picture source={inviter?.headimgurl} placeholder={pictures.defaultAvatar} style={styles.avatar} />
      <AppText numberOfLines={1} style={styles.name}>
        {inviter?.nickName}
      </AppText>
      <AppText style={styles.question}>确认您的推荐人</AppText>
      <View style={styles.buttons}>
        <Touch disabled={binding.busy} style={styles.button} onPress={model.cancel}>
          <AppText style={styles.cancel}>取消</AppText>
        </Touch>
        <Touch disabled={binding.busy} style={[styles.button, styles.right]} onPress={model.confirm}>
          {binding.busy ? <ActivityIndicator size="small" color={color.accentText} /> : null}
          <AppText style={styles.confirm}>确定</AppText>
        </Touch>
      </View>
    </Dialog>
  );
});

/**
 * The avatar is 60 high with a radius of 30, a full circle, and its margin of -30 lifts half of it
 * over the card's top. The card has to keep its overflow visible, or that half could be cut off.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', borderRadius: 16, overflow: 'visible' },
  avatar: { width: 60, height: 60, borderRadius: 30, marginTop: -30, borderWidth: 2, borderColor: color.white },
  name: { marginTop: 12, paddingHorizontal: 24, ...type.title, color: color.text },
  question: { marginTop: 8, marginBottom: 24, ...type.body, color: color.soft },
  buttons: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  button: { flex: 1, height: 50, flexDirection: 'row', gap: 6, alignItems: 'center', justifyContent: 'center' },
  right: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: color.line },
  cancel: { ...type.body, color: color.soft },
  confirm: { ...type.body, fontWeight: '600', color: color.accentText },
});
