/*
 * Lays out the form that ties a phone number to a WeChat login. The `mapId` is read from the route
 * params and passed to the model, and the two fields share the model's `sms`, which keeps the
 * number and the code together for the request.
 */
import { ActionBar } from '../../components/bars/ActionBar';
import { color } from '../../components/kit/theme';
import { ContryCodeButton } from '../../components/sms/ContryCodeButton';
import { defineScreen } from '../../core/screen/defineScreen';
import { CodeField, PhoneField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { readMapId } from '../login/mapId';
import { BindPhoneNumberModel } from './BindPhoneNumberModel';

export const BindPhoneNumberScreen = defineScreen({
  params: { mapId: readMapId },
  model: (context, { mapId }) => new BindPhoneNumberModel(context, mapId),
  // The keyboard's submit key and the button call the same `submit`, so its checks hold for both
  // ways in.
  view: ({ model }) => (
    <FormPage busy={model.isRequesting} bar={<ActionBar title="绑定手机号" borderBottomColor={color.clear} />}>
      <PhoneField sms={model.sms} leading={<ContryCodeButton sms={model.sms} />} />
      <CodeField sms={model.sms} onSubmitEditing={model.submit} />
      <SubmitButton title="绑定" onPress={model.submit} />
    </FormPage>
  ),
});
