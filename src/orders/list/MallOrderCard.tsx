import { observer } from 'mobx-react-lite';

import { OrderGoodsRow } from '../../checkout/shared/OrderGoodsRow';
import { listText, MallOrderState, offeredActions, type OrderAction } from '../shared/mallOrderState';
import { OrderButton } from '../shared/OrderButton';
import { OrderCard } from '../shared/OrderCard';
import type { MallOrderItem } from './mallOrderItem';
import type { ShopOrderListModel } from './shopOrderListModel';

const titles: Record<OrderAction, string> = { redeemCodes: '查看兑换码', pay: '去支付', confirmReceipt: '确认收货' };

type Props = { model: ShopOrderListModel; order: MallOrderItem };

export const MallOrderCard = observer(function MallOrderCard({ model, order }: Props) {
  const { orderNo, orderState, splName, goodNum, payPrice, goodsInfo } = order;
  const actions = offeredActions(order);
  return (
    <OrderCard
      name={splName}
      stateText={listText(orderState)}
      isQuiet={orderState === MallOrderState.cancelled || orderState === MallOrderState.completed}
      summary={`共${goodNum}件商品 合计：`}
      amount={payPrice}
      onPress={() => model.open(order)}
      buttons={
        actions.length > 0
          ? actions.map((action) => (
              <OrderButton
                key={action}
                title={titles[action]}
                outline={action === 'redeemCodes'}
                busy={action === 'confirmReceipt' && model.receipt.isRunning(orderNo)}
                onPress={() => model.act(action, order)}
              />
            ))
          : null
      }
    >
      {goodsInfo.map((line, index) => (
        <OrderGoodsRow
          key={index}
          picture={line.goodCover}
          name={line.goodName}
          spec={line.skuName}
          price={`￥${line.goodPrice}`}
          number={`x ${line.goodNum}`}
        />
      ))}
    </OrderCard>
  );
});
