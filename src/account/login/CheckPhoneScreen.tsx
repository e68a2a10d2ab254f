/*
 * Draws the phone check before a card purchase. Both fields work on the model's one SmsCode, so
 * the code is sent to the number typed above it, and the submit key does the same as the button.
 */
import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { CheckPhoneModel } from './CheckPhoneModel';
import { CodeField, PhoneField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';

export const CheckPhoneScreen = defineScreen({
  model: (context) => new CheckPhoneModel(context),
  view: ({ model }) => (
    <FormPage busy={model.isRequesting} coversBar bar={<NavBar title="验证手机号" lineColor={color.clear} />}>
      <PhoneField sms={model.sms} />
      <CodeField sms={model.sms} idle="发送验证码" suffix="s" onSubmitEditing={model.submit} />
      <SubmitButton title="购买会员卡" onPress={model.submit} />
    </FormPage>
  ),
});
