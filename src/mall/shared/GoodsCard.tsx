import { observer } from 'mobx-react-lite';

import { GoodsTags } from '../../components/goods/GoodsTags';
import { GoodsTile } from '../../components/goods/GoodsTile';
import { useServices } from '../../core/screen/contexts';
import type { GoodsListItem } from './goodsListItem';

type Props = { goods: GoodsListItem; onOpen: (goods: GoodsListItem) => void };

/** A goods in two columns. Members see what sharing earns. */
export const GoodsCard = observer(function GoodsCard({ goods, onOpen }: Props) {
  const { isMember } = useServices().appStore;
  return (
    <GoodsTile
      picture={goods.picture}
      name={goods.name}
      amount={goods.price}
      was={goods.was}
      wasName="官网价"
      tags={isMember ? <GoodsTags shareMoney={goods.shareMoney} /> : undefined}
      onPress={() => onOpen(goods)}
    />
  );
});
