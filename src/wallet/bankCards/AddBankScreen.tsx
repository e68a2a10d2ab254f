/*
 * The form for a new bank card, with every value held by the model. Typing goes through `set`, and
 * the bank comes from a wheel that the first row opens. Turning the wheel moves only `place`; the
 * bank in the form changes when the wheel is confirmed. The button hands over to `submit`, which
 * reports missing fields or sends the card.
 */
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { ChoiceRow, FormRow } from '../../components/forms/FormRow';
import { WheelSheet } from '../../components/forms/WheelSheet';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { AddBankModel } from './AddBankModel';

/**
 * Until the banks have loaded, the wheel has one empty column. Closing it without confirming keeps
 * its place, so it opens there again, while the bank in the form stays as it was. The number pad
 * only suggests digits, as the text goes to the model unchecked.
 */
export const AddBankScreen = defineScreen({
  model: (context) => new AddBankModel(context),
  view: ({ model }) => (
    <Page title="添加银行卡">
      <KeyboardScroll>
        <Card flush>
          <ChoiceRow label="银行卡类型" value={model.bank?.bankName} placeholder="请选择" onPress={() => model.showWheel(true)} />
          <FormRow
            label="开户支行"
            placeholder="请输入开户支行"
            value={model.branch}
            onChangeText={(text) => model.set('branch', text)}
          />
          <FormRow
            label="银行卡卡号"
            placeholder="请输入银行卡卡号"
            keyboardType="number-pad"
            value={model.cardNumber}
            onChangeText={(text) => model.set('cardNumber', text)}
          />
          <FormRow
            label="持卡人姓名"
            placeholder="请输入持卡人姓名"
            maxLength={11}
            value={model.holder}
            onChangeText={(text) => model.set('holder', text)}
          />
        </Card>
        <PrimaryButton title="确认添加" working={model.adding.busy} style={styles.button} onPress={() => void model.submit()} />
      </KeyboardScroll>
      <WheelSheet
        visible={model.isWheelOpen}
        columns={[(model.banks.value ?? []).map(({ bankName }) => bankName)]}
        selected={[model.place]}
        confirmTitle="完成"
        onChange={(_column, index) => model.turn(index)}
        onConfirm={model.take}
        onClose={() => model.showWheel(false)}
      />
    </Page>
  ),
});

const styles = StyleSheet.create({
  button: { marginHorizontal: room.m, marginTop: room.m },
});
