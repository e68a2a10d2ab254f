/*
 * Lays out the form for binding a plastic card: card number, phone number, SMS code and a confirm
 * button. The fields hold no state of their own. Each shows a value from BindCardModel or its SMS
 * part and sends the typed text back there, and the button starts the model's checks and the
 * binding.
 */
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { FormRow } from '../../components/forms/FormRow';
import { room } from '../../components/kit/theme';
import { CodeRow } from '../../components/sms/CodeRow';
import { defineScreen } from '../../core/screen/defineScreen';
import { BindCardModel } from './BindCardModel';

export const BindCardScreen = defineScreen({
  model: (context) => new BindCardModel(context),
  view: ({ model }) => {
    // sms is one object for both the phone row and the code row, so the code belongs to the number
    // typed above it. binding.busy marks the button while a claim is under way.
    const { cardNum, sms, binding } = model;
    return (
      <Page title="实体卡绑定">
        <KeyboardScroll>
          <Card flush>
            <FormRow label="实体卡卡号" placeholder="请输入卡号" value={cardNum} onChangeText={model.setCardNum} />
            <FormRow
              label="手机号"
              placeholder="请输入手机号"
              keyboardType="phone-pad"
              value={sms.phoneNumber}
              onChangeText={sms.setPhoneNumber}
            />
            <CodeRow sms={sms} />
          </Card>
          <PrimaryButton
            title="确认绑定"
            busy={binding.busy}
            style={styles.button}
            onPress={() => void model.onBindCardPress()}
          />
        </KeyboardScroll>
      </Page>
    );
  },
});

const styles = StyleSheet.create({
  button: { margin: room.m },
});
