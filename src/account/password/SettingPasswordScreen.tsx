import { StyleSheet, View } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { NavBar } from '../../components/bars/NavBar';
import { colors } from '../../components/kit/colors';
import { defineScreen } from '../../core/screen/defineScreen';
import { PasswordField } from '../login/fields';
import { FormPage } from '../login/FormPage';

/** The second step of `changePwd`; its button has no action. */
export const SettingPasswordScreen = defineScreen({
  model: () => ({}),
  view: () => (
    <FormPage bar={<NavBar title="设置密码" lineColor={colors.transparent} />}>
      <PasswordField placeholder="设置6-12位数字，字母密码" autoComplete="new-password" maxLength={12} />
      <View style={styles.room} />
      <PrimaryButton title="完成·登录" style={styles.button} onPress={() => undefined} />
    </FormPage>
  ),
});

const styles = StyleSheet.create({ room: { flex: 1 }, button: { height: 50, borderRadius: 25 } });
