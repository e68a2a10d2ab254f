/*
 * Asks a new member for an invitation code or the inviter's phone number. The field writes into
 * InviterModel, whose submit checks the text and searches; a hit opens InviterDialog over the
 * form. The bar's arrow calls the model's goBack, so leaving can first warn and then log out.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { ActionBar } from '../../components/bars/ActionBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { Field } from '../form/Field';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { InviterDialog } from './InviterDialog';
import { InviterModel } from './InviterModel';
import { readMapId as readId } from './mapId';

export const InviterScreen = defineScreen({
  params: { ql_mid: readId },
  // A missing or unusable id arrives here as 0. The model then finds no login to undo, and the
  // first way back leaves the page without a warning.
  model: (context, { ql_mid }) => new InviterModel(context, ql_mid),
  view: ({ model }) => (
    <FormPage
      bar={
        <ActionBar title="填写邀请码" backgroundColor={color.card} borderBottomColor={color.clear} onBackPress={model.goBack} />
      }
    >
      <Picture source={require('../../resource/imgs/account/mark.png') as number} style={styles.logo} />
      <Field
        placeholder="请填写邀请码或邀请人手机号"
        keyboardType="numeric"
        maxLength={11}
        value={model.invitationCode}
        onChangeText={model.setInvitationCode}
        onSubmitEditing={model.submit}
      />
      <SubmitButton title="提交" busy={model.looking.busy} onPress={model.submit} />
      <InviterDialog model={model} />
    </FormPage>
  ),
});

const styles = StyleSheet.create({
  logo: { width: 62, height: 62, alignSelf: 'center', marginTop: 20, marginBottom: 44 },
});
