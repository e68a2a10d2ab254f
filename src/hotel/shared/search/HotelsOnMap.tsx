import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { corner } from '../../../components/kit/theme';
import { MapSide } from '../../../components/map/MapSide';
import { placeOf, type HotelItem } from './hotelItem';
import { FromPrice, Rating } from './HotelRow';

type Props = { hotels: readonly HotelItem[]; most?: number; onHotel: (hotel: HotelItem) => void };

/** Hotels on a map, for the back of their list. */
export function HotelsOnMap({ hotels, most, onHotel }: Props) {
  return (
    <MapSide
      rows={hotels}
      most={most}
      placeOf={({ hotelId, name, lat, lon, vipPrice }) => ({ key: String(hotelId), name, lat, lon, price: vipPrice, unit: '起' })}
      height={116}
      onPress={onHotel}
      renderCard={(hotel) => (
        <>
          <Picture source={hotel.image} style={styles.picture} />
          <View style={styles.texts}>
            <AppText size="body" bold numberOfLines={1}>
              {hotel.name}
            </AppText>
            <Rating {...hotel} />
            <AppText size="note" tone="hint" numberOfLines={1}>
              {placeOf(hotel)}
            </AppText>
            <View style={styles.price}>
              <FromPrice amount={hotel.vipPrice} />
            </View>
          </View>
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: 88, height: 88, borderRadius: corner.inner },
  texts: { flex: 1 },
  price: { marginTop: 'auto' },
});
