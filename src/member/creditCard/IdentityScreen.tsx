/*
 * Draws the identity form and binds it to `IdentityModel`. Name and card number use `Field`, which
 * writes straight into the record. The date and the mobile use plain rows, because their input has
 * to pass through the model's setters.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { CheckMark } from '../../components/forms/CheckMark';
import { FormRow } from '../../components/forms/FormRow';
import { room } from '../../components/kit/theme';
import { CodeRow } from '../../components/sms/CodeRow';
import { defineScreen } from '../../core/screen/defineScreen';
import { Field } from './Field';
import { IdentityModel } from './IdentityModel';
import { WizardPage } from './WizardPage';

export const IdentityScreen = defineScreen({
  // Takes no params, unlike the pages after it: the record is created by this model and handed on
  // from here.
  model: (context) => new IdentityModel(context),
  view: ({ model }) => {
    // `fill` replaces `form` with a new object, so the form is read through `application` at each
    // render and not kept aside.
    const { application, sms, isForEver } = model;
    // The date input is blank while 长期有效 is ticked. Typing into it then replaces the stored words,
    // which unticks the box without another step. The button is busy while the code is being
    // verified.
    return (
      <WizardPage next={{ onPress: () => void model.next(), busy: model.checking.busy }}>
        <Card flush title="基本信息">
          <Field of={application} field="name" label="姓名" />
          <Field of={application} field="cardNo" label="身份证号" />
          <FormRow
            label="证件有效期"
            placeholder="yyyy-mm-dd"
            returnKeyType="done"
            value={model.cardDateText}
            onChangeText={model.setCardDate}
            trailing={
              <Touch
                accessibilityRole="checkbox"
                aria-checked={isForEver}
                hitSlop={12}
                style={styles.choice}
                onPress={model.toggleForEver}
              >
                <CheckMark checked={isForEver} />
                <AppText size="note">长期有效</AppText>
              </Touch>
            }
          />
          <FormRow
            label="手机号"
            placeholder="请输入手机号"
            keyboardType="number-pad"
            maxLength={11}
            value={application.form.mobile}
            onChangeText={model.setMobile}
          />
          <CodeRow sms={sms} maxLength={11} send="发送" suffix="s" />
        </Card>
      </WizardPage>
    );
  },
});

const styles = StyleSheet.create({ choice: { flexDirection: 'row', alignItems: 'center', gap: room.xs } });
