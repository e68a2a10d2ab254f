/*
 * Shows a hotel's place on a full-screen map with a sign above it. The route's name and
 * coordinates serve as the model and are passed on whole to the sheet of map apps. A tap on the
 * map opens that sheet, and closing it returns to the map. Whether the sheet is open is the
 * screen's only state.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PictureBar } from '../../components/detail/DetailBars';
import { color, corner, room, shadow } from '../../components/kit/theme';
import { MapAppSheet, type Destination } from '../../components/map/MapAppSheet';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { MapView } from '../../platform/mapView/MapView';

/** Where a hotel is. A tap hands its place to a map app. */
export const HotelMapScreen = defineScreen({
  params: { name: param.text(), lat: param.number(), lon: param.number() },
  model: (_context, place) => place,
  view: ({ model }) => <HotelMap {...model} />,
});

function HotelMap(hotel: Destination) {
  const [isLeaving, setLeaving] = useState(false);
  const { name, lat, lon } = hotel;
  // The map wants latitude and longitude written out, while the sheet takes the short names of the
  // params. The same point is both the centre and the marker.
  const place = { latitude: lat, longitude: lon };
  // The bar's wrapper is box-none: it takes no touches itself, so a tap beside the bar's buttons
  // still reaches the map below.
  return (
    <View style={styles.page}>
      <View style={styles.bar} pointerEvents="box-none">
        <PictureBar />
      </View>
      <Pressable accessibilityLabel={`用地图应用查看${name}`} style={styles.page} onPress={() => setLeaving(true)}>
        <MapView
          tiles={settings.mapTiles}
          center={place}
          zoom={15}
          markers={[{ key: 'hotel', ...place, content: <Sign name={name} /> }]}
        />
      </Pressable>
      <MapAppSheet place={hotel} visible={isLeaving} onClose={() => setLeaving(false)} />
    </View>
  );
}

/**
 * The marker's content: the name in a floating box with the pin beneath it.
 */
const Sign = ({ name }: { name: string }) => (
  <View style={styles.sign}>
    <View style={[styles.name, shadow.float]}>
      <AppText size="body" bold numberOfLines={2}>
        {name}
      </AppText>
      <AppText size="note" tone="accentText">
        导航去这里
      </AppText>
    </View>
    <Icon name="map-pin" size={36} filled tone="buy" />
  </View>
);

/**
 * The bar comes before the map in the tree, so it needs the zIndex to be drawn over it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  sign: { alignItems: 'center', gap: room.xs },
  name: {
    width: 220,
    paddingHorizontal: room.m,
    paddingVertical: room.s,
    borderRadius: corner.card,
    backgroundColor: color.card,
    alignItems: 'center',
  },
});
