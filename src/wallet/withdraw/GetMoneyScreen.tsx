/*
 * Shows a withdrawal as one of three pages, picked on each render from the state of one
 * GetMoneyModel. A finished withdrawal gives the result page, a failed load of the target gives an
 * error frame, and otherwise the form appears inside the frame of the account. The screen holds no
 * state itself: the cards and buttons receive the model or its methods, so what is typed, checked
 * and sent is decided there.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { Result } from '../shared/Result';
import { AmountCard } from './AmountCard';
import { CodeCard } from './CodeCard';
import { GetMoneyModel } from './GetMoneyModel';
import { TargetCard } from './TargetCard';

export const GetMoneyScreen = defineScreen({
  model: (context) => new GetMoneyModel(context),
  view: ({ model }) => {
    // Checked before both loaders, so a load that fails after the money was drawn can't replace
    // the result with an error page.
    if (model.isDone) {
      return (
        <Result bar="提现成功" title="提现成功">
          <AppText size="body" tone="soft">
            预计在3到5个工作日到账
          </AppText>
          <PrimaryButton title="完成" style={styles.done} onPress={model.leave} />
        </Result>
      );
    }
    // Without the registered phone nobody gets a code.
    if (model.target.state === 'failed')
      return (
        <LoadFrame loader={model.target} title="佣金提现">
          {() => null}
        </LoadFrame>
      );
    // Only the account is waited for here. The target may still be loading, which is why
    // TargetCard accepts an undefined card. `chooseCard` and `leave` are passed without their
    // object and must keep working when detached from it.
    return (
      <LoadFrame loader={model.account} title="佣金提现">
        {() => (
          <KeyboardScroll contentContainerStyle={styles.form}>
            <TargetCard card={model.card} onPress={model.chooseCard} />
            <AmountCard model={model} />
            <CodeCard model={model} />
            <PrimaryButton
              title="确认提交"
              working={model.submitting.busy}
              style={styles.submit}
              onPress={() => void model.submit()}
            />
            <View style={styles.rules}>
              <AppText size="note" tone="soft" bold>
                提现说明：
              </AppText>
              {model.rules.map((text) => (
                <AppText key={text} size="note" tone="hint" style={styles.rule}>
                  {text}
                </AppText>
              ))}
            </View>
          </KeyboardScroll>
        )}
      </LoadFrame>
    );
  },
});

const styles = StyleSheet.create({
  form: { paddingTop: room.m, paddingBottom: room.xl },
  submit: { marginHorizontal: room.m, marginVertical: room.m },
  rules: { paddingHorizontal: room.l },
  rule: { lineHeight: 22 },
  done: { minWidth: 200, marginTop: room.xl },
});
