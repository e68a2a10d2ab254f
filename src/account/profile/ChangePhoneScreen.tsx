import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { AppInput } from '../../components/base/AppInput';
import { color } from '../../components/kit/theme';
import type { SmsCode } from '../../components/sms/SmsCode';
import { useContryChoice } from '../../components/sms/useContryChoice';
import { SmsCodeControl } from '../../components/sms/SmsCodeControl';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { MobileChange } from './MobileChange';

export const ChangePhoneScreen = defineScreen({
  params: { refreshData: param.callback<() => void>() },
  model: (context, { refreshData }) => new MobileChange(context, { refreshData, areaCode: (sms) => sms.areaCode }),
  view: ({ model: { sms, exit, isRequesting, save } }) => (
    <View style={styles.page}>
      <NavBar title="修改手机号" />
      <View style={styles.page}>
        <KeyboardScroll contentContainerStyle={styles.content}>
          <AppText style={styles.heading}>请输入新手机号</AppText>
          <AppText style={styles.note}>需要输入您要修改的新手机号并验证</AppText>
          <Contry sms={sms} />
          <View style={styles.row}>
            <AppText style={styles.text}>{sms.contryCode}</AppText>
            <View style={styles.divider} />
            <AppInput
              accessibilityLabel="新手机号"
              placeholder="请输入新的手机号码"
              returnKeyType="done"
              value={sms.phoneNumber}
              onChangeText={sms.setPhoneNumber}
              style={styles.input}
            />
          </View>
          <View style={styles.row}>
            <AppText style={styles.text}>验证码</AppText>
            <AppInput
              accessibilityLabel="验证码"
              placeholder="请输入验证码"
              returnKeyType="done"
              value={sms.code}
              onChangeText={sms.setCode}
              style={[styles.input, styles.code]}
            />
            <SmsCodeControl sms={sms} suffix="s" />
          </View>
          <PrimaryButton title="确定" busy={exit.busy} style={styles.button} onPress={() => void save()} />
        </KeyboardScroll>
        <LoadingView isShow={isRequesting()} />
      </View>
    </View>
  ),
});

const Contry = observer(function Contry({ sms }: { sms: SmsCode }) {
  const choose = useContryChoice(sms);
  return (
    <Touch style={styles.country} onPress={choose}>
      <AppText style={styles.text}>{sms.contry}</AppText>
      <Picture source={require('../../resource/imgs/arrow_small.png') as number} style={styles.arrow} />
    </Touch>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  content: { paddingHorizontal: 28, paddingTop: 32, paddingBottom: 30 },
  heading: { fontSize: 24, lineHeight: 32, fontWeight: '600', color: color.text },
  note: { marginTop: 8, marginBottom: 26, fontSize: 13, color: color.hint },
  country: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', height: 40 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  text: { fontSize: 16, lineHeight: 22, color: color.text },
  arrow: { width: 6, height: 10, marginLeft: 8 },
  divider: { width: StyleSheet.hairlineWidth, height: 18, marginHorizontal: 14, backgroundColor: color.off },
  input: { flex: 1, fontSize: 16 },
  code: { marginLeft: 20 },
  button: { marginTop: 40 },
});
