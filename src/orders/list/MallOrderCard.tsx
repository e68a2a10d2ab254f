import { ItemRow } from '../../components/orders/ItemRow';
import { OrderCard } from '../../components/orders/OrderCard';
import { listText, offeredActions, toneOf } from '../shared/mallOrderState';
import { OrderButtons } from '../shared/OrderButtons';
import type { MallOrderItem } from './mallOrderItem';
import type { ShopOrderListModel } from './ShopOrderListModel';

export function MallOrderCard({ model, order }: { model: ShopOrderListModel; order: MallOrderItem }) {
  const { orderNo, orderState, splName, goodNum, payPrice, goodsInfo } = order;
  const actions = offeredActions(order);
  return (
    <OrderCard
      name={splName}
      state={listText(orderState)}
      tone={toneOf(orderState)}
      summary={`共${goodNum}件商品 合计：`}
      amount={payPrice}
      onPress={() => model.open(order)}
      buttons={
        actions.length > 0 ? (
          <OrderButtons
            actions={actions}
            orderNo={orderNo}
            receipt={model.receipt}
            onPress={(action) => model.act(action, order)}
          />
        ) : null
      }
    >
      {goodsInfo.map((line, index) => (
        <ItemRow
          key={index}
          picture={line.goodCover}
          name={line.goodName}
          spec={line.skuName}
          price={line.goodPrice}
          number={`x ${line.goodNum}`}
        />
      ))}
    </OrderCard>
  );
}
