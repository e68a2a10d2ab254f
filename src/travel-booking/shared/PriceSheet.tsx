/*
 * Lists in a bottom sheet what makes up the price of a tour. Unit prices come from the departure
 * and head counts from the party, while reductions and the remainder arrive as finished text in
 * `more`. No sum is worked out here, so the caller has to keep `more` in step with the lines above
 * it.
 */
import { StyleSheet, View } from 'react-native';

import { CloseHeader } from '../../components/bars/CloseHeader';
import { AppText } from '../../components/base/AppText';
import { SumLine } from '../../components/cards/Sums';
import { room } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import type { DepartureStock } from '../../travel/shared/booking';
import { hasSingleRoom, type Party } from './tourPrice';

type Props = Party & {
  visible: boolean;
  onClose: () => void;
  departure?: DepartureStock;
  /** Taken off, and what remains. */
  more?: readonly [label: string, value: string][];
};

/** How the price of a tour comes about. */
export function PriceSheet({ visible, onClose, departure, more = [], ...party }: Props) {
  const { adultCount, childrenCount } = party;
  // Without a departure each price is 0, so two adults read ¥0*2. The defaults stand in for
  // undefined only, not for null.
  const { adultPrice = 0, childPrice = 0, roomChargePrice = 0 } = departure ?? {};
  // Two adults at 100 and one child at 60 give ¥100*2 and ¥60*1; a group of 0 gets no line. The
  // hint 暂无信息 needs both counts at 0 and `more` empty. Labels in `more` are React keys and must
  // differ.
  return (
    <BottomSheet visible={visible} onBack={onClose}>
      <CloseHeader title="价格明细" way="取消" onClose={onClose} />
      <View style={styles.lines}>
        {adultCount + childrenCount + more.length === 0 ? (
          <AppText size="note" tone="hint" style={styles.none}>
            暂无信息
          </AppText>
        ) : null}
        {adultCount > 0 ? <SumLine label="成人费用" value={`¥${adultPrice}*${adultCount}`} /> : null}
        {childrenCount > 0 ? <SumLine label="儿童费用" value={`¥${childPrice}*${childrenCount}`} /> : null}
        {hasSingleRoom(party) ? <SumLine label="单房差" value={`¥${roomChargePrice}`} /> : null}
        {more.map(([label, value]) => (
          <SumLine key={label} label={label} value={value} />
        ))}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  lines: { minHeight: 200, paddingHorizontal: room.l, paddingBottom: room.xl },
  none: { marginTop: room.xxl, textAlign: 'center' },
});
