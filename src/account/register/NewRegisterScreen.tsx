/*
 * Lays out the registration form over a NewRegisterModel built from the route's parameters. The
 * view keeps no state: fields and buttons call the model's methods, and what these change comes
 * back through the next render. Leaving the phone field can therefore swap the header picture,
 * hide the invitation field and fill the steward panel without any code here.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { NavBar } from '../../components/bars/NavBar';
import { CheckMark } from '../../components/forms/CheckMark';
import { width } from '../../components/kit/sizes';
import { color, room, type } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { AgreementLink } from '../login/agreement/AgreementLink';
import { Field } from '../form/Field';
import { CodeField, PhoneField } from '../form/fields';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { TextLink } from '../form/TextLink';
import { ContryRow } from './ContryRow';
import { NewRegisterModel } from './NewRegisterModel';
import { StewardPanel } from './StewardPanel';

/**
 * The parameters are read and given types before the model sees them. The form looks the same for
 * each `type`, as only the model's `submit` tells them apart.
 */
export const NewRegisterScreen = defineScreen({
  params: { type: param.number(), mapId: param.text(), popNumber: param.number(2) },
  model: (context, params) => new NewRegisterModel(context, params),
  view: NewRegisterView,
});

/**
 * A function declaration is hoisted, which is why the screen definition above can already name it.
 */
function NewRegisterView({ model }: { model: NewRegisterModel }) {
  const { sms } = model;
  // Covers the sending of the form only, not that of the SMS code.
  const { busy } = model.registering;
  return (
    <FormPage busy={busy} bar={<NavBar title="注册" lineColor={color.clear} />}>
      <Picture source={model.picture} placeholder={null} style={styles.header} />
      <AppText style={styles.greeting}>您好，您距离领取奖品就差一步哦！</AppText>
      <ContryRow sms={sms} />
      <PhoneField sms={sms} placeholder="请输入正确的手机号码" maxLength={undefined} onBlur={model.leavePhone} />
      <CodeField sms={sms} placeholder="请输入验证码" maxLength={undefined} idle="发送验证码" />
      {model.isMember ? null : (
        <Field
          placeholder="邀请码(选填)"
          value={model.invitationCode}
          onChangeText={model.setInvitationCode}
          onBlur={model.leaveInvitationCode}
        />
      )}
      <StewardPanel steward={model.steward} />
      <SubmitButton title="注册账号" onPress={model.submit} />
      <View style={styles.row}>
        <TextLink title="已有账号登录" onPress={model.logIn} />
      </View>
      <View style={styles.row}>
        <Touch
          accessibilityRole="checkbox"
          accessibilityLabel="同意服务协议"
          aria-checked={model.isAgree}
          style={styles.agree}
          onPress={model.toggleAgree}
        >
          <CheckMark checked={model.isAgree} />
          <AppText style={styles.note}>同意</AppText>
        </Touch>
        <AgreementLink ink={color.accentText} />
      </View>
    </FormPage>
  );
}

/**
 * The header's negative margins pull it out by `room.xl` at the top and both sides, so it can span
 * the full `width`; at a width of 375 it is 174 high. `agree` is 44 high to be easy to hit, but
 * its margins of -12 above and below let it take up only 20 in the row.
 */
const styles = StyleSheet.create({
  header: { width, height: width * 0.464, marginHorizontal: -room.xl, marginTop: -room.xl, backgroundColor: color.page },
  greeting: { marginVertical: 18, ...type.body, fontWeight: '600', textAlign: 'center', color: color.text },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: room.xl },
  agree: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 44, marginVertical: -12, paddingLeft: 12 },
  note: { ...type.body, color: color.soft },
});
