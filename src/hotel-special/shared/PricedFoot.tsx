/*
 * Shows the amount to pay beside a button, and a sheet with the lines behind it. Amounts arrive in
 * cents and become yuan just for display. The total is not added up from the lines, so the caller
 * must keep the two in agreement.
 */
import { StyleSheet, View } from 'react-native';

import { CloseHeader } from '../../components/bars/CloseHeader';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { SumLine, SumTotal } from '../../components/cards/Sums';
import { room } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import { PayFoot } from '../../components/pay/PayFoot';
import { plainYuan } from '../../core/util/money';

/** What makes up a price, in cents. */
type PriceLine = readonly [label: string, amount: number];

type Props = {
  /** In cents; undefined until it is known. */
  total: number | undefined;
  /**
   * The label is also the key of its row, so no two lines may share one.
   */
  lines: readonly PriceLine[];
  button: string;
  busy: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/** The amount to pay with its button; a sheet tells how it comes about. */
export function PricedFoot({ total, lines, button, ...action }: Props) {
  // Compared with undefined, and not tested for truth, so that a total of 0 cents still shows as
  // an amount.
  const amount = total === undefined ? undefined : plainYuan(total);
  return (
    <PayFoot
      amount={amount}
      detail={(sheet) => (
        <BottomSheet {...sheet}>
          <CloseHeader title="价格明细" onClose={sheet.onClose} />
          <View style={styles.lines}>
            {lines.map(([label, cents]) => (
              <SumLine key={label} label={label} value={`￥${plainYuan(cents)}`} />
            ))}
            <SumTotal label="实付金额" amount={amount} />
          </View>
        </BottomSheet>
      )}
    >
      <PrimaryButton title={button} {...action} />
    </PayFoot>
  );
}

const styles = StyleSheet.create({ lines: { paddingHorizontal: room.l, paddingBottom: room.xl } });
