import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseHeader } from '../../components/bars/CloseHeader';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import type { SettleModel } from './SettleModel';
import type { CheckoutCoupon } from './settlePreview';

/** One coupon of those that the order can use, or none. */
export const CouponSheet = observer(function CouponSheet({ model }: { model: SettleModel }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet visible={model.isShowCouponDialog} onClose={model.closeCoupons} dim={0.7} style={styles.sheet}>
      <CloseHeader title="优惠" onClose={model.closeCoupons} />
      <AppText style={styles.hint}>请选择优惠券</AppText>
      <ScrollView accessibilityRole="radiogroup" style={styles.list} contentContainerStyle={styles.rows}>
        {model.preview?.couponList.map((coupon) => (
          <CouponRow
            key={coupon.couponId}
            coupon={coupon}
            isChosen={coupon === model.selectedCoupon}
            onPress={() => model.couponSelect(coupon)}
          />
        ))}
      </ScrollView>
      <AppText style={styles.note}>以上价格计算仅为初步预估，不代表最终购买价格</AppText>
      <PrimaryButton title="确定" style={[styles.button, { marginBottom: 16 + bottom }]} onPress={model.closeCoupons} />
    </BottomSheet>
  );
});

type RowProps = { coupon: CheckoutCoupon; isChosen: boolean; onPress: () => void };

function CouponRow({ coupon, isChosen, onPress }: RowProps) {
  return (
    <Touch
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={[styles.row, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <Picture source={isChosen ? pictures.chosen : pictures.notChosen} style={styles.mark} />
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.name}>
          <AppText style={styles.sign}>￥</AppText>
          <AppText style={styles.amount}>{coupon.amount}</AppText>
          {'  '}
          {coupon.couponName}
        </AppText>
        <AppText style={styles.detail}>满{coupon.samount}使用</AppText>
        <AppText style={styles.detail}>使用期限 {coupon.endtime}</AppText>
      </View>
      <AppText style={styles.taken}>已领取</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  sheet: { height: '70%' },
  hint: { paddingHorizontal: 16, paddingBottom: 10, fontSize: 13, color: color.hint },
  list: { flex: 1 },
  rows: { paddingHorizontal: 16, gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: color.line,
    backgroundColor: color.fill,
  },
  chosen: { borderColor: color.tint },
  mark: { width: 20, height: 20 },
  texts: { flex: 1, marginHorizontal: 12 },
  name: { fontSize: 14, color: color.text },
  sign: { fontSize: 14, fontWeight: '600', color: color.accentText },
  amount: { fontSize: 26, fontWeight: '700', color: color.accentText },
  detail: { marginTop: 3, fontSize: 12, color: color.hint },
  taken: { fontSize: 12, color: color.mark },
  note: { paddingTop: 12, textAlign: 'center', fontSize: 11, color: color.hint },
  button: { marginHorizontal: 16, marginTop: 12 },
});
