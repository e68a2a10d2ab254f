/*
 * Lets a member bind a new phone number by country, number and code. `MobileChange` holds the
 * state, and the three inputs share its `sms`, so the code and the number stay together. A
 * successful `save` runs `refreshData` and closes the page.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { NavBar } from '../../components/bars/NavBar';
import { color, room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CodeField, PhoneField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { ContryRow } from '../register/ContryRow';
import { MobileChange } from './MobileChange';

export const ChangePhoneScreen = defineScreen({
  params: { refreshData: param.callback<() => void>() },
  // This page sends the dialling code as `sms.areaCode`, both when it asks for a code and when it
  // saves.
  model: (context, { refreshData }) => new MobileChange(context, { refreshData, areaCode: (sms) => sms.areaCode }),
  // `isRequesting` covers the page only while a request runs. `exit.busy` holds the button longer,
  // through the pause before the page closes.
  view: ({ model: { sms, exit, isRequesting, save } }) => (
    <FormPage busy={isRequesting} bar={<NavBar title="修改手机号" lineColor={color.clear} />}>
      <View style={styles.head}>
        <AppText size="figure">请输入新手机号</AppText>
        <AppText size="note" tone="hint">
          需要输入您要修改的新手机号并验证
        </AppText>
      </View>
      <ContryRow sms={sms} />
      <PhoneField sms={sms} accessibilityLabel="新手机号" placeholder="请输入新的手机号码" maxLength={undefined} />
      <CodeField sms={sms} accessibilityLabel="验证码" placeholder="请输入验证码" maxLength={undefined} suffix="s" />
      <SubmitButton title="确定" busy={exit.busy} onPress={() => void save()} />
    </FormPage>
  ),
});

const styles = StyleSheet.create({ head: { gap: room.xs, marginBottom: room.xl } });
