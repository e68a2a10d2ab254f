import { Touch } from '../../components/base/Touch';
import { ItemRow } from '../../components/orders/ItemRow';
import { useNavigator } from '../../core/screen/contexts';
import type { OrderGoods } from './orderDetail';

/** Goods of an order; a tap shows them in the mall. */
export function OrderedGoods({ goods: { target, item } }: { goods: OrderGoods }) {
  const navigator = useNavigator();
  return (
    <Touch onPress={() => navigator.push('NewGoodsDetail', target)}>
      <ItemRow {...item} />
    </Touch>
  );
}
