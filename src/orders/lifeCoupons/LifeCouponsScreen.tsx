import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { fill } from '../../components/kit/fill';
import { color, corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import type { LifeCoupon } from './lifeCoupon';
import { LifeCoupons } from './LifeCoupons';

export const LifeCouponsScreen = defineScreen({
  model: (context) => new LifeCoupons(context),
  view: ({ model }) => (
    <Page title="生活优惠券">
      <PagedList
        pager={model.coupons}
        renderRow={(coupon) => <CouponCard coupon={coupon} onPress={() => void model.press(coupon)} />}
      />
      {model.time ? <Period time={model.time} /> : null}
      <LoadingView isShow={model.receiving.busy} />
    </Page>
  ),
});

const actions = { code: '查看激活码', receive: '立即领取', gone: '已领完' };

function CouponCard({ coupon, onPress }: { coupon: LifeCoupon; onPress: () => void }) {
  const { img, couponBelong, amount, remind, action } = coupon;
  return (
    <View style={styles.card}>
      <Picture source={img} placeholder={null} style={fill} />
      <View style={styles.words}>
        <AppText size="body" bold numberOfLines={1}>
          {couponBelong}
        </AppText>
        <View style={styles.value}>
          <Price size="l" tone="accentText" amount={amount} />
          <AppText size="note" tone="soft" numberOfLines={1} style={styles.remind}>
            {remind}
          </AppText>
        </View>
      </View>
      {action ? (
        <PrimaryButton
          small
          kind={action === 'code' ? 'second' : 'main'}
          disabled={action === 'gone'}
          title={actions[action]}
          onPress={onPress}
        />
      ) : null}
    </View>
  );
}

function Period({ time }: { time: string }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.period, { paddingBottom: room.l + bottom }]}>
      <AppText size="note" tone="soft">
        使用期限
      </AppText>
      <AppText size="note" tone="hint">
        {time}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 96,
    marginHorizontal: room.m,
    marginBottom: room.m,
    padding: room.l,
    borderRadius: corner.card,
    overflow: 'hidden',
    backgroundColor: color.card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
  },
  words: { flex: 1 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: room.s },
  remind: { flexShrink: 1 },
  period: { alignItems: 'center', paddingTop: room.m },
});
