import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { CloseHeader } from '../../components/bars/CloseHeader';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import { CouponRow } from './CouponRow';
import type { SettleModel } from './SettleModel';

/** One coupon of those that the order can use, or none. */
export const CouponSheet = observer(function CouponSheet({ model }: { model: SettleModel }) {
  return (
    <BottomSheet visible={model.dialog === 'coupon'} onClose={model.closeDialog} style={styles.sheet}>
      <CloseHeader title="优惠" onClose={model.closeDialog} />
      <AppText size="note" tone="hint" style={styles.hint}>
        请选择优惠券
      </AppText>
      <Scroll accessibilityRole="radiogroup" style={styles.list} contentContainerStyle={styles.rows}>
        {model.preview?.couponList.map((coupon) => (
          <CouponRow
            key={coupon.id}
            amount={coupon.amount}
            name={coupon.name}
            notes={[`满${coupon.threshold}使用`, `使用期限 ${coupon.until}`]}
            isChosen={coupon === model.selectedCoupon}
            onPress={() => model.toggleCoupon(coupon)}
          />
        ))}
      </Scroll>
      <AppText size="mini" tone="hint" style={styles.note}>
        以上价格计算仅为初步预估，不代表最终购买价格
      </AppText>
      <PrimaryButton title="确定" style={styles.button} onPress={model.closeDialog} />
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  sheet: { maxHeight: '70%' },
  hint: { paddingHorizontal: room.l, paddingBottom: room.s },
  list: { flexGrow: 0, flexShrink: 1 },
  rows: { paddingHorizontal: room.l, gap: room.m },
  note: { paddingTop: room.m, textAlign: 'center' },
  button: { marginHorizontal: room.l, marginTop: room.m, marginBottom: room.l },
});
