import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { color, room } from '../../components/kit/theme';
import { payResultTitle, PayResultView } from '../../components/pay/PayResultView';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CopyButton } from '../../components/orders/CopyButton';
import { PayWaySelector } from '../shared/PayWaySelector';
import { PayStatusModel } from './PayStatusModel';

const next = { unpaid: '重新支付', unknown: '点击刷新' };

export const PayStatusScreen = defineScreen({
  params: { orderSn: param.text(), openType: param.number(NaN), payStatus: param.number(NaN), isHotel: param.flag() },
  model: (context, params) => new PayStatusModel(context, params),
  view: ({ model }) => {
    const { result } = model;
    return (
      <Page
        bar={
          <NavBar
            title={model.isRequesting ? '支付结果' : payResultTitle(result)}
            lineColor={color.clear}
            onBackPress={model.goHome}
          />
        }
      >
        {model.isRequesting ? (
          <View style={styles.rest}>
            <LoadingView isShow />
          </View>
        ) : (
          <>
            <PayResultView result={result}>
              <PrimaryButton small kind="quiet" title="查看详情" style={styles.button} onPress={model.openOrder} />
              <PrimaryButton
                small
                kind={model.isOver ? 'second' : 'main'}
                title={result === 'paid' || model.isOver ? '返回首页' : next[result]}
                style={styles.button}
                onPress={model.goOn}
              />
            </PayResultView>
            <OrderInfo model={model} />
          </>
        )}
        <LoadingView isShow={model.payment.paying.busy} />
        <PayWaySelector payment={model.payment} />
      </Page>
    );
  },
});

const OrderInfo = observer(function OrderInfo({ model }: { model: PayStatusModel }) {
  const { money, orderSn, orderTime } = model;
  return (
    <Card title="订单信息" style={styles.info}>
      {money ? <SumLine label="支付金额：" value={`￥${money}`} /> : null}
      <SumLine
        label="订单编号："
        value={
          <View style={styles.number}>
            <AppText size="body" selectable>
              {orderSn}
            </AppText>
            <CopyButton text={orderSn} />
          </View>
        }
      />
      {orderTime ? <SumLine label="创建时间：" value={orderTime} /> : null}
    </Card>
  );
});

const styles = StyleSheet.create({
  rest: { flex: 1 },
  info: { marginTop: room.m },
  number: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: room.s,
  },
  button: { width: 112, height: 36, paddingHorizontal: 0 },
});
