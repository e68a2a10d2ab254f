import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { NavBar } from '../../components/bars/NavBar';
import { colors } from '../../components/kit/colors';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CodeField, PasswordField, PhoneField } from '../login/fields';
import { FormPage } from '../login/FormPage';
import { ForgotPasswordModel } from './forgotPasswordModel';

export const ForgotPasswordScreen = defineScreen({
  params: { type: param.number() },
  model: (context, params) => new ForgotPasswordModel(context, params),
  view: ({ model }) => (
    <FormPage busy={model.isRequesting} bar={<NavBar title={model.title} lineColor={colors.transparent} />}>
      <PhoneField sms={model.sms} />
      <CodeField sms={model.sms} idle="发送验证码" sendColor={colors.text33} />
      <PasswordField
        placeholder="请输入新密码"
        autoComplete="new-password"
        maxLength={12}
        value={model.pwd}
        onChangeText={model.setPwd}
      />
      <PrimaryButton title="修改密码" style={styles.button} onPress={model.submit} />
    </FormPage>
  ),
});

const styles = StyleSheet.create({ button: { height: 50, borderRadius: 25, marginTop: 22 } });
