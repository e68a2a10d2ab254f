/*
 * Draws the login form for a phone number with a password. Each field shows a value of
 * AccountLoginModel and reports typing back to it, so the model is the one holder of the input.
 * The keyboard's submit key in the password field and the button below call the same submit, and
 * so meet the same checks.
 */
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { AccountLoginModel } from './AccountLoginModel';
import { Field } from '../form/Field';
import { PasswordField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { TextLink } from '../form/TextLink';

export const AccountLoginScreen = defineScreen({
  model: (context) => new AccountLoginModel(context),
  // With coversBar the loading view lies over the bar as well, so the way back is out of reach
  // while a login runs.
  view: ({ model }) => (
    <FormPage busy={model.login.busy} coversBar bar={<NavBar title="Quilo欢迎你" lineColor={color.clear} />}>
      <Field
        icon="user"
        label="账号"
        placeholder="请填写手机号"
        keyboardType="numeric"
        autoComplete="tel"
        maxLength={11}
        value={model.phoneNumber}
        onChangeText={model.setPhoneNumber}
      />
      <PasswordField
        icon="lock"
        label="密码"
        placeholder="请填写密码"
        value={model.pwd}
        onChangeText={model.setPwd}
        onSubmitEditing={model.submit}
      />
      <View style={styles.links}>
        <TextLink title="验证码登录" onPress={model.byCode} />
        <TextLink title="忘记密码？" onPress={model.recover} />
      </View>
      <SubmitButton title="登录账号" onPress={model.submit} />
    </FormPage>
  ),
});

const styles = StyleSheet.create({
  links: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 4, marginBottom: 14, paddingHorizontal: 4 },
});
