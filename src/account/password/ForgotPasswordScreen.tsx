/*
 * Lays out the form that sets a new password with a code sent by SMS. The model takes `type` from
 * the route and owns the title, the SMS state and the password, while the view only binds them.
 * The keyboard's submit key and the button both call `model.submit`, so both run the same checks.
 */
import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CodeField, PasswordField, PhoneField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { ForgotPasswordModel } from './ForgotPasswordModel';

export const ForgotPasswordScreen = defineScreen({
  params: { type: param.number() },
  // `type` decides the title and the request: 1 changes the logged-in member's password, 0 finds a
  // lost one.
  model: (context, params) => new ForgotPasswordModel(context, params),
  view: ({ model }) => (
    <FormPage busy={model.isRequesting} bar={<NavBar title={model.title} lineColor={color.clear} />}>
      <PhoneField sms={model.sms} />
      <CodeField sms={model.sms} idle="发送验证码" />
      <PasswordField
        placeholder="请输入新密码"
        autoComplete="new-password"
        maxLength={12}
        value={model.pwd}
        onChangeText={model.setPwd}
        onSubmitEditing={model.submit}
      />
      <SubmitButton title="修改密码" onPress={model.submit} />
    </FormPage>
  ),
});
