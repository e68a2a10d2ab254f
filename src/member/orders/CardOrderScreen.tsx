import { observer } from 'mobx-react-lite';

import { PageFoot } from '../../components/bars/PageFoot';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { PayWayRows } from '../../components/forms/PayWayRows';
import { pictures } from '../../components/kit/pictures';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { NativePayWay } from '../../components/pay/payNatively';
import { LoadingView } from '../../components/states/LoadingView';
import { __ISSHOWZFB__ } from '../../core/env/device';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CardOrderModel } from './CardOrderModel';

const payWays = () => [
  { key: NativePayWay.weChat, name: '微信支付', icon: pictures.weChatPay },
  ...(__ISSHOWZFB__ ? [{ key: NativePayWay.alipay, name: '支付宝', icon: pictures.aliPay }] : []),
];

export const CardOrderScreen = defineScreen({
  params: { orderId: param.text() },
  model: (context, { orderId }) => new CardOrderModel(context, orderId),
  view: ({ model }) => (
    <>
      <OrderPage
        loader={model.order}
        state={() => ({ title: model.statusDesc, picture: model.isPaid ? 'done' : 'pay' })}
        foot={() =>
          model.isPaid ? null : (
            <PageFoot label="应付总额" amount="399">
              <PrimaryButton title="去支付" busy={model.payment.busy} onPress={() => void model.prePay()} />
            </PageFoot>
          )
        }
      >
        {(order) => (
          <>
            <OrderFacts
              title="订单信息"
              facts={[
                ['订单号：', order.orderNo],
                ['下单时间：', order.addTime],
                ['商品名：', order.title],
              ]}
            />
            <OrderFacts
              title="联系人信息"
              facts={[
                ['姓名：', order.contacts],
                ['联系电话：', order.tel],
              ]}
            />
            {model.isPaid ? null : <PayWays model={model} />}
          </>
        )}
      </OrderPage>
      <LoadingView isShow={model.payment.isRequesting} />
    </>
  ),
});

const PayWays = observer(function PayWays({ model: { payment } }: { model: CardOrderModel }) {
  return (
    <Card flush title="支付方式">
      <PayWayRows ways={payWays()} selected={payment.currentPayWay} onSelect={payment.changePayWay} />
    </Card>
  );
});
