import { PayWaySelector } from '../../checkout/shared/PayWaySelector';
import { PageFoot } from '../../components/bars/PageFoot';
import { Card } from '../../components/cards/Card';
import { SumLine, SumTotal } from '../../components/cards/Sums';
import { AddressCard } from '../../components/orders/AddressCard';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { SellerHead } from '../../components/orders/SellerHead';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { LogisticsBlock } from '../logistics/LogisticsBlock';
import { MallOrderState, mallOrderWords } from '../shared/mallOrderState';
import { OrderButtons } from '../shared/OrderButtons';
import type { OrderDetail } from '../shared/orderDetail';
import { OrderedGoods } from '../shared/OrderedGoods';
import { ReceiptDialog } from './ReceiptDialog';
import { ShopOrderDetailModel, stateNotGiven } from './ShopOrderDetailModel';

export const ShopOrderDetailScreen = defineScreen({
  params: {
    orderSn: param.text(),
    orderState: param.number(stateNotGiven),
    orderType: param.number(0),
    isNew: param.flag(),
  },
  model: (context, params) => new ShopOrderDetailModel(context, params),
  view: ({ model }) => (
    <>
      <OrderPage
        loader={model.order}
        state={() => mallOrderWords(model.orderState)}
        foot={() =>
          model.actions.length > 0 ? (
            <PageFoot end>
              <OrderButtons
                actions={model.actions}
                payTitle="去付款"
                orderNo={model.orderSn}
                receipt={model.receipt}
                onPress={model.act}
              />
            </PageFoot>
          ) : null
        }
      >
        {(order) => (
          <>
            {order.receiver ? <AddressCard {...order.receiver} /> : null}
            {order.goods.map((goods, index) => (
              <Card key={index}>
                <SellerHead name={goods.seller} />
                <OrderedGoods goods={goods} />
              </Card>
            ))}
            <Amounts order={order} isDue={model.orderState === MallOrderState.unpaid} />
            <OrderFacts
              title="订单信息"
              facts={[
                ['订单编号：', order.orderNo],
                ['创建时间：', order.createTime],
              ]}
            />
            {order.isShipped ? <LogisticsBlock parcel={order.parcel} /> : null}
          </>
        )}
      </OrderPage>
      <ReceiptDialog visible={model.isAsking} onClose={model.stopAsking} onConfirm={() => void model.confirmReceipt()} />
      <PayWaySelector payment={model.unpaid.payment} />
      <LoadingView isShow={model.unpaid.payment.paying.busy} />
    </>
  ),
});

function Amounts({ order: { isPaid, payText, amounts }, isDue }: { order: OrderDetail; isDue: boolean }) {
  const yuan = (amount: string) => `¥${amount || 0}`;
  return (
    <Card>
      {isPaid ? <SumLine label="支付方式:" value={payText} /> : null}
      <SumLine label="商品总价:" value={yuan(amounts.goods_total)} />
      <SumLine label="Vesk豆抵扣:" value={yuan(amounts.coin)} />
      <SumLine label="优惠券抵扣:" value={yuan(amounts.couponPrice)} />
      <SumLine label="运费（快递）:" value={yuan(amounts.totalFeight)} />
      <SumLine label="订单总价:" value={yuan(amounts.totalMoney)} />
      <SumTotal label="需付款:" amount={amounts.actualPrice || 0} tone={isDue ? 'price' : 'text'} />
    </Card>
  );
}
