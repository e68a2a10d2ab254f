import { GoodsRow } from '../../components/goods/GoodsRow';
import { GoodsTags } from '../../components/goods/GoodsTags';
import { useNavigator } from '../../core/screen/contexts';
import { goodsTarget, type GoodsListItem } from './goodsListItem';

/** The goods card of lists with one goods a line. */
export function GoodsGridCell({ data }: { data: GoodsListItem }) {
  const navigator = useNavigator();
  return (
    <GoodsRow
      picture={data.goodCover}
      name={data.goodName}
      amount={data.goodVipPrice}
      was={data.goodPrice}
      wasName={data.priceName}
      tags={<GoodsTags deduc={data.deduc} shareMoney={data.shareMoney} />}
      onPress={() => navigator.push('NewGoodsDetail', goodsTarget(data))}
    />
  );
}
