import { observer } from 'mobx-react-lite';

import { GoodsCard } from '../shared/GoodsCard';
import type { GoodsListItem } from '../shared/goodsListItem';
import type { CategoriesModel } from './CategoriesModel';

type Props = { goods: GoodsListItem; model: CategoriesModel };

export const CategoryGoodsCell = observer(function CategoryGoodsCell({ goods, model }: Props) {
  const earns = model.isMember && goods.shareMoney > 0;
  return <GoodsCard goods={goods} badge={earns ? `分享赚${goods.shareMoney}` : ''} onOpen={model.onJump} />;
});
