import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import { AddressCard } from '../shared/AddressCard';
import { AmountLine } from '../shared/AmountLine';
import { Card } from '../shared/Card';
import { OrderGoodsRow } from '../shared/OrderGoodsRow';
import type { SettleModel } from './SettleModel';
import type { SettlePreview } from './settlePreview';

type Props = { model: SettleModel; preview: SettlePreview };

/** What will be ordered: where it goes, the goods, the coupon, and what it all comes to. */
export const SettleContent = observer(function SettleContent({ model, preview }: Props) {
  const { proviceName, cityName, zoneName, address, receiverName, mobile } = model.address;
  const hasCoupons = preview.couponList.length > 0;
  return (
    <ScrollView style={styles.area} contentContainerStyle={styles.content}>
      <AddressCard
        mobile={mobile}
        receiverName={receiverName}
        place={[proviceName, cityName, zoneName, address].join(' ')}
        emptyText="填写我的收货地址"
        onPress={model.addressJump}
      />
      {preview.goodsList.map((goods, index) => (
        <Card key={index} supplier={goods.supplier}>
          <OrderGoodsRow {...goods} price={`￥${goods.price}`} number={`x ${goods.number}`} />
        </Card>
      ))}
      <Card>
        <Touch disabled={!hasCoupons} onPress={model.openCoupons}>
          <AmountLine
            label="优惠券"
            value={model.dfcouponName}
            trailing={hasCoupons ? <Picture source={pictures.arrowRight} style={styles.arrow} contentFit="contain" /> : null}
          />
        </Touch>
        <AmountLine label="Vesk豆" value="0" />
      </Card>
      <Card>
        <AmountLine label="商品总额" value={`¥${preview.totelPrice}`} />
        <AmountLine label="运费" value={`+ ￥${preview.freight}`} />
        <AmountLine strong label="总金额" value={`￥${model.payPrice}`} />
      </Card>
      {model.selectedCoupon ? <AppText style={styles.note}>注：优惠券一经使用概不退还</AppText> : null}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { padding: 12, gap: 10 },
  arrow: { width: 7, height: 12, marginLeft: 8 },
  note: { paddingHorizontal: 4, fontSize: 12, color: color.hint },
});
