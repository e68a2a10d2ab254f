import { Touch } from '../../components/base/Touch';
import { ItemRow } from '../../components/orders/ItemRow';
import { useNavigator } from '../../core/screen/contexts';
import type { OrderGoods } from './orderDetail';

/** Goods of an order; a tap shows them in the mall. */
export function OrderedGoods({ goods }: { goods: OrderGoods }) {
  const navigator = useNavigator();
  const { goodsId, skuId, goodsImg, goodsName, goodsSpec, goodsPrice, goodsNum } = goods;
  return (
    <Touch onPress={() => navigator.push('NewGoodsDetail', { id: goodsId, skuId })}>
      <ItemRow picture={goodsImg} name={goodsName} spec={goodsSpec} price={goodsPrice} number={`x${goodsNum}`} />
    </Touch>
  );
}
