import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Tag } from '../base/Tag';
import { Card } from '../cards/Card';
import { room } from '../kit/theme';

type Props = {
  /** Without it `emptyText`, if there is one, asks for an address. */
  mobile: string;
  receiverName: string;
  /** Region and street, as the screen joins them. */
  place: string;
  isDefault?: boolean;
  emptyText?: string;
  /** Absent on orders, whose address is settled. */
  onPress?: () => void;
};

/** Where an order goes. */
export function AddressCard({ mobile, receiverName, place, isDefault = false, emptyText, onPress }: Props) {
  return (
    <Card onPress={onPress}>
      <View style={styles.row}>
        <Icon name="map-pin" tone="accent" size={24} />
        {mobile || !emptyText ? (
          <View style={styles.texts}>
            <View style={styles.person}>
              <AppText size="body" bold numberOfLines={1} style={styles.name}>
                {receiverName}
              </AppText>
              <AppText size="body" tone="soft">
                {mobile}
              </AppText>
              {isDefault ? <Tag>默认</Tag> : null}
            </View>
            <AppText size="note" tone="soft">
              {place}
            </AppText>
          </View>
        ) : (
          <AppText size="body" bold style={styles.texts}>
            {emptyText}
          </AppText>
        )}
        {onPress ? <Icon name="chevron-right" size={16} tone="mark" /> : null}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: room.m },
  texts: { flex: 1, gap: room.xs },
  person: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  name: { flexShrink: 1 },
});
