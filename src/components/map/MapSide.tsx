import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '../../core/env/settings';
import { MapView } from '../../platform/mapView/MapView';
import { Touch } from '../base/Touch';
import { width } from '../kit/sizes';
import { color, corner, room, shadow } from '../kit/theme';
import { Carousel } from '../pictures/Carousel';
import { PricePin } from './PricePin';

const cardWidth = width * 0.8;

type MapPlace = { key: string; name: string; lat: number; lon: number; price: string; unit?: string };

type Props<Row> = {
  rows: readonly Row[];
  /** How many of them, counted from the end. */
  most?: number;
  placeOf: (row: Row) => MapPlace;
  /** The card of a row above the map. */
  renderCard: (row: Row) => ReactElement;
  height: number;
  onPress: (row: Row) => void;
};

/** The latest rows of a list as prices on a map, and as cards above it. Both choose the one in the middle. */
export function MapSide<Row>({ rows, most = 20, placeOf, renderCard, height, onPress }: Props<Row>) {
  const [current, setCurrent] = useState(0);
  const shown = rows
    .map((row) => ({ row, ...placeOf(row) }))
    .filter(({ lat, lon }) => Number.isFinite(lat) && Number.isFinite(lon))
    .slice(-most);
  const centre = shown[current] ?? shown[0];
  if (!centre) return <View style={styles.page} />;
  return (
    <View style={styles.page}>
      <MapView
        tiles={settings.mapTiles}
        center={{ latitude: centre.lat, longitude: centre.lon }}
        // The chosen one comes last, and so lies over its neighbours.
        markers={[...shown.filter((place) => place !== centre), centre].map((place) => ({
          key: place.key,
          latitude: place.lat,
          longitude: place.lon,
          label: place.name,
          content: <PricePin price={place.price} unit={place.unit} chosen={place === centre} />,
          onPress: () => setCurrent(shown.indexOf(place)),
        }))}
      />
      <View style={styles.cards} pointerEvents="box-none">
        <Carousel
          data={shown}
          width={width}
          height={height}
          itemWidth={cardWidth}
          page={current}
          autoplay={0}
          loop={false}
          dots={false}
          onSnap={setCurrent}
          renderItem={({ row }) => (
            <Touch style={[styles.card, shadow.float]} onPress={() => onPress(row)}>
              {renderCard(row)}
            </Touch>
          )}
        />
      </View>
    </View>
  );
}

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
});
