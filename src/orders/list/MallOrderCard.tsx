import { observer } from 'mobx-react-lite';
import { ItemRow } from '../../components/orders/ItemRow';
import { OrderCard } from '../../components/orders/OrderCard';
import { mallOrderWords, offeredActions } from '../shared/mallOrderState';
import { OrderButtons } from '../shared/OrderButtons';
import type { MallOrderItem } from './mallOrderItem';
import type { ShopOrderListModel } from './ShopOrderListModel';

export const MallOrderCard = observer(function MallOrderCard({
  model,
  order,
}: {
  model: ShopOrderListModel;
  order: MallOrderItem;
}) {
  const { orderNo, orderState, seller, pieces, payPrice, items } = order;
  const { list, tone } = mallOrderWords(orderState);
  const actions = offeredActions(order);
  return (
    <OrderCard
      name={seller}
      state={list}
      tone={tone}
      summary={`共${pieces}件商品 合计：`}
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
      {items.map((item, index) => (
        <ItemRow key={index} {...item} />
      ))}
    </OrderCard>
  );
});
