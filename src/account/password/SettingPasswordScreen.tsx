/*
 * Draws a password form without params or a model. The field gets no value and no change handler,
 * so the typed text, at most 12 characters, reaches no state of this screen.
 */
import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { PasswordField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';

/** The second step of `changePwd`; its button has no action. */
export const SettingPasswordScreen = defineScreen({
  view: () => (
    <FormPage bar={<NavBar title="设置密码" lineColor={color.clear} />}>
      <PasswordField placeholder="设置6-12位数字，字母密码" autoComplete="new-password" maxLength={12} />
      <SubmitButton title="完成·登录" onPress={() => undefined} />
    </FormPage>
  ),
});
