/*
 * Draws the form for binding a phone number over a WeChatBindPhoneModel, which gets the route's
 * `type` and `mapId`.
 */
import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CodeField, PhoneField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { readMapId } from '../login/mapId';
import { InviteCodeField } from './InviteCodeField';
import { WeChatBindPhoneModel } from './WeChatBindPhoneModel';

/**
 * `readMapId` stands in the place of a `param` reader, so the model receives a MapId and not the
 * raw route value.
 */
export const WeChatBindPhoneScreen = defineScreen({
  params: { type: param.number(), mapId: readMapId },
  model: (context, params) => new WeChatBindPhoneModel(context, params),
  // The check runs on leaving the phone field, not on each digit, so the invitation field comes or
  // goes only then.
  view: ({ model }) => (
    <FormPage busy={model.isRequesting} coversBar bar={<NavBar title="绑定手机号" lineColor={color.clear} />}>
      <PhoneField sms={model.sms} onBlur={model.checkUser} />
      <CodeField sms={model.sms} idle="发送验证码" suffix="s" />
      {model.asksInvitation ? <InviteCodeField value={model.inviteCode} onChangeText={model.setInviteCode} /> : null}
      <SubmitButton title="绑定" onPress={model.submit} />
    </FormPage>
  ),
});
