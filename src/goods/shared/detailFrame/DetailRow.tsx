/*
 * Draws the label and value rows of a goods page. PlaceRow turns the state of a DeliveryPlace into
 * a value and leaves the drawing to DetailRow, which knows nothing of addresses.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Row } from '../../../components/cards/Row';
import { hasRegion, regionText } from '../../../orders/shared/deliveryAddress';
import type { DeliveryPlace } from '../DeliveryPlace';

type RowProps = {
  label: string;
  /** Keeps its line while it is not known. */
  value: string;
  /** Something to win, after the value. */
  hint?: string;
  /** Below the value. */
  note?: string;
  onPress?: () => void;
};

/** A row of a goods page: its spec, address or freight. */
export function DetailRow({ label, value, hint, note, onPress }: RowProps) {
  // An empty value is drawn as a no-break space, which keeps the row from losing its line. The
  // hint sits inside the same text, so it wraps with the value and shares its limit of two lines.
  return (
    <Row
      title={label}
      onPress={onPress}
      value={
        <View style={styles.texts}>
          <AppText size="body" numberOfLines={2} style={styles.value}>
            {value || '\u00A0'}
            {hint ? <AppText tone="accentText">{`  ${hint}`}</AppText> : null}
          </AppText>
          {note ? (
            <AppText size="note" tone="hint" style={styles.value}>
              {note}
            </AppText>
          ) : null}
        </View>
      }
    />
  );
}

type PlaceProps = { label: string; place: DeliveryPlace; note?: string };

/**
 * The place is read inside the observer, so this row follows a new address without the page around
 * it being drawn again.
 */
export const PlaceRow = observer(function PlaceRow({ label, place, note }: PlaceProps) {
  const { address, isAwaited, choose } = place;
  // While an address may still arrive the value stays empty; the request to choose one shows only
  // when none is expected.
  const value = hasRegion(address) ? regionText(address) : isAwaited ? '' : '请选择地址';
  return <DetailRow label={label} value={value} note={note} onPress={choose} />;
});

const styles = StyleSheet.create({ texts: { alignItems: 'flex-end' }, value: { textAlign: 'right' } });
