import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { PayWayRows } from '../../components/forms/PayWayRows';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import { NativePayWay } from '../../components/pay/payNatively';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { __ISSHOWZFB__ } from '../../core/env/device';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { PayBar } from '../payment/PayBar';
import { CardOrderModel } from './CardOrderModel';
import { OrderFacts } from '../../orders/shared/OrderFacts';

const payWays = () => [
  { key: NativePayWay.weChat, name: '微信支付', icon: pictures.weChatPay },
  ...(__ISSHOWZFB__ ? [{ key: NativePayWay.alipay, name: '支付宝', icon: pictures.aliPay }] : []),
];

export const CardOrderScreen = defineScreen({
  params: { orderId: param.text() },
  model: (context, { orderId }) => new CardOrderModel(context, orderId),
  view: ({ model }) => (
    <LoadFrame loader={model.order} title="订单详情">
      {(order) => (
        <>
          <ScrollView contentContainerStyle={styles.content}>
            <OrderFacts
              title="订单信息"
              facts={[
                ['订单号：', order.orderNo],
                ['下单时间：', order.addTime],
                ['订单状态：', model.statusDesc],
              ]}
            />
            <OrderFacts title="商品信息" facts={[['商品名：', order.title]]} />
            <OrderFacts
              title="联系人信息"
              facts={[
                ['姓名：', order.contacts],
                ['联系电话：', order.tel],
              ]}
            />
            {model.isPaid ? null : <PayWays model={model} />}
          </ScrollView>
          {model.isPaid ? null : (
            <PayBar
              label="应付总额"
              amount="￥399"
              action="去支付"
              busy={model.payment.busy}
              onPress={() => void model.prePay()}
            />
          )}
          <LoadingView isShow={model.payment.isRequesting} />
        </>
      )}
    </LoadFrame>
  ),
});

const PayWays = observer(function PayWays({ model: { payment } }: { model: CardOrderModel }) {
  return (
    <>
      <AppText accessibilityRole="header" style={styles.heading}>
        支付方式
      </AppText>
      <PayWayRows ways={payWays()} selected={payment.currentPayWay} onSelect={payment.changePayWay} />
    </>
  );
});

const styles = StyleSheet.create({
  content: { padding: 12, paddingBottom: 24, gap: 12 },
  heading: { marginTop: 8, paddingHorizontal: 4, fontSize: 16, fontWeight: 'bold', color: color.text },
});
