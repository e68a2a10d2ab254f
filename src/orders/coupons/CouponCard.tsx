import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { RowAction } from '../../components/goods/RowAction';
import { fill } from '../../components/kit/fill';
import { fixPt } from '../../components/kit/sizes';
import { color, corner, type } from '../../components/kit/theme';
import type { MemberCoupon } from './CouponWallet';

const grounds = {
  usable: () => require('../../resource/imgs/orders/couponBackground.png') as number,
  used: () => require('../../resource/imgs/orders/couponUsedBackground.png') as number,
};

export function CouponCard({ coupon, onPress }: { coupon: MemberCoupon; onPress: () => void }) {
  const { amount, threshold, name, startTime, endTime, isUsable } = coupon;
  return (
    <Touch style={styles.card} onPress={onPress}>
      <View style={[styles.paper, { right: '31.4%' }]} />
      <View style={[styles.paper, { left: '72.8%' }]} />
      <Picture source={isUsable ? grounds.usable() : grounds.used()} style={fill} />
      <View style={styles.text}>
        <AppText size="body" bold numberOfLines={1} tone={isUsable ? 'text' : 'hint'} style={styles.name}>
          <AppText tone={isUsable ? 'accentText' : 'hint'}>
            ¥ <AppText style={styles.amount}>{amount} </AppText>
          </AppText>
          {name}
        </AppText>
        <AppText size="note" tone={isUsable ? 'text' : 'hint'}>
          满{threshold}使用
        </AppText>
        <AppText size="mini" tone="hint" numberOfLines={1}>
          使用期限{startTime}-{endTime}
        </AppText>
      </View>
      <View style={styles.end}>
        {isUsable ? (
          <RowAction title="去使用" />
        ) : (
          <Picture
            source={require('../../resource/imgs/orders/couponUsed.png') as number}
            accessibilityLabel="已使用"
            style={styles.stamp}
          />
        )}
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  card: { width: fixPt(351), height: fixPt(96), flexDirection: 'row', alignItems: 'center' },
  /** On both sides of the picture's tear, until it has come. */
  paper: { ...fill, borderRadius: corner.inner, backgroundColor: color.card },
  text: { width: fixPt(244), paddingLeft: 16, paddingRight: 6 },
  name: { lineHeight: 32 },
  amount: type.large,
  end: { flex: 1, alignItems: 'center' },
  stamp: { width: 60, height: 60 },
});
