import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { ShopBaseUrl } from '../../core/api/hosts';
import { IntegralShopOrderDetailUrl } from '../../core/api/shopPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import { asNumber, asRecord, asText, asTexts, type Json } from '../../core/util/read';
import { fromWire } from '../../orders/shared/deliveryAddress';
import { PointsAddress } from './PointsAddress';
import { coinName } from './pointsGoods';
import { PointsItem } from './PointsItem';

function readOrder({ data }: Json) {
  const { areaInfo, item } = asRecord(data);
  const order = asRecord(item);
  return {
    address: fromWire(areaInfo),
    orderSn: asText(order.orderSn),
    time: asText(order.createTime),
    goods: {
      picture: asTexts(order.picList)[0] ?? '',
      name: asText(order.goodName),
      spec: asText(order.skuName),
      price: asNumber(order.integral),
      number: `x${asText(order.num)}`,
    },
    coins: asText(order.totalIntegral),
  };
}

/** Right after an exchange the arrow leads past the page that made it, to the goods. */
export const PointsOrderScreen = defineScreen({
  params: { orderId: param.text(), isFromOrderConfirm: param.flag() },
  model: (context, { orderId, isFromOrderConfirm }) => {
    const order = new Loader(context, {
      ask: (api) => api.get(`${ShopBaseUrl}${IntegralShopOrderDetailUrl}/${pathSegment(orderId)}`),
      read: readOrder,
      member: true,
      renews: true,
    });
    return { order, load: order.load, goBack: () => context.navigator.popN(isFromOrderConfirm ? 2 : 1) };
  },
  view: ({ model }) => (
    <OrderPage loader={model.order} onBackPress={model.goBack}>
      {({ address, orderSn, time, goods, coins }) => (
        <>
          <PointsAddress address={address} />
          <OrderFacts
            title="订单信息"
            facts={[
              ['订单号：', orderSn],
              ['下单时间：', time],
            ]}
          />
          <Card flush>
            <PointsItem {...goods} />
            <Rows>
              <Row title="配送方式" value="快递 免邮" />
              <Row title={`${coinName}：`} value={coins} />
            </Rows>
          </Card>
        </>
      )}
    </OrderPage>
  ),
});
