import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { color } from '../../components/kit/theme';
import { OrderButtons } from '../shared/OrderButtons';
import type { ShopOrderDetailModel } from './ShopOrderDetailModel';

/** What can be done with the order, always in reach. */
export const OrderActions = observer(function OrderActions({ model }: { model: ShopOrderDetailModel }) {
  const { bottom } = useSafeAreaInsets();
  const { actions, receipt, orderSn } = model;
  if (actions.length === 0) return null;
  return (
    <View style={[styles.bar, { paddingBottom: 8 + bottom }]}>
      <OrderButtons actions={actions} payTitle="去付款" orderNo={orderSn} receipt={receipt} onPress={model.act} />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
    paddingTop: 8,
    paddingHorizontal: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
    backgroundColor: color.card,
  },
});
