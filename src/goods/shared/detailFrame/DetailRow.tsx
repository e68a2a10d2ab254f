import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Touch } from '../../../components/base/Touch';
import { pictures } from '../../../components/kit/pictures';
import { color } from '../../../components/kit/theme';
import { hasRegion, regionText } from '../../../orders/shared/deliveryAddress';
import type { DeliveryPlace } from '../DeliveryPlace';

type RowProps = {
  label: string;
  value: string;
  /** In red beside the value. */
  hint?: string;
  /** Below the value. */
  note?: string;
  arrow?: boolean;
  onPress?: () => void;
};

/** A white group of rows. */
export function DetailRows({ children }: { children: ReactNode }) {
  return <View style={styles.rows}>{children}</View>;
}

/** What is chosen for the goods: its spec, address or freight. */
export function DetailRow({ label, value, hint, note, arrow = false, onPress }: RowProps) {
  return (
    <Touch disabled={!onPress} style={styles.row} onPress={onPress}>
      <AppText style={styles.label}>{label}</AppText>
      <View style={styles.texts}>
        <AppText numberOfLines={1} style={styles.value}>
          {value}
          {hint ? <AppText style={styles.hint}>{`  ${hint}`}</AppText> : null}
        </AppText>
        {note ? <AppText style={styles.note}>{note}</AppText> : null}
      </View>
      {arrow ? <Picture source={pictures.arrowRight} style={styles.arrow} /> : null}
    </Touch>
  );
}

export const AddressRow = observer(function AddressRow({
  label,
  place,
  note,
}: {
  label: string;
  place: DeliveryPlace;
  note?: string;
}) {
  const { address, choose } = place;
  const value = hasRegion(address) ? regionText(address) : '请选择地址';
  return <DetailRow label={label} value={value} note={note} arrow onPress={choose} />;
});

const styles = StyleSheet.create({
  rows: { marginTop: 10, paddingHorizontal: 16, backgroundColor: color.card },
  row: { minHeight: 50, paddingVertical: 13, flexDirection: 'row', alignItems: 'flex-start' },
  label: { minWidth: 52, fontSize: 14, lineHeight: 22, color: color.hint },
  texts: { flex: 1 },
  value: { fontSize: 14, lineHeight: 22, color: color.text },
  hint: { color: color.accentText },
  note: { marginTop: 2, fontSize: 12, lineHeight: 18, color: color.hint },
  arrow: { width: 7, height: 12, marginTop: 5, marginLeft: 10 },
});
