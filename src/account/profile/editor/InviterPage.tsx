/*
 * Draws the form for another inviter and the question asked before anything is sent. The fields
 * write to the model, the button calls `submit`, and `asksToConfirm` opens the dialog. Only the
 * second answer leads to `confirm`; the first answer and closing the dialog both cancel and keep
 * what was typed.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { KeyboardScroll } from '../../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { FormRow } from '../../../components/forms/FormRow';
import { color, type } from '../../../components/kit/theme';
import { Question } from '../../../components/overlay/Question';
import { Dialog } from '../../../components/overlay/Sheet';
import { CodeRow } from '../../../components/sms/CodeRow';
import { Hint, pageStyles } from './editorParts';
import type { InviterChange } from './InviterChange';

export const InviterPage = observer(function InviterPage({ model }: { model: InviterChange }) {
  // Both objects are readonly on the model, so taking them out here is harmless: their changing
  // fields are still read during render, where the observer tracks them.
  const { sms, exit } = model;
  // The number is shown as text, not as a field, since it cannot be changed here. The question's
  // text stands in braces because a quoted JSX attribute would show `\n` as two characters instead
  // of breaking the line.
  return (
    <KeyboardScroll>
      <Card flush>
        <View style={styles.mobile}>
          <AppText style={styles.number}>{sms.phoneNumber}</AppText>
        </View>
        <CodeRow sms={sms} label={undefined} accessibilityLabel="验证码" maxLength={6} send="获取验证码" suffix="s" />
        <FormRow
          placeholder="请输入要更换的上级领导邀请码"
          accessibilityLabel="邀请码"
          maxLength={20}
          value={model.inviteCode}
          onChangeText={model.setInviteCode}
        />
      </Card>
      <Hint strong>注册5天内的用户只可更换上级一次,请谨慎操作</Hint>
      <PrimaryButton title="提交" busy={exit.busy} style={pageStyles.button} onPress={model.submit} />
      <Dialog visible={model.asksToConfirm} onClose={model.cancel}>
        <Question
          title="更换上级领导"
          text={'新注册5天内的用户只可更换上级一次\n请谨慎操作'}
          answers={[
            { title: '取消', quiet: true, onPress: model.cancel },
            { title: '确定', onPress: () => void model.confirm() },
          ]}
        />
      </Dialog>
    </KeyboardScroll>
  );
});

/**
 * `type.body` is spread first, so the weight and colour after it win.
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
  number: { ...type.body, fontWeight: '500', color: color.text },
});
