import { useNavigator } from '../../core/screen/contexts';
import { GoodsRow } from '../shared/detailFrame/GoodsRow';
import type { GoodsDetail } from '../shared/goodsRecord';

/** Whoever pays for the delivery is shown how it becomes free, and goods to go with it. */
export function FreightRow({ goods: { goodFreight, freeFreight } }: { goods: GoodsDetail }) {
  const navigator = useNavigator();
  if (goodFreight === '免运费') return <GoodsRow label="运费" value={goodFreight} />;
  const openGoods = () => navigator.push('RageGoodsPage', { id: 18, goodTypeName: 'Mirel优选' });
  return <GoodsRow label="运费" value={goodFreight} hint={freeFreight} onPress={openGoods} />;
}
