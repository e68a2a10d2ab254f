/*
 * Draws the phone login, whose fields, title and links all follow the mode held by CodeLoginModel.
 * The links at the bottom call switchTo, which changes the mode in place instead of opening
 * another page. The number stays in the shared SmsCode while the fields under it come and go.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { ActionBar } from '../../components/bars/ActionBar';
import { color } from '../../components/kit/theme';
import { ContryCodeButton } from '../../components/sms/ContryCodeButton';
import { IMAGE_LOGIN } from '../../core/env/editions';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CodeLoginMode, CodeLoginModel } from './CodeLoginModel';
import { CodeField, PasswordField, PhoneField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { readMapId } from './mapId';
import { TextLink } from '../form/TextLink';

export const CodeLoginScreen = defineScreen({
  params: { type: param.number(), mapId: readMapId },
  model: (context, params) => new CodeLoginModel(context, params),
  view: CodeLoginView,
});

/**
 * The model's setPhoneNumber replaces the default handler of PhoneField, because it also updates
 * the colour of the send button. When a password field follows, the submit key of the code field
 * does nothing here, and the one in the password field submits. A password outside password mode
 * is a newly set one, so autofill is told new-password.
 */
function CodeLoginView({ model }: { model: CodeLoginModel }) {
  const { sms, type } = model;
  return (
    <FormPage
      busy={model.isRequesting}
      bar={<ActionBar title={model.title} backgroundColor={color.card} borderBottomColor={color.clear} />}
    >
      <Picture source={IMAGE_LOGIN()} contentFit="contain" style={styles.logo} />
      <PhoneField sms={sms} leading={<ContryCodeButton sms={sms} />} onChangeText={model.setPhoneNumber} />
      {model.asksCode ? (
        <CodeField
          sms={sms}
          placeholder="请输入验证码"
          sendColor={model.isReadyToSend ? color.accentText : color.hint}
          onSubmitEditing={model.asksPassword ? undefined : model.submit}
        />
      ) : null}
      {model.asksPassword ? (
        <PasswordField
          placeholder="请输入6～12位数字密码"
          autoComplete={type === CodeLoginMode.password ? 'current-password' : 'new-password'}
          value={model.password}
          onChangeText={model.setPassword}
          onSubmitEditing={model.submit}
        />
      ) : null}
      <SubmitButton title={type === CodeLoginMode.recover ? '找回密码' : '登录'} onPress={model.submit} />
      <Links type={type} onSwitch={model.switchTo} />
    </FormPage>
  );
}

/**
 * Password mode offers the code login and the recovery, while code and recover modes offer the way
 * back to the password.
 */
function Links({ type, onSwitch }: { type: number; onSwitch: (type: number) => void }) {
  if (type === CodeLoginMode.password) {
    return (
      <View style={styles.links}>
        <TextLink title="手机号登录" onPress={() => onSwitch(CodeLoginMode.code)} />
        <TextLink title="忘记密码？" onPress={() => onSwitch(CodeLoginMode.recover)} />
      </View>
    );
  }
  // Binding a phone has no alternative to switch to, so it shows no links; an unknown type is
  // treated the same.
  if (type !== CodeLoginMode.code && type !== CodeLoginMode.recover) return null;
  return (
    <View style={[styles.links, styles.single]}>
      <TextLink title="账号密码登录" onPress={() => onSwitch(CodeLoginMode.password)} />
    </View>
  );
}

/**
 * The single style follows links in the array, so its centring replaces the space-between when
 * there is just one link.
 */
const styles = StyleSheet.create({
  logo: { width: 90, height: 101, alignSelf: 'center', marginTop: 12, marginBottom: 40 },
  links: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 22, paddingHorizontal: 4 },
  single: { justifyContent: 'center' },
});
