import { StyleSheet, View } from 'react-native';

import { AddressCard } from '../../checkout/shared/AddressCard';
import { AmountLine } from '../../checkout/shared/AmountLine';
import { Card } from '../../checkout/shared/Card';
import { NavBar } from '../../components/bars/NavBar';
import { ShopBaseUrl } from '../../core/api/hosts';
import { ActivityOrderDetailURL } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import { LogisticsBlock } from '../logistics/LogisticsBlock';
import { readOrderDetail, type OrderDetail } from '../shared/orderDetail';
import { OrderDetailFrame } from '../shared/OrderDetailFrame';
import { OrderedGoods } from '../shared/OrderedGoods';
import { OrderFacts } from '../shared/OrderFacts';

/** One order of a flash sale or a half-price sale. */
export const ActivityOrderDetailScreen = defineScreen({
  params: { orderSn: param.text() },
  model: (context, { orderSn }) =>
    new Loader(context, {
      ask: (api) => api.post(ShopBaseUrl + ActivityOrderDetailURL, { orderNo: orderSn, uid: context.appStore.id }),
      read: readOrderDetail,
      member: true,
    }),
  view: ({ model }) => (
    <OrderDetailFrame loader={model} bar={<NavBar title="订单详情" />}>
      {(order) => (
        <View style={styles.cards}>
          {order.hasAddress ? (
            <AddressCard receiverName={order.linkName} mobile={order.linkTel} place={order.address} />
          ) : null}
          <OrderFacts
            title="订单信息"
            facts={[
              ['订单号：', order.orderNo],
              ['下单时间：', order.createTime],
            ]}
          />
          <Card>
            {order.goods.map((goods, index) => (
              <OrderedGoods key={index} goods={goods} />
            ))}
          </Card>
          <Amounts order={order} />
          {order.isShipped ? <LogisticsBlock parcel={order.parcel} /> : null}
        </View>
      )}
    </OrderDetailFrame>
  ),
});

function Amounts({ order: { isPaid, payText, amounts } }: { order: OrderDetail }) {
  return (
    <Card>
      {isPaid ? <AmountLine label="支付方式:" value={payText} /> : null}
      <AmountLine label="商品合计:" value={`${amounts.totalMoney || 0}元`} />
      <AmountLine label="抵扣币:" value={`${amounts.coin}Mirel币`} />
      <AmountLine label="优惠券:" value={`${amounts.couponPrice}元`} />
      <AmountLine label="运费:" value={`${amounts.totalFeight}元`} />
      <AmountLine strong label="应付金额:" value={`${amounts.actualPrice}元`} />
    </Card>
  );
}

const styles = StyleSheet.create({ cards: { padding: 10, gap: 10 } });
