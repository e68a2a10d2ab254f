import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { colors } from '../../components/kit/colors';
import { ContryCodeButton } from '../../components/sms/ContryCodeButton';
import { defineScreen } from '../../core/screen/defineScreen';
import { CodeField, PhoneField } from '../login/fields';
import { FormPage } from '../login/FormPage';
import { readMapId } from '../login/mapId';
import { BindPhoneNumberModel } from './bindPhoneNumberModel';
import { red, RedBar } from './RedBar';

export const BindPhoneNumberScreen = defineScreen({
  params: { mapId: readMapId },
  model: (context, { mapId }) => new BindPhoneNumberModel(context, mapId),
  view: ({ model }) => (
    <FormPage busy={model.isRequesting} bar={<RedBar title="绑定手机号" />}>
      <PhoneField sms={model.sms} leading={<ContryCodeButton sms={model.sms} />} />
      <CodeField sms={model.sms} sendColor={colors.text33} />
      <PrimaryButton title="绑定" color={red} style={styles.button} onPress={model.submit} />
    </FormPage>
  ),
});

const styles = StyleSheet.create({ button: { height: 50, borderRadius: 25, marginTop: 22 } });
