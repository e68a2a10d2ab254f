/*
 * Shows the address to pay to, a field for the payer's own address and the notes on paying, inside
 * a LoadFrame that hands the loaded record to its child. The typed text lives in the model:
 * FormRow is given `textEmail` and reports changes to `type`, so the text outlasts a refused post.
 * Both buttons drop the promise they get, as the model shows the outcome itself.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { FormRow } from '../../components/forms/FormRow';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { OverseasTransferModel } from './OverseasTransferModel';

export const OverseasTransferScreen = defineScreen({
  model: (context) => new OverseasTransferModel(context),
  // LoadingView is a sibling of the scroll and not part of its content, so it does not scroll away
  // while `saving` is busy. `model.type` is passed on its own and has to be bound to the model.
  // The index will do as a key for the notes, since they carry no id.
  view: ({ model }) => (
    <LoadFrame loader={model.info} title="PayPal支付">
      {({ email, notes }) => (
        <>
          <KeyboardScroll>
            <Card title="Quilopaypal收款地址">
              <View style={styles.row}>
                <AppText size="body" selectable style={styles.account}>
                  {email}
                </AppText>
                <PrimaryButton small kind="second" title="点击复制" onPress={() => void model.onCopyTap()} />
              </View>
            </Card>
            <Card flush>
              <FormRow
                label="您的付款地址"
                placeholder="请填写您的付款地址"
                value={model.textEmail}
                onChangeText={model.type}
                maxLength={25}
                autoCapitalize="none"
                keyboardType="email-address"
                returnKeyType="done"
              />
            </Card>
            <PrimaryButton title="提交" style={styles.submit} onPress={() => void model.submit()} />
            <Card title="付款说明">
              {notes.map((note, index) => (
                <AppText key={index} size="body" tone="soft">
                  {note}
                </AppText>
              ))}
            </Card>
          </KeyboardScroll>
          <LoadingView isShow={model.saving.busy} />
        </>
      )}
    </LoadFrame>
  ),
});

/**
 * `account` takes the width that the copy button leaves, so a long address does not push the
 * button out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  account: { flex: 1 },
  submit: { marginHorizontal: room.m, marginTop: room.m, marginBottom: room.xl },
});
