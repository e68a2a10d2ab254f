import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';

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

/** Where an order goes, with the striped edge of an envelope. */
export function AddressCard({ mobile, receiverName, place, isDefault = false, emptyText, onPress }: Props) {
  return (
    <View style={styles.card}>
      <Touch disabled={!onPress} accessibilityRole={onPress ? 'button' : 'none'} style={styles.row} onPress={onPress}>
        <Picture source={require('../../resource/imgs/checkout/location.png') as number} style={styles.pin} />
        {mobile || !emptyText ? (
          <View style={styles.texts}>
            <View style={styles.person}>
              <AppText numberOfLines={1} style={styles.name}>
                {receiverName}
              </AppText>
              <AppText style={styles.mobile}>{mobile}</AppText>
              {isDefault ? <AppText style={styles.tag}>默认</AppText> : null}
            </View>
            <AppText style={styles.place}>{place}</AppText>
          </View>
        ) : (
          <AppText style={[styles.texts, styles.name]}>{emptyText}</AppText>
        )}
        {onPress ? <Picture source={pictures.arrowRight} style={styles.arrow} contentFit="contain" /> : null}
      </Touch>
      <Picture source={require('../../resource/imgs/divider_order_detail.png') as number} style={styles.edge} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: color.card },
  row: { minHeight: 76, flexDirection: 'row', alignItems: 'center', padding: 14 },
  pin: { width: 28, height: 28 },
  texts: { flex: 1, marginHorizontal: 12 },
  person: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 16, fontWeight: '600', color: color.text },
  mobile: { marginLeft: 10, fontSize: 14, color: color.soft },
  tag: {
    marginLeft: 8,
    paddingHorizontal: 5,
    fontSize: 11,
    lineHeight: 16,
    borderRadius: 3,
    overflow: 'hidden',
    color: color.accentText,
    backgroundColor: color.page,
  },
  place: { marginTop: 5, fontSize: 13, lineHeight: 19, color: color.soft },
  arrow: { width: 7, height: 12 },
  edge: { height: 4, alignSelf: 'stretch' },
});
