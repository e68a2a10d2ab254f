import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { FormRow } from '../../components/forms/FormRow';
import { fittedSize } from '../../components/kit/fittedSize';
import { width } from '../../components/kit/sizes';
import { room, type } from '../../components/kit/theme';
import { SmsCodeControl } from '../../components/sms/SmsCodeControl';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { DebitCardModel } from './DebitCardModel';

export const DebitCardScreen = defineScreen({
  model: (context) => new DebitCardModel(context),
  view: ({ model }) => {
    const { sms, fields } = model;
    const field = (name: keyof typeof fields) => ({
      value: fields[name],
      onChangeText: (text: string) => model.set(name, text),
      returnKeyType: 'done' as const,
    });
    return (
      <Page title="银行卡绑定">
        <View style={styles.body}>
          <KeyboardScroll>
            <Card flush>
              <FormRow label="持卡人姓名" placeholder="请输入持卡人姓名" {...field('name')} />
              <FormRow label="储蓄卡卡号" placeholder="请输入储蓄卡卡号" keyboardType="number-pad" {...field('cardNo')} />
              <FormRow
                label="银行预留手机"
                placeholder="请输入手机号"
                keyboardType="number-pad"
                style={{ fontSize: fittedSize('13800000000', width - 236, type.body.fontSize) }}
                value={sms.phoneNumber}
                onChangeText={sms.setPhoneNumber}
                rowStyle={styles.phone}
                trailing={<SmsCodeControl sms={sms} suffix="s" />}
              />
              <FormRow
                label="短信验证码"
                placeholder="请输入手机验证码"
                keyboardType="number-pad"
                value={sms.code}
                onChangeText={sms.setCode}
              />
              <FormRow label="开户行" placeholder="请输入开户行" {...field('bankName')} />
              <FormRow label="支行名称" placeholder="请输入支行名称" {...field('bankSub')} />
            </Card>
            <AppText size="note" tone="danger" style={styles.note}>
              *以上信息请正确填写，否则无法正常提现
            </AppText>
            <PrimaryButton title="确认绑定" style={styles.button} onPress={() => void model.bind()} />
          </KeyboardScroll>
          <LoadingView isShow={model.isFetching} />
        </View>
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  body: { flex: 1 },
  phone: { paddingRight: room.s },
  note: { marginHorizontal: room.l },
  button: { marginHorizontal: room.m, marginTop: room.l },
});
