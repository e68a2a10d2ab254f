import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { Field } from '../form/Field';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';

/** The first of two steps that only lead on: nothing typed here is kept or sent. */
export const ChangePwdScreen = defineScreen({
  model: ({ navigator }) => ({ next: () => navigator.push('settingPassword') }),
  view: ({ model }) => (
    <FormPage bar={<NavBar title="修改密码" lineColor={color.clear} />}>
      <Field placeholder="请输入手机号" keyboardType="numeric" autoComplete="tel" maxLength={11} />
      <Field
        placeholder="请输入短信验证码"
        keyboardType="numeric"
        maxLength={6}
        trailing={
          <Touch style={styles.send}>
            <AppText size="note" tone="accentText">
              发送验证码
            </AppText>
          </Touch>
        }
      />
      <SubmitButton title="下一步·设置密码" onPress={model.next} />
    </FormPage>
  ),
});

const styles = StyleSheet.create({ send: { marginLeft: 12 } });
