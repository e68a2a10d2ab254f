/*
 * Draws a form for an SMS code and an invitation code, with a dialog between the submit button and
 * the request. The view keeps no state of its own: the fields show what `sms` and the model hold
 * and report each change back. `modalLeader` decides whether the dialog is open, and both its
 * first button and `onClose` call `cancel`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { FormRow } from '../../../components/forms/FormRow';
import { color } from '../../../components/kit/theme';
import { Dialog } from '../../../components/overlay/Sheet';
import { SmsCodeControl } from '../../../components/sms/SmsCodeControl';
import { EditorPage, pageStyles } from './EditorPage';
import type { LeaderChange } from './LeaderChange';

export const LeaderPage = observer(function LeaderPage({ model }: { model: LeaderChange }) {
  // The code field and the button beside it work on the same `sms`, so a code is requested and
  // typed in one place.
  const { sms, exit } = model;
  // The numeric setting only picks the keyboard, so pasted letters still reach `setCode`. The
  // limits of 6 and 20 characters cap the input; text that is too short has to be caught by the
  // model.
  return (
    <EditorPage>
      <View style={styles.mobile}>
        <AppText style={styles.number}>{sms.phoneNumber}</AppText>
      </View>
      <FormRow
        placeholder="请输入验证码"
        accessibilityLabel="验证码"
        maxLength={6}
        keyboardType="numeric"
        value={sms.code}
        onChangeText={sms.setCode}
        trailing={<SmsCodeControl sms={sms} idle="获取验证码" suffix="s" />}
      />
      <FormRow
        placeholder="请输入要更换的上级领导邀请码"
        accessibilityLabel="邀请码"
        maxLength={20}
        value={model.inviteCode}
        onChangeText={model.setInviteCode}
      />
      <AppText style={styles.warning}>注册5天内的用户只可更换上级一次,请谨慎操作</AppText>
      <PrimaryButton title="提交" busy={exit.busy} style={pageStyles.button} onPress={model.onBotton} />
      <Dialog visible={model.modalLeader} onClose={model.cancel}>
        <View style={styles.dialog}>
          <AppText style={styles.title}>更换上级领导</AppText>
          <AppText style={styles.text}>新注册5天内的用户只可更换上级一次</AppText>
          <AppText style={[styles.text, styles.red]}>请谨慎操作</AppText>
          <View style={styles.buttons}>
            <PrimaryButton kind="second" title="取消" style={styles.button} onPress={model.cancel} />
            <PrimaryButton title="确定" style={styles.button} onPress={() => void model.onConfirmLeader()} />
          </View>
        </View>
      </Dialog>
    </EditorPage>
  );
});

/**
 * The dialog centres its children, which would shrink the button row to its contents. `alignSelf:
 * 'stretch'` gives the row the full width, and `flex: 1` then splits it evenly, less the gap of
 * 12.
 */
const styles = StyleSheet.create({
  mobile: {
    minHeight: 52,
    paddingHorizontal: 16,
    justifyContent: 'center',
    backgroundColor: color.card,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  number: { fontSize: 16, fontWeight: '500', color: color.text },
  warning: { marginHorizontal: 16, marginTop: 10, fontSize: 12, lineHeight: 18, color: color.accentText },
  dialog: { padding: 22, alignItems: 'center' },
  title: { marginBottom: 12, fontSize: 17, fontWeight: '600', color: color.text },
  text: { fontSize: 14, lineHeight: 22, color: color.soft, textAlign: 'center' },
  red: { color: color.accentText },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 22 },
  button: { flex: 1, height: 42 },
});
