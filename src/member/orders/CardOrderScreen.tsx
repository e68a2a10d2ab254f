import { PageFoot } from '../../components/bars/PageFoot';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { NativePayWays } from '../../components/pay/NativePayWays';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CardOrderModel } from './CardOrderModel';

export const CardOrderScreen = defineScreen({
  params: { orderId: param.text() },
  model: (context, { orderId }) => new CardOrderModel(context, orderId),
  view: ({ model }) => (
    <>
      <OrderPage
        loader={model.order}
        state={() => ({ title: model.statusDesc, picture: model.isPaid ? 'done' : model.canPay ? 'pay' : undefined })}
        foot={({ price }) =>
          model.canPay ? (
            <PageFoot label="应付总额" amount={price || '399'}>
              <PrimaryButton title="去支付" busy={model.payment.busy} onPress={() => void model.prePay()} />
            </PageFoot>
          ) : null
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
            {model.canPay ? <NativePayWays payment={model.payment} /> : null}
          </>
        )}
      </OrderPage>
      <LoadingView isShow={model.payment.isRequesting} />
    </>
  ),
});
