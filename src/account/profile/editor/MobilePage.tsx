/*
 * Draws the form that binds another number: the fields write number and code into `sms`, and the
 * button calls `save`, which closes the page once the server accepts.
 */
import { observer } from 'mobx-react-lite';

import { AppText } from '../../../components/base/AppText';
import { KeyboardScroll } from '../../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { FormRow } from '../../../components/forms/FormRow';
import { CodeRow } from '../../../components/sms/CodeRow';
import { settings } from '../../../core/env/settings';
import type { MobileChange } from '../MobileChange';
import { closer, Hint, pageStyles } from './editorParts';

export const MobilePage = observer(function MobilePage({ model }: { model: MobileChange }) {
  // `exit.busy` keeps the button held through the two seconds between a saved change and the
  // closing of the page.
  const { sms, exit } = model;
  // The number field gets no `value`, so it keeps its own text and only reports changes. Binding
  // it to `sms.phoneNumber` would fill in the present number.
  return (
    <KeyboardScroll>
      <Hint strong>提示:手机号是我们联系您的主要方式,请谨慎填写</Hint>
      {/* Starts empty, though until something is typed the bound number counts. */}
      <Card flush>
        <FormRow label="新手机号" placeholder="请填写新的手机号" onChangeText={sms.setPhoneNumber} style={closer} />
        <CodeRow sms={sms} placeholder="请填写短信验证码" suffix="s" style={closer} />
      </Card>
      <PrimaryButton title="保存" busy={exit.busy} style={pageStyles.button} onPress={() => void model.save()} />
      <Hint>
        提示:如果您的手机号已经使用,且号码确认无误,请拨打客服热线:
        <AppText style={pageStyles.strong}>{settings.serviceHotline}</AppText>
      </Hint>
    </KeyboardScroll>
  );
});
