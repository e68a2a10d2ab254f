/*
 * Draws one saved delivery address as a card that slides aside to uncover a delete button. The row
 * keeps no state of its own: the parent says through isOpen whether it is drawn aside, and hears
 * of changes through onOpen. The main area, the pencil and the delete button each call their own
 * callback, so what happens to the address is decided by the parent.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import { SwipeRow } from '../../components/lists/SwipeRow';
import type { DeliveryAddress } from '../shared/deliveryAddress';

type Props = {
  address: DeliveryAddress;
  isOpen: boolean;
  onOpen: (isOpen: boolean) => void;
  onPress: () => void;
  onEdit: () => void;
  onDelete: () => void;
};

/**
 * Keeps the first three and the eighth to eleventh characters, so 13800000001 is shown as
 * 138****0001. An empty number is returned as it is, so that no lone stars appear.
 */
const masked = (mobile: string) => mobile && `${mobile.slice(0, 3)}****${mobile.slice(7, 11)}`;

export function AddressRow({ address, isOpen, onOpen, onPress, onEdit, onDelete }: Props) {
  const { receiverName, mobile, isDefault, proviceName, cityName, zoneName } = address;
  // Focus opens the row through the same onOpen that the swipe uses, so the parent's isOpen stays
  // the one record of it. Pressing only reports the wish to delete; the row does not close or
  // vanish by itself.
  const remove = (
    // Who comes by keyboard cannot draw the row aside.
    <Touch accessibilityLabel={`删除${receiverName}`} style={styles.delete} onFocus={() => onOpen(true)} onPress={onDelete}>
      <Icon name="trash-2" size={22} tone="white" />
    </Touch>
  );
  return (
    <SwipeRow isOpen={isOpen} onOpen={onOpen} action={remove} style={styles.card}>
      <View style={styles.face}>
        <Touch style={styles.content} onPress={onPress}>
          <View style={styles.person}>
            <AppText numberOfLines={1} style={styles.name}>
              {receiverName}
            </AppText>
            <AppText style={styles.mobile}>{masked(mobile)}</AppText>
            {isDefault === 1 ? <AppText style={styles.tag}>默认</AppText> : null}
          </View>
          <AppText numberOfLines={2} style={styles.place}>
            {proviceName + cityName + zoneName + address.address}
          </AppText>
        </Touch>
        <Touch accessibilityLabel={`编辑${receiverName}`} style={styles.edit} onPress={onEdit}>
          <Icon name="pencil" size={18} tone="hint" />
        </Touch>
      </View>
    </SwipeRow>
  );
}

/**
 * The edit button has a fixed width and the content takes the rest. Within the first line only the
 * name may shrink, so a long name is cut short while the number and the tag stay whole.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  face: { flexDirection: 'row', backgroundColor: color.card },
  content: { flex: 1, paddingLeft: 16, paddingVertical: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1, ...type.body, fontWeight: '600', color: color.text },
  mobile: { flexShrink: 0, ...type.body, color: color.text },
  tag: {
    flexShrink: 0,
    paddingHorizontal: 5,
    ...type.mini,
    color: color.accentText,
    borderWidth: 1,
    borderColor: color.accentText,
    borderRadius: 4,
  },
  place: { marginTop: 8, ...type.body, color: color.soft },
  edit: { width: 56, alignItems: 'center', justifyContent: 'center' },
  delete: { flex: 1, backgroundColor: color.buy, alignItems: 'center', justifyContent: 'center' },
});
