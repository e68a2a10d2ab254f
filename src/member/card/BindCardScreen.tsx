import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { FormRow } from '../../components/forms/FormRow';
import { color, room } from '../../components/kit/theme';
import { SmsCodeControl } from '../../components/sms/SmsCodeControl';
import { defineScreen } from '../../core/screen/defineScreen';
import { BindCardModel } from './BindCardModel';

export const BindCardScreen = defineScreen({
  model: (context) => new BindCardModel(context),
  view: ({ model }) => {
    const { cardNum, sms, binding } = model;
    return (
      <View style={styles.page}>
        <NavBar title="实体卡绑定" />
        <KeyboardScroll contentContainerStyle={styles.form}>
          <Card flush>
            <FormRow label="实体卡卡号" placeholder="请输入卡号" value={cardNum} onChangeText={model.setCardNum} />
            <FormRow
              label="手机号"
              placeholder="请输入手机号"
              keyboardType="phone-pad"
              value={sms.phoneNumber}
              onChangeText={sms.setPhoneNumber}
            />
            <FormRow
              label="验证码"
              placeholder="请输入验证码"
              keyboardType="number-pad"
              value={sms.code}
              onChangeText={sms.setCode}
              trailing={<SmsCodeControl sms={sms} idle="发送验证码" />}
            />
          </Card>
          <PrimaryButton title="确认绑定" busy={binding.busy} style={styles.button} onPress={() => void model.onBindCardPress()} />
        </KeyboardScroll>
      </View>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  form: { paddingVertical: room.m },
  button: { margin: room.m },
});
