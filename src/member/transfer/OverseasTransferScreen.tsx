import { StyleSheet, View } from 'react-native';

import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color, room, type } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { OverseasTransferModel } from './OverseasTransferModel';

export const OverseasTransferScreen = defineScreen({
  model: (context) => new OverseasTransferModel(context),
  view: ({ model }) => (
    <LoadFrame loader={model.info} title="PayPal支付" backgroundColor={color.card}>
      {({ email, notes }) => (
        <>
          <KeyboardScroll contentContainerStyle={styles.content}>
            <AppText style={styles.label}>Quilopaypal收款地址</AppText>
            <View style={styles.row}>
              <View style={[styles.box, styles.account]}>
                <AppText numberOfLines={1} selectable style={styles.text}>
                  {email}
                </AppText>
              </View>
              <PrimaryButton kind="second" title="点击复制" style={styles.copy} onPress={() => void model.onCopyTap()} />
            </View>
            <AppText style={styles.label}>您的付款地址</AppText>
            <AppInput
              accessibilityLabel="您的付款地址"
              placeholder="请填写您的付款地址"
              value={model.textEmail}
              onChangeText={model.type}
              maxLength={25}
              autoCapitalize="none"
              keyboardType="email-address"
              returnKeyType="done"
              style={[styles.box, styles.text]}
            />
            <PrimaryButton title="提交" style={styles.submit} onPress={() => void model.submit()} />
            <AppText accessibilityRole="header" style={styles.heading}>
              付款说明
            </AppText>
            {notes.map((note, index) => (
              <AppText key={index} style={styles.note}>
                {note}
              </AppText>
            ))}
          </KeyboardScroll>
          <LoadingView isShow={model.saving.busy} />
        </>
      )}
    </LoadFrame>
  ),
});

const styles = StyleSheet.create({
  content: { padding: 16, paddingBottom: 32 },
  label: { ...type.body, marginTop: room.m, marginBottom: room.s, color: color.text },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  box: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: color.line,
    borderRadius: 8,
  },
  account: { flex: 1, backgroundColor: color.fill },
  text: { fontSize: type.body.fontSize, color: color.text },
  copy: { minWidth: 0 },
  submit: { marginTop: 28 },
  heading: { ...type.title, marginTop: room.xxl, color: color.text },
  note: { ...type.body, marginTop: room.s, color: color.soft },
});
