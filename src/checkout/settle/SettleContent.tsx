import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { SumLine, SumTotal } from '../../components/cards/Sums';
import { room } from '../../components/kit/theme';
import { AddressCard } from '../../components/orders/AddressCard';
import { ItemRow } from '../../components/orders/ItemRow';
import { SellerHead } from '../../components/orders/SellerHead';
import type { SettleModel } from './SettleModel';
import type { SettlePreview } from './settlePreview';

type Props = { model: SettleModel; preview: SettlePreview };

/** What will be ordered: where it goes, the goods, the coupon, and what it all comes to. */
export const SettleContent = observer(function SettleContent({ model, preview }: Props) {
  const { receiverName, mobile } = model.address;
  return (
    <>
      <AddressCard
        mobile={mobile}
        receiverName={receiverName}
        place={model.place}
        emptyText="填写我的收货地址"
        onPress={model.chooseAddress}
      />
      {preview.goodsList.map(({ supplier, number, ...goods }, index) => (
        <Card key={index}>
          <SellerHead name={supplier} />
          <ItemRow {...goods} number={`x ${number}`} />
        </Card>
      ))}
      <Card flush>
        <Row
          title="优惠券"
          value={
            model.selectedCoupon ? (
              <AppText size="body" tone="accentText" bold>
                {model.couponText}
              </AppText>
            ) : (
              model.couponText
            )
          }
          onPress={preview.couponList.length > 0 ? () => model.openDialog('coupon') : undefined}
        />
      </Card>
      <Card>
        <SumLine label="商品总额" value={`¥${preview.goodsTotal}`} />
        <SumLine label="运费" value={`+ ￥${preview.freight}`} />
        <SumTotal label="总金额" amount={model.payPrice} />
      </Card>
      {model.selectedCoupon ? (
        <AppText size="note" tone="hint" style={styles.note}>
          注：优惠券一经使用概不退还
        </AppText>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({ note: { paddingHorizontal: room.l, paddingBottom: room.m } });
