import { useNavigator } from '../../core/screen/contexts';
import { GoodsTags } from './GoodsTags';
import { GoodsTile } from './GoodsTile';

type Value = string | number;

/** A row of the mall's lists, in which some fields go by two names. */
export type TaggedGoods = {
  goodId?: Value;
  goodsId?: Value;
  productSkuId?: Value;
  skuId?: Value;
  goodCover?: string;
  tag?: readonly (string | { label_name?: string })[];
  goodName?: string;
  goodVipPrice?: Value;
  priceName?: string;
  goodPrice?: Value;
  deduc?: Value;
  shareMoney?: Value;
};

/** The goods card of two-column grids. */
export function TaggedGoodsCell({ data }: { data: TaggedGoods }) {
  const navigator = useNavigator();
  const { tag = [], deduc, shareMoney } = data;
  const labels = tag.flatMap((label) => (typeof label === 'string' ? label : label.label_name) || []);
  return (
    <GoodsTile
      picture={data.goodCover}
      name={data.goodName ?? ''}
      amount={data.goodVipPrice}
      was={data.goodPrice ?? ''}
      wasName={data.priceName}
      tags={<GoodsTags deduc={deduc} shareMoney={shareMoney} labels={labels} />}
      onPress={() =>
        navigator.push('NewGoodsDetail', {
          id: data.goodId || data.goodsId,
          skuId: data.productSkuId || data.skuId,
        })
      }
    />
  );
}
