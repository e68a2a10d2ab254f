import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '../../components/kit/colors';
import type { OrderAction } from '../shared/mallOrderState';
import { OrderButton } from '../shared/OrderButton';
import type { ShopOrderDetailModel } from './shopOrderDetailModel';

const titles: Record<OrderAction, string> = { redeemCodes: '查看兑换码', pay: '去付款', confirmReceipt: '确认收货' };

/** What can be done with the order, always in reach. */
export const OrderActions = observer(function OrderActions({ model }: { model: ShopOrderDetailModel }) {
  const { bottom } = useSafeAreaInsets();
  const { actions, receipt, orderSn } = model;
  if (actions.length === 0) return null;
  return (
    <View style={[styles.bar, { paddingBottom: 8 + bottom }]}>
      {actions.map((action) => (
        <OrderButton
          key={action}
          title={titles[action]}
          outline={action === 'redeemCodes'}
          busy={action === 'confirmReceipt' && receipt.isRunning(orderSn)}
          onPress={() => model.act(action)}
        />
      ))}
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
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
});
