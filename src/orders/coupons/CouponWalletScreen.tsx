import { StyleSheet } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { List } from '../../components/base/List';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CouponCard } from './CouponCard';
import { CouponWallet } from './CouponWallet';

export const CouponWalletScreen = defineScreen({
  params: { indexType: param.number() },
  model: (context, { indexType }) => new CouponWallet(context, indexType === 1),
  view: ({ model }) => (
    <LoadFrame loader={model.coupons} bar={<NavBar title="优惠券" lineColor={color.clear} onBackPress={model.back} />}>
      {(coupons) => (
        <List
          data={coupons}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={styles.list}
          ListEmptyComponent={<NoDataView image={pictures.blankImageIcon} text="您当前没有优惠券奥" />}
          renderItem={({ item }) => <CouponCard coupon={item} onPress={() => model.use(item)} />}
        />
      )}
    </LoadFrame>
  ),
});

const styles = StyleSheet.create({
  list: { paddingVertical: 12, gap: 10, alignItems: 'center' },
});
