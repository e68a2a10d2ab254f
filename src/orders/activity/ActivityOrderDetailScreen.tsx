import { StyleSheet } from 'react-native';

import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { room } from '../../components/kit/theme';
import { AddressCard } from '../../components/orders/AddressCard';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { ShopBaseUrl } from '../../core/api/hosts';
import { ActivityOrderDetailURL } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import { LogisticsBlock } from '../logistics/LogisticsBlock';
import { readOrderDetail, type OrderDetail } from '../shared/orderDetail';
import { OrderedGoods } from '../shared/OrderedGoods';

/** One order of a flash sale or a half-price sale. */
export const ActivityOrderDetailScreen = defineScreen({
  params: { orderSn: param.text() },
  model: (context, { orderSn }) =>
    new Loader(context, {
      ask: (api) => api.post(ShopBaseUrl + ActivityOrderDetailURL, { orderNo: orderSn, uid: context.appStore.id }),
      read: readOrderDetail,
      member: true,
      renews: true,
    }),
  view: ({ model }) => (
    <OrderPage loader={model}>
      {(order) => (
        <>
          {order.receiver ? <AddressCard {...order.receiver} /> : null}
          <OrderFacts
            title="订单信息"
            facts={[
              ['订单号：', order.orderNo],
              ['下单时间：', order.createTime],
            ]}
          />
          <Card style={styles.goods}>
            {order.goods.map((goods, index) => (
              <OrderedGoods key={index} goods={goods} />
            ))}
          </Card>
          <Amounts order={order} />
          {order.isShipped ? <LogisticsBlock parcel={order.parcel} /> : null}
        </>
      )}
    </OrderPage>
  ),
});

const styles = StyleSheet.create({ goods: { gap: room.m } });

function Amounts({ order: { isPaid, payText, amounts } }: { order: OrderDetail }) {
  return (
    <Card>
      {isPaid ? <SumLine label="支付方式:" value={payText} /> : null}
      <SumLine label="商品合计:" value={`${amounts.totalMoney || 0}元`} />
      <SumLine label="抵扣币:" value={`${amounts.coin}Mirel币`} />
      <SumLine label="优惠券:" value={`${amounts.couponPrice}元`} />
      <SumLine label="运费:" value={`${amounts.totalFeight}元`} />
      <SumLine label="应付金额:" value={`${amounts.actualPrice}元`} />
    </Card>
  );
}
