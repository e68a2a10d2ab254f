/*
 * Draws the withdrawal from the model's two fields: `state` picks the page in `Stage`, and `asks`
 * picks the dialog above it. The screen keeps no state of its own; taps go to the model, and the
 * observers draw again when it changes. A withdrawal passes from the overview through the amount
 * dialog to one of three result pages, or stays on the overview when its outcome is unknown. The
 * waiting layer comes last, so it lies over the page for as long as the model's latch is busy.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useBarHeight } from '../../components/bars/BarFrame';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { MoneyBar } from '../../components/cards/MoneyHeader';
import { IdentifyPromptModal } from '../../components/identity/IdentifyPromptModal';
import { fill } from '../../components/kit/fill';
import { pictures } from '../../components/kit/pictures';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { AutoHeightImage } from '../../components/pictures/AutoHeightImage';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { callPhone } from '../../platform/openUrl/openUrl';
import { Result } from '../shared/Result';
import { BalanceModel } from './BalanceModel';
import { Overview } from './Overview';

/**
 * Both dialogs are visible by comparing `asks` with their own value, so they can't be open
 * together, and each way of dismissing them has to go through `model.close`. The amount shown and
 * the amount sent come from the same outline: `able` is its balance as text, while `send` uses the
 * balance as it was received.
 */
export const BalanceScreen = defineScreen({
  model: (context) => new BalanceModel(context),
  view: ({ model }) => (
    <>
      <Stage model={model} />
      <Dialog visible={model.asks === 'amount'} onClose={model.close}>
        <Question
          answers={[
            { title: '取消', quiet: true, onPress: model.close },
            { title: '确定提现', onPress: () => void model.send() },
          ]}
        >
          <AppText size="body" style={styles.centred}>
            您的提现金额为
          </AppText>
          <AppText size="hero" tone="text" style={styles.centred}>
            {model.outline.value?.able}
            <AppText size="body">{' 元'}</AppText>
          </AppText>
          <AppText size="note" tone="soft" style={styles.centred}>
            5个工作日到账
          </AppText>
        </Question>
      </Dialog>
      <IdentifyPromptModal visible={model.asks === 'identity'} confirmPass={model.verify} cancelPass={model.close} />
      <Waiting model={model} />
    </>
  ),
});

/** Leaves the way back free. */
const Waiting = observer(function Waiting({ model }: { model: BalanceModel }) {
  // The layer begins below the bar, and `box-none` keeps the wrapper itself from catching touches,
  // so the back button still works while a request runs.
  return (
    <View pointerEvents="box-none" style={[fill, { top: useBarHeight() }]}>
      <LoadingView isShow={model.sending.busy} />
    </View>
  );
});

const Stage = observer(function Stage({ model }: { model: BalanceModel }) {
  // There is no default branch: a state added to the model needs a case here, or nothing is drawn
  // for it.
  switch (model.state) {
    case 'overview':
      return (
        <LoadFrame loader={model.outline} bar={<MoneyBar title="我的佣金" />}>
          {(outline) => <Overview outline={outline} model={model} />}
        </LoadFrame>
      );
    // The tip's own text is its React key, so the tips of one answer have to differ from each
    // other. The picture is optional and is left out when its address is empty.
    case 'drawn':
      return (
        <Result bar="提现" title="恭喜你，提现成功">
          {model.tips.map((tip) => (
            <AppText key={tip} size="body" tone="soft">
              {tip}
            </AppText>
          ))}
          {model.image ? <AutoHeightImage source={model.image} style={styles.image} /> : null}
        </Result>
      );
    // Binding leads back to the overview on success; when it is refused, the state stays and this
    // page remains for another try.
    case 'unbound':
      return (
        <Result bar="提现" picture={pictures.weChatPay} title="请绑定微信后进行提现">
          <Touch hitSlop={12} onPress={() => void callPhone(settings.serviceHotline)}>
            <AppText size="body" tone="soft">{`客服热线：${settings.serviceHotline}`}</AppText>
          </Touch>
          <PrimaryButton kind="green" title="绑定微信" style={styles.bind} onPress={() => void model.bindWeChat()} />
        </Result>
      );
    // The title is the server's message, or the model's general one when the server gave none.
    // Going back also reloads the outline, so the next attempt starts from a new balance.
    case 'failed':
      return (
        <Result bar="提现" picture={require('../../resource/imgs/refused.png') as number} title={model.refusal}>
          <PrimaryButton kind="second" title="返回重试" style={styles.bind} onPress={model.retry} />
          {model.errorImageUrl ? <AutoHeightImage source={model.errorImageUrl} style={styles.image} /> : null}
        </Result>
      );
  }
});

/**
 * The picture is 328 wide where there is room, and `maxWidth` shrinks it on narrower screens.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  image: { width: 328, maxWidth: '100%', marginTop: 16, borderRadius: 12, overflow: 'hidden' },
  bind: { minWidth: 200, marginTop: 24 },
});
