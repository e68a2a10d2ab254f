/*
 * Shows hotels on a map with a strip of cards over it, and keeps the two in step. A single index,
 * `current`, joins them: a tap on a pin or a swipe to a card sets it, and from it follow the
 * centre of the map, the highlighted pin and the page of the carousel. A tap on a card leaves
 * through `onHotel`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { color, corner, room, shadow } from '../../components/kit/theme';
import { Carousel } from '../../components/pictures/Carousel';
import { settings } from '../../core/env/settings';
import { MapView } from '../../platform/mapView/MapView';
import { placeOf, type HotelItem } from './hotelItem';
import { FromPrice, Rating } from './HotelRow';
import { PricePin } from './PricePin';

/**
 * Upper limit for pins and cards at one time.
 */
const most = 20;
/**
 * Narrower than the screen, so the edges of the neighbouring cards can be seen.
 */
const cardWidth = width * 0.8;

type Props = { hotels: readonly HotelItem[]; onHotel: (hotel: HotelItem) => void };

/** The latest hotels as prices on a map, and as cards above it. Both choose the one in the middle. */
export function MapSide({ hotels, onHotel }: Props) {
  // An index into `shown`, not into `hotels`.
  const [current, setCurrent] = useState(0);
  // Hotels without a usable position go first, so that they take up none of the places. Of 50
  // hotels with 45 positions, the last 20 of those 45 remain.
  const shown = hotels.filter(({ lat, lon }) => Number.isFinite(lat) && Number.isFinite(lon)).slice(-most);
  // The list can shrink while `current` stays: index 15 in a list of 6 finds nothing, and the
  // first hotel steps in.
  const centre = shown[current] ?? shown[0];
  // With no hotel to show there is no centre either, so only the empty page is drawn. This has to
  // stay below `useState`, as hooks must run on every render.
  if (!centre) return <View style={styles.page} />;
  return (
    <View style={styles.page}>
      <MapView
        tiles={settings.mapTiles}
        center={{ latitude: centre.lat, longitude: centre.lon }}
        // The chosen one comes last, and so lies over its neighbours.
        markers={[...shown.filter((hotel) => hotel !== centre), centre].map((hotel) => ({
          key: String(hotel.hotelId),
          latitude: hotel.lat,
          longitude: hotel.lon,
          label: hotel.name,
          content: <PricePin price={hotel.vipPrice} chosen={hotel === centre} />,
          // The index is looked up in `shown` because the markers stand in another order. With A,
          // B, C and B chosen, the markers are A, C, B; a tap on C must give 2, not its place
          // among the markers.
          onPress: () => setCurrent(shown.indexOf(hotel)),
        }))}
      />
      <View style={styles.cards} pointerEvents="box-none">
        <Carousel
          data={shown}
          width={width}
          height={116}
          itemWidth={cardWidth}
          page={current}
          autoplay={0}
          loop={false}
          dots={false}
          onSnap={setCurrent}
          renderItem={(hotel) => (
            <Touch style={[styles.card, shadow.float]} onPress={() => onHotel(hotel)}>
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
            </Touch>
          )}
        />
      </View>
    </View>
  );
}

/**
 * The cards float over the top of the map. `marginTop: 'auto'` pushes the price to the bottom of
 * its card.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  cards: { position: 'absolute', top: room.m, left: 0, right: 0 },
  card: {
    marginHorizontal: 6,
    padding: room.m,
    borderRadius: corner.card,
    backgroundColor: color.card,
    flexDirection: 'row',
    gap: room.m,
  },
  picture: { width: 88, height: 88, borderRadius: corner.inner },
  texts: { flex: 1 },
  price: { marginTop: 'auto' },
});
