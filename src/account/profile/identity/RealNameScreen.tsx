import { observer } from 'mobx-react-lite';
import { Keyboard, StyleSheet } from 'react-native';

import { Page } from '../../../components/bars/Page';
import { AppText } from '../../../components/base/AppText';
import { KeyboardScroll } from '../../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { FormRow } from '../../../components/forms/FormRow';
import { room } from '../../../components/kit/theme';
import { Question } from '../../../components/overlay/Question';
import { Dialog } from '../../../components/overlay/Sheet';
import { LoadingView } from '../../../components/states/LoadingView';
import { Notice } from '../../../components/states/Notice';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { nameText, RealNameModel } from './RealNameModel';

export const RealNameScreen = defineScreen({
  params: { idNumber: param.text() },
  model: (context, { idNumber }) => new RealNameModel(context, idNumber),
  view: ({ model }) => <RealNameView model={model} />,
});

/** A whole page, also for screens that put it in their own place. */
export const RealNameView = observer(function RealNameView({ model }: { model: RealNameModel }) {
  return (
    <Page title="实名认证">
      {model.isVerified ? <Verified model={model} /> : <Form model={model} />}
      <LoadingView isShow={model.submitting.busy} />
    </Page>
  );
});

const Form = observer(function Form({ model }: { model: RealNameModel }) {
  const submit = () => {
    Keyboard.dismiss();
    void model.submit();
  };
  return (
    <KeyboardScroll>
      <Card flush>
        <FormRow
          label="姓名"
          placeholder="请输入本人真实姓名"
          returnKeyType="done"
          value={model.userName}
          onChangeText={model.setUserName}
        />
        <FormRow
          label="身份证号"
          placeholder="请输入本人身份证号码"
          returnKeyType="done"
          value={model.idNumber}
          onChangeText={model.setIdNumber}
        />
      </Card>
      <PrimaryButton title="提交认证" style={styles.button} onPress={submit} />
      <AppText size="note" tone="hint" style={styles.note}>
        注：实名信息一经认证不可修改
      </AppText>
      <Dialog visible={model.isMismatch} onClose={model.closeAlert}>
        <Question title="提示" text="实名信息校验失败，请重新输入" answers={[{ title: '确定', onPress: model.closeAlert }]} />
      </Dialog>
    </KeyboardScroll>
  );
});

const Verified = observer(function Verified({ model }: { model: RealNameModel }) {
  return (
    <Notice
      picture={require('../../../resource/imgs/authSuccess.png') as number}
      title="认证成功"
      text={nameText(model.userName, model.idNumber)}
    >
      <PrimaryButton title="确定" style={styles.done} onPress={model.leave} />
    </Notice>
  );
});

const styles = StyleSheet.create({
  button: { marginTop: room.s, marginHorizontal: room.m },
  note: { marginTop: room.m, textAlign: 'center' },
  done: { alignSelf: 'stretch', marginTop: room.xl },
});
