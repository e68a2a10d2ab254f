import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Tag } from '../../components/base/Tag';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import { NavigateButton } from '../../components/map/NavigateButton';
import { asNumber } from '../../core/util/read';
import type { GasStation } from './gasStation';

type Props = { station: GasStation; onPress: () => void };

/** A station of the list. The way there lies beside the area that opens it. */
export function StationRow({ station, onPress }: Props) {
  const { title, distance, lat, lng } = station;
  return (
    <View style={styles.card}>
      <Touch accessibilityLabel={title} style={styles.open} onPress={onPress}>
        <StationFacts station={station} />
      </Touch>
      <View style={styles.way}>
        <NavigateButton place={{ name: title, lat, lon: lng }} distance={distance} />
      </View>
    </View>
  );
}

/** Name, place and price. */
export function StationFacts({ station }: { station: GasStation }) {
  const { logoSmall, title, address, price, intPrice, discount } = station;
  return (
    <>
      <Picture source={logoSmall} style={styles.logo} />
      <View style={styles.words}>
        <AppText size="body" bold numberOfLines={1}>
          {title}
        </AppText>
        <AppText size="note" tone="hint" numberOfLines={1}>
          {address}
        </AppText>
        <View style={styles.price}>
          <AppText size="note" tone="soft">
            优惠价
          </AppText>
          <Price amount={price} />
        </View>
        <View style={styles.old}>
          <AppText size="note" tone="hint" style={styles.was}>
            {asNumber(intPrice) > asNumber(price) ? `原价￥${intPrice}` : ''}
          </AppText>
          {asNumber(discount) > 0 ? <Tag>{`省￥${discount}`}</Tag> : null}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: room.m, marginBottom: room.m, borderRadius: corner.card, backgroundColor: color.card },
  open: { padding: room.l, flexDirection: 'row', gap: room.m },
  logo: { width: 44, height: 44, borderRadius: 22 },
  words: { flex: 1 },
  price: { flexDirection: 'row', alignItems: 'baseline', gap: room.xs, marginTop: 6 },
  old: { minHeight: 18, flexDirection: 'row', alignItems: 'center', gap: 6 },
  was: { textDecorationLine: 'line-through' },
  way: { position: 'absolute', right: room.l, bottom: room.l },
});
