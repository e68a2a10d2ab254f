import { useNavigator } from '../../core/screen/contexts';
import { DetailRow } from '../shared/detailFrame/DetailRow';
import type { GoodsDetail } from '../shared/goodsRecord';

/** The mall's pages write these words with and without a blank before them. */
const isFreeFreight = ({ goodFreight }: Pick<GoodsDetail, 'goodFreight'>) => goodFreight.trim() === '免运费';

/** How the delivery becomes free, unless it is or the freight itself says so. */
export const freightHint = (goods: GoodsDetail): string =>
  isFreeFreight(goods) || goods.goodFreight.includes(goods.freeFreight) ? '' : goods.freeFreight;

/** Small things, of which a few make the delivery free. */
const fillers = { id: 18, goodTypeName: 'Mirel优选' };

/** Whoever pays for the delivery is shown how it becomes free, and goods to go with it. */
export function FreightRow({ goods }: { goods: GoodsDetail }) {
  const navigator = useNavigator();
  const { goodFreight } = goods;
  if (isFreeFreight(goods)) return <DetailRow label="运费" value={goodFreight} />;
  const openFillers = () => navigator.push('RageGoodsPage', fillers);
  return <DetailRow label="运费" value={goodFreight} hint={freightHint(goods)} onPress={openFillers} />;
}
