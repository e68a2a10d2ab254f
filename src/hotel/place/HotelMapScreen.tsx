/*
 * Shows one hotel on a map and hands its position to a map app of the user's choice. The route
 * params become the model's `place`, which feeds the centre, the marker and the later handover. A
 * tap on the map sets `isShowModal`, which opens the sheet of apps; a pick goes to `open`, which
 * closes the sheet and calls `turn2MapApp`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PictureBar } from '../../components/detail/DetailBars';
import { color, corner, room, shadow } from '../../components/kit/theme';
import type { MapApp } from '../../components/map/mapLinks';
import { turn2MapApp } from '../../components/map/turn2MapApp';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { makeModel } from '../../core/util/makeModel';
import { MapView } from '../../platform/mapView/MapView';
import { ChoiceSheet } from '../shared/ChoiceSheet';

/**
 * `app` is the key that `turn2MapApp` understands; `name` is only what the sheet shows.
 */
const apps: { app: MapApp; name: string }[] = [
  { app: 'gaode', name: '高德地图' },
  { app: 'baidu', name: '百度地图' },
  { app: 'qq', name: '腾讯地图' },
];

type Place = { name: string; lat: number; lon: number };

/**
 * Holds the place, which stays the same for the life of the screen, and whether the sheet of apps
 * is open.
 */
class HotelMapModel {
  isShowModal = false;

  constructor(readonly place: Place) {
    makeModel(this);
  }

  show(isShown: boolean): void {
    this.isShowModal = isShown;
  }

  open(app: MapApp): void {
    const { lon, lat, name } = this.place;
    // The sheet closes before the handover, so a user who comes back from the map app finds the
    // map and not the open sheet.
    this.isShowModal = false;
    // Longitude goes first here, unlike in `Place`. Both are numbers, so the type check would not
    // notice a swap.
    void turn2MapApp(lon, lat, app, name);
  }
}

/** Where a hotel is. A tap hands its place to a map app. */
export const HotelMapScreen = defineScreen({
  params: { name: param.text(), lat: param.number(), lon: param.number() },
  model: (_context, place) => new HotelMapModel(place),
  view: ({ model }) => {
    const { name, lat, lon } = model.place;
    // Centre and marker share this point, so the sign starts out in the middle of the map.
    const place = { latitude: lat, longitude: lon };
    // The bar lies over the map. With `box-none` it lets touches beside its own buttons through to
    // the `Pressable` beneath. No option of the sheet is ever marked as chosen, because a pick
    // acts at once.
    return (
      <View style={styles.page}>
        <Pressable accessibilityLabel={`用地图应用查看${name}`} style={styles.page} onPress={() => model.show(true)}>
          <MapView
            tiles={settings.mapTiles}
            center={place}
            zoom={15}
            markers={[{ key: 'hotel', ...place, content: <Sign name={name} /> }]}
          />
        </Pressable>
        <View style={styles.bar} pointerEvents="box-none">
          <PictureBar />
        </View>
        <ChoiceSheet
          title="选择地图"
          visible={model.isShowModal}
          options={apps}
          nameOf={(app) => app.name}
          isChosen={() => false}
          onPick={({ app }) => model.open(app)}
          onClose={() => model.show(false)}
        />
      </View>
    );
  },
});

/**
 * The marker's content: a card with the name, and the pin below it. The card has a fixed width, so
 * a long name breaks into a second line and is cut after that.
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

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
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
