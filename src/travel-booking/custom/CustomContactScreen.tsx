/*
 * Collects the contact details for a made-to-order journey and takes the payment for its plan. The
 * wishes typed on the first page arrive as route parameters and go into a CustomContactModel,
 * which also holds the contact details and the payment. The fields read from that model and write
 * back to it with each change. The foot button calls submit, the pay sheet is visible while
 * isShowDialog is true, and the button of the sheet calls pay.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, type TextInputProps } from 'react-native';

import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { FormRow } from '../../components/forms/FormRow';
import { room, type } from '../../components/kit/theme';
import { nativePayWays } from '../../components/pay/NativePayWays';
import { PaySheet } from '../../components/pay/PaySheet';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CustomContactModel } from './CustomContactModel';

/**
 * Serves both as the limit of the input and as the second number of the counter below it, so the
 * two can't drift apart.
 */
const mostRemarks = 100;

export const CustomContactScreen = defineScreen({
  params: {
    type: param.number(1),
    leavecity: param.text(),
    aimcity: param.text(),
    starttime: param.text(),
    endtime: param.text(),
    adjusttime: param.number(),
    adultnum: param.text(),
    // The first page sends the number 0 for a count that was not touched and a string for one that
    // was, even an empty one. A string passes unchanged, so '' stays '' and '2' stays '2';
    // whatever else arrives becomes 0.
    childnum: (value: unknown) => (typeof value === 'string' ? value : 0),
    budget: param.text(),
    adjustbudget: param.number(),
  },
  model: (context, params) => new CustomContactModel(context, params),
  // A fault changes the look of the foot button but does not disable it, because pressing it is
  // how the user learns what is missing. The company name has a row just for company tours, and
  // submit asks for it there.
  view: ({ model }) => {
    const { payment, contact, fault } = model;
    return (
      <Page title="定制游">
        <KeyboardScroll>
          <Card flush title="联系人信息">
            {model.isForCompany ? <Field model={model} field="enterprise_name" placeholder="企业名称" /> : null}
            <Field model={model} field="contacts" placeholder="联系人姓名" />
            <Field model={model} field="mobile" placeholder="联系电话" keyboardType="phone-pad" />
            <Field
              model={model}
              field="email"
              placeholder="电子邮箱(非必填)"
              keyboardType="email-address"
              autoCapitalize="none"
            />
          </Card>
          <Card title="更多服务">
            <AppInput
              multiline
              submitBehavior="blurAndSubmit"
              maxLength={mostRemarks}
              accessibilityLabel="更多服务"
              placeholder="选填，您可以在此输入一些个性需求，如需要接车服务，对行程的期许等......"
              value={contact.remarks}
              style={[type.body, styles.remarks]}
              onChangeText={(text) => model.type('remarks', text)}
            />
            <AppText size="note" tone="hint" style={styles.count}>{`${contact.remarks.length}/${mostRemarks}`}</AppText>
          </Card>
          <AppText size="note" tone="hint" style={styles.note}>
            说明：支付9.9元方案费后获得20Mirel币，9.9元不予退款
          </AppText>
        </KeyboardScroll>
        <PageFoot>
          <PrimaryButton title="9.9元 获取方案" kind={fault ? 'quiet' : 'main'} busy={payment.busy} onPress={model.submit} />
        </PageFoot>
        <PaySheet
          visible={model.isShowDialog}
          title="选择支付方式"
          button="去支付"
          ways={nativePayWays()}
          selected={payment.currentPayWay}
          onSelect={payment.changePayWay}
          onPay={() => void model.pay()}
          onClose={model.closeDialog}
        />
        <LoadingView isShow={payment.isRequesting} />
      </Page>
    );
  },
});

/**
 * The field name is bound to the keys of the model's contact, so a misspelt or removed key fails
 * at compile time. The remaining props are those of a text input and pass through to the row.
 */
type FieldProps = { model: CustomContactModel; field: keyof CustomContactModel['contact'] } & TextInputProps;

const Field = observer(function Field({ model, field, ...input }: FieldProps) {
  // The value and the change handler stand after the spread, so a caller can't replace them by
  // accident and cut the row off from the model.
  return <FormRow {...input} value={model.contact[field]} onChangeText={(text) => model.type(field, text)} />;
});

const styles = StyleSheet.create({
  remarks: { minHeight: 96, textAlignVertical: 'top' },
  count: { textAlign: 'right' },
  note: { paddingHorizontal: room.l, paddingBottom: room.l },
});
