/*
 * Draws the password registration form over a RegisterModel. Each field shows a value of the model
 * and reports changes to it, and both the button and the keyboard's submit key in the password
 * field lead to the same `submit`, so its checks hold for either way.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { IMAGE_LOGIN } from '../../core/env/editions';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { CodeField, PasswordField, PhoneField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { InviteCodeField } from './InviteCodeField';
import { RegisterModel } from './RegisterModel';

export const RegisterScreen = defineScreen({
  // The route has no parameters, so the context is all that the model needs.
  model: (context) => new RegisterModel(context),
  // The password's `maxLength` of 12 matches the upper limit named in its placeholder; the lower
  // limit cannot be held while typing and is left to the model's check on submit.
  view: ({ model }) => (
    <FormPage
      busy={model.isRequesting}
      bar={<NavBar title="注册Quilo" lineColor={color.clear} leftElment={null} rightElment={<CloseButton />} />}
    >
      <Picture source={IMAGE_LOGIN()} contentFit="contain" style={styles.logo} />
      <InviteCodeField value={model.invitationCode} onChangeText={model.setInvitationCode} />
      <PhoneField sms={model.sms} placeholder="填写手机号" keyboardType="default" />
      <CodeField sms={model.sms} idle="发送验证码" suffix="s" />
      <PasswordField
        placeholder="设置6-12位数字，字母密码"
        autoComplete="new-password"
        maxLength={12}
        value={model.pwd}
        onChangeText={model.setPwd}
        onSubmitEditing={model.submit}
      />
      <SubmitButton title="完成·注册" onPress={model.submit} />
    </FormPage>
  ),
});

/**
 * A component of its own, because `useNavigator` is a hook and may only be called while a
 * component renders. It closes just this page, whereas a finished registration closes two.
 */
function CloseButton() {
  const navigator = useNavigator();
  return (
    <Touch accessibilityLabel="关闭" style={styles.close} onPress={() => navigator.pop()}>
      <Icon name="x" tone="hint" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  logo: { width: 90, height: 101, alignSelf: 'center', marginBottom: 32 },
  close: { padding: 13, marginRight: 5 },
});
