import { StyleSheet, View } from 'react-native';

import { CloseHeader } from '../bars/CloseHeader';
import { AppText } from '../base/AppText';
import { Price } from '../base/Price';
import { PrimaryButton } from '../base/PrimaryButton';
import { PayWayRows, type PayWay } from '../forms/PayWayRows';
import { room } from '../kit/theme';
import { BottomSheet } from '../overlay/Sheet';

type Props<Key> = {
  visible: boolean;
  onClose: () => void;
  title?: string;
  amount?: string | number;
  ways: readonly PayWay<Key>[];
  selected?: Key;
  onSelect: (way: Key) => void;
  button?: string;
  onPay: () => void;
};

/** Asks how to pay. Only its own controls close it. */
export function PaySheet<Key extends string | number>({
  visible,
  onClose,
  title = '请选择支付方式',
  amount,
  button = '去付款',
  onPay,
  ...ways
}: Props<Key>) {
  return (
    <BottomSheet visible={visible} onBack={onClose}>
      <CloseHeader title={title} onClose={onClose} />
      {amount === undefined ? null : (
        <View style={styles.amount}>
          <AppText size="note" tone="soft">
            实付金额
          </AppText>
          <Price size="xl" tone="text" amount={amount} />
        </View>
      )}
      <PayWayRows {...ways} />
      <PrimaryButton title={button} style={styles.button} onPress={onPay} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  amount: { alignItems: 'center', paddingTop: room.xs, paddingBottom: room.l },
  button: { marginHorizontal: room.l, marginTop: room.m, marginBottom: room.l },
});
