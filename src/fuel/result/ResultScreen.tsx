import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color } from '../../components/kit/theme';
import { PayResultView } from '../../components/pay/PayResultView';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { ResultModel } from './ResultModel';

export const ResultScreen = defineScreen({
  params: { orderNo: param.text(), paySource: param.number(1), due: param.record<{ amount: string }>() },
  model: (context, params) => new ResultModel(context, params),
  view: ({ model }) => (
    <Page bar={<NavBar lineColor={color.clear} />}>
      {model.isAsking && !model.paying.busy ? (
        <View style={styles.rest}>
          <LoadingView isShow />
        </View>
      ) : (
        <Result model={model} />
      )}
      <LoadingView isShow={model.paying.busy} />
    </Page>
  ),
});

const Result = observer(function Result({ model }: { model: ResultModel }) {
  switch (model.result) {
    case 'paid':
      return (
        <PayResultView result="paid">
          <PrimaryButton small kind="quiet" title="返回首页" style={styles.button} onPress={model.backToStations} />
          <PrimaryButton small kind="second" title="查看订单" style={styles.button} onPress={model.openOrders} />
        </PayResultView>
      );
    case 'unpaid':
      return model.due ? (
        <PayResultView result="due" note={model.due.amount && `￥${model.due.amount}`}>
          <PrimaryButton title="去支付" onPress={() => void model.payAgain()} />
        </PayResultView>
      ) : (
        <PayResultView result="unpaid" note="支付失败，请您重新支付">
          <PrimaryButton title="再次支付" onPress={() => void model.payAgain()} />
        </PayResultView>
      );
    case 'unknown':
      return (
        <PayResultView result="unknown">
          <PrimaryButton small kind="quiet" title="查看订单" style={styles.button} onPress={model.openOrders} />
          <PrimaryButton small kind="second" title="点击刷新" style={styles.button} onPress={model.askByHand} />
        </PayResultView>
      );
  }
});

const styles = StyleSheet.create({
  rest: { flex: 1 },
  button: { width: 112, height: 36 },
});
