/*
 * Shows in a bottom sheet how the amount to pay is made up: the total first, then the room charge
 * with its nights, then what was taken off. It adds up nothing itself. The amounts in `price` and
 * `reductions` are cents and pass through `plainYuan`, while the nightly prices are text and are
 * printed as they come.
 */
import { StyleSheet, View } from 'react-native';

import { CloseHeader } from '../../../components/bars/CloseHeader';
import { AppText } from '../../../components/base/AppText';
import { Price } from '../../../components/base/Price';
import { SumLine } from '../../../components/cards/Sums';
import { color, room } from '../../../components/kit/theme';
import { BottomSheet } from '../../../components/overlay/Sheet';
import { plainYuan } from '../../../core/util/money';
import type { BookingPrice } from './bookingPrice';

/** One night, at the price of one room. */
export type DailyRate = { date: string; name: string; price: string };

/** Something taken off. Without an amount the member missed it. */
export type Reduction = { label: string; amount?: number };

type Props = {
  visible: boolean;
  onClose: () => void;
  /**
   * `total` need not be `charge` less `saved`, since `bookingPrice` stops at zero: a charge of 400
   * cents with 2000 saved shows a total of 0.
   */
  price: Pick<BookingPrice, 'charge' | 'saved' | 'total'>;
  /**
   * Used with `rooms` for the wording only, so both must be the numbers that `price` was worked
   * out with.
   */
  nights: number;
  rooms: number;
  /**
   * The date is the React key of its row, so each night needs a date of its own.
   */
  dailyRates?: readonly DailyRate[];
  /**
   * An amount of 0 still gets a sum line; only an undefined one turns the label into a red line
   * without a figure. Labels are keys and must differ.
   */
  reductions: readonly Reduction[];
};

/**
 * Takes cents and puts the minus sign before the currency sign, but only above zero: 4000 is shown
 * as 40 yuan off, 0 without a sign.
 */
const off = (amount: number) => `${amount > 0 ? '-' : ''}￥${plainYuan(amount)}`;

/** How the amount to pay comes about, night by night. */
export function PriceDetailSheet({ visible, onClose, price, nights, rooms, dailyRates = [], reductions }: Props) {
  return (
    <BottomSheet visible={visible} onClose={onClose}>
      <CloseHeader title="优惠明细" onClose={onClose} />
      <View style={styles.lines}>
        <SumLine label="在线支付" value={<Price amount={plainYuan(price.total)} />} />
        <SumLine label="房费" value={`${nights}晚${rooms}间 共 ￥${plainYuan(price.charge)}`} />
        {dailyRates.map(({ date, name, price: nightly }) => (
          <View key={date} style={styles.night}>
            <AppText size="note" tone="hint">{`${date}  ${name}`}</AppText>
            <AppText size="note" tone="hint">{`${rooms} x ¥${nightly}`}</AppText>
          </View>
        ))}
        <View style={styles.line} />
        <SumLine label="享受优惠" tone="accentText" value={`共 ${price.saved > 0 ? '-' : ''}¥${plainYuan(price.saved)}`} />
        {reductions.map(({ label, amount }) =>
          amount === undefined ? (
            <AppText key={label} size="body" tone="danger" style={styles.missed}>
              {label}
            </AppText>
          ) : (
            <SumLine key={label} label={label} tone={amount > 0 ? 'accentText' : 'text'} value={off(amount)} />
          ),
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  lines: { paddingHorizontal: room.l, paddingBottom: room.xl },
  night: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 3 },
  line: { height: StyleSheet.hairlineWidth, marginVertical: room.m, backgroundColor: color.line },
  missed: { lineHeight: 32 },
});
