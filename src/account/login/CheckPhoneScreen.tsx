import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { NavBar } from '../../components/bars/NavBar';
import { colors } from '../../components/kit/colors';
import { defineScreen } from '../../core/screen/defineScreen';
import { CheckPhoneModel } from './checkPhoneModel';
import { CodeField, PhoneField } from './fields';
import { FormPage } from './FormPage';

export const CheckPhoneScreen = defineScreen({
  model: (context) => new CheckPhoneModel(context),
  view: ({ model }) => (
    <FormPage busy={model.isRequesting} coversBar bar={<NavBar title="验证手机号" lineColor={colors.transparent} />}>
      <PhoneField sms={model.sms} />
      <CodeField sms={model.sms} idle="发送验证码" suffix="s" />
      <PrimaryButton title="购买会员卡" style={styles.button} onPress={model.submit} />
    </FormPage>
  ),
});

const styles = StyleSheet.create({ button: { height: 50, borderRadius: 25, marginTop: 22 } });
