import { observer } from 'mobx-react-lite';
import { Keyboard, StyleSheet, View } from 'react-native';

import { NavBar } from '../../../components/bars/NavBar';
import { AppText } from '../../../components/base/AppText';
import { KeyboardScroll } from '../../../components/base/KeyboardScroll';
import { Picture } from '../../../components/base/Picture';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Touch } from '../../../components/base/Touch';
import { FormRow } from '../../../components/forms/FormRow';
import { color } from '../../../components/kit/theme';
import { Dialog } from '../../../components/overlay/Sheet';
import { FullIndicator } from '../../../components/states/Indicators';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { nameText, RealNameModel } from './RealNameModel';

export const RealNameScreen = defineScreen({
  params: { idNumber: param.text() },
  model: (context, { idNumber }) => new RealNameModel(context, idNumber),
  view: ({ model }) => <RealNameView model={model} />,
});

/** A whole page, also for screens that put it in their own place. */
export const RealNameView = observer(function RealNameView({ model }: { model: RealNameModel }) {
  return (
    <View style={styles.page}>
      <NavBar title="实名认证" />
      {model.authStatus ? <Verified model={model} /> : <Form model={model} />}
      <FullIndicator isShow={model.isLoading} />
    </View>
  );
});

const Form = observer(function Form({ model }: { model: RealNameModel }) {
  const submit = () => {
    Keyboard.dismiss();
    void model.submit();
  };
  return (
    <KeyboardScroll>
      <View style={styles.card}>
        <FormRow
          label="姓名"
          placeholder="请输入本人真实姓名"
          returnKeyType="done"
          value={model.userName}
          onChangeText={model.setUserName}
        />
        <FormRow
          label="身份证号"
          placeholder="请输入本人身份证号码"
          returnKeyType="done"
          value={model.idNumber}
          onChangeText={model.setIdNumber}
        />
      </View>
      <PrimaryButton title="提交认证" style={styles.button} onPress={submit} />
      <AppText style={styles.note}>注：实名信息一经认证不可修改</AppText>
      <Dialog visible={model.isShowAlert} onClose={model.closeAlert}>
        <AppText style={styles.alertTitle}>提示</AppText>
        <AppText style={styles.alertText}>实名信息校验失败，请重新输入</AppText>
        <Touch style={styles.alertButton} onPress={model.closeAlert}>
          <AppText style={styles.alertLabel}>确定</AppText>
        </Touch>
      </Dialog>
    </KeyboardScroll>
  );
});

function Verified({ model }: { model: RealNameModel }) {
  return (
    <View style={styles.verified}>
      <Picture source={require('../../../resource/imgs/authSuccess.png') as number} style={styles.picture} />
      <AppText style={styles.success}>认证成功</AppText>
      <AppText style={styles.who}>{nameText(model.userName, model.idNumber)}</AppText>
      <PrimaryButton title="确定" style={styles.done} onPress={model.leave} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  card: { margin: 12, borderRadius: 12, overflow: 'hidden' },
  button: { marginTop: 20, marginHorizontal: 16 },
  note: { marginTop: 14, fontSize: 12, textAlign: 'center', color: color.hint },
  alertTitle: { marginTop: 22, fontSize: 17, fontWeight: '600', textAlign: 'center', color: color.text },
  alertText: { margin: 14, marginBottom: 24, fontSize: 14, textAlign: 'center', color: color.soft },
  alertButton: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  alertLabel: { fontSize: 16, color: color.accentText },
  verified: { flex: 1, alignItems: 'center', paddingTop: 70, backgroundColor: color.card },
  picture: { width: 162, height: 126 },
  success: { marginTop: 18, fontSize: 20, fontWeight: '600', color: color.text },
  who: { marginTop: 10, fontSize: 14, color: color.soft },
  done: { alignSelf: 'stretch', marginTop: 44, marginHorizontal: 40 },
});
