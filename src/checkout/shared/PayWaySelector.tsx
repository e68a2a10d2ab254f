import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseHeader } from '../../components/bars/CloseHeader';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { PayWayRows } from '../../components/forms/PayWayRows';
import { color } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import type { MallPayment } from './MallPayment';
import { mallPayWays } from './mallPayWays';

/** The sheet in which the member chooses how to pay. Only its own controls close it. */
export const PayWaySelector = observer(function PayWaySelector({ payment }: { payment: MallPayment }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet visible={payment.showPayWaySelector} onBack={payment.close} dim={0.7}>
      <CloseHeader title="请选择支付方式" onClose={payment.close} />
      <View style={styles.amount}>
        <AppText style={styles.label}>实付金额：</AppText>
        <AppText style={styles.sign}>
          ¥<AppText style={styles.price}>{payment.price}</AppText>
        </AppText>
      </View>
      <PayWayRows ways={mallPayWays(payment.isInstalled)} selected={payment.currentPayWay} onSelect={payment.choose} />
      <PrimaryButton
        title="去付款"
        style={[styles.button, { marginBottom: 16 + bottom }]}
        onPress={() => void payment.gotoPay()}
      />
    </BottomSheet>
  );
});

const styles = StyleSheet.create({
  amount: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    paddingVertical: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  label: { fontSize: 14, color: color.soft },
  sign: { fontSize: 18, fontWeight: '600', color: color.text },
  price: { fontSize: 32, fontWeight: '700' },
  button: { marginHorizontal: 16, marginTop: 20 },
});
