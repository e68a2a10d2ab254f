import { GoodsRow } from '../../components/goods/GoodsRow';
import { GoodsTags } from '../../components/goods/GoodsTags';
import { useNavigator } from '../../core/screen/contexts';
import { goodsTarget, type GoodsListItem } from './goodsListItem';

/** A goods in lists with one a line. */
export function GoodsLine({ goods }: { goods: GoodsListItem }) {
  const navigator = useNavigator();
  return (
    <GoodsRow
      picture={goods.picture}
      name={goods.name}
      amount={goods.price}
      amountName="会员价"
      was={goods.was}
      wasName={goods.wasName}
      tags={<GoodsTags deduc={goods.deduc} shareMoney={goods.shareMoney} />}
      onPress={() => navigator.push('NewGoodsDetail', goodsTarget(goods))}
    />
  );
}
