/*
 * Shows one made-to-order journey order, found by the order number in the route. A Loader fetches
 * the reply and readCustomOrder turns it into plain display values, which OrderPage hands to the
 * render function below. The cards therefore deal with no raw reply fields.
 */
import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { BaseUrl } from '../../core/api/hosts';
import { CustomizedOrderDetailUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import { TripSpan } from '../shared/TripSpan';
import { readCustomOrder } from './customOrders';

export const CustomOrderScreen = defineScreen({
  params: { orderSn: param.text() },
  model: (context, { orderSn }) =>
    new Loader(context, {
      // The order number becomes part of the path, so it goes through pathSegment instead of being
      // joined on as it is.
      ask: (api) => api.get(BaseUrl + CustomizedOrderDetailUrl + pathSegment(orderSn)),
      read: readCustomOrder,
      member: true,
    }),
  // The city of departure stands under the dates, while the destination is listed with the plan.
  // For a company order, kind holds the name of the company, as readCustomOrder decides. The
  // budget gets its decimals as text: '5000' is shown as 5000.00元/人.
  view: ({ model }) => (
    <OrderPage loader={model}>
      {({ orderSn, name, orderedAt, start, end, party, from, to, contact, kind, budget, remarks }) => (
        <>
          <Card>
            <AppText size="title">{`<${name}>行程方案`}</AppText>
            <TripSpan from={start} to={end} above={party} below={`${from}出发`} />
          </Card>
          <OrderFacts
            title="订单信息"
            facts={[
              ['订单号：', orderSn],
              ['下单时间：', orderedAt],
            ]}
          />
          <OrderFacts
            title="联系人信息"
            facts={[
              ['姓名：', contact.name],
              ['联系电话:', contact.phone],
              ['电子邮箱:', contact.email],
            ]}
          />
          <OrderFacts
            title="出游计划"
            facts={[
              ['定制类型:', kind],
              ['目的地:', to],
              ['人均预算:', `${budget}.00元/人`],
              ['备注:', remarks],
            ]}
          />
        </>
      )}
    </OrderPage>
  ),
});
