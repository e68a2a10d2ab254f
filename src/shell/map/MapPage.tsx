import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import { MapView } from '../../platform/mapView/MapView';
import type { Coordinate } from '../../platform/mapView/projection';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { formatDate } from '../../core/util/date';
import { makeModel } from '../../core/util/makeModel';
import { Bubble, Pin } from './MapSigns';

class MapPageModel {
  time = new Date();
  movable: Coordinate = { latitude: 39.806901, longitude: 116.397972 };

  constructor(private readonly needs: Pick<ScreenContext, 'life' | 'alerts'>) {
    makeModel(this);
  }

  start(): void {
    this.needs.life.every(1000, () => {
      this.time = new Date();
    });
  }

  tell(title: string): void {
    void this.needs.alerts.tell(title);
  }

  move(place: Coordinate): void {
    this.movable = place;
    this.tell(`${place.latitude}, ${place.longitude}`);
  }
}

const Time = observer(function Time({ model, color = '#666666' }: { model: MapPageModel; color?: string }) {
  return <AppText style={{ color, fontSize: 12 }}>{formatDate(model.time, 'hh:mm:ss')}</AppText>;
});

/** For developers: the map with every kind of marker. */
export const MapPage = defineScreen({
  model: (context) => new MapPageModel(context),
  view: ({ model }) => (
    <View style={styles.page}>
      <MapView
        tiles={settings.mapTiles}
        center={{ latitude: 39.806901, longitude: 116.377972 }}
        zoom={11}
        markers={[
          {
            key: 'movable',
            ...model.movable,
            label: '一个可拖拽的标记',
            onPress: () => model.tell('onInfoWindowPress'),
            onDragEnd: (place) => model.move(place),
            content: (
              <>
                <Bubble title="一个可拖拽的标记">
                  <Time model={model} />
                </Bubble>
                <Pin color={color.accentText} />
              </>
            ),
          },
          {
            key: 'window',
            latitude: 39.806901,
            longitude: 116.297972,
            label: '自定义信息窗口',
            onPress: () => model.tell('onInfoWindowPress'),
            content: (
              <>
                <Bubble title="自定义信息窗口">
                  <Time model={model} />
                </Bubble>
                <Pin color="#3BA55D" />
              </>
            ),
          },
          {
            key: 'picture',
            latitude: 39.906901,
            longitude: 116.397972,
            label: '自定义图片',
            onPress: () => model.tell('onPress'),
            content: <Picture source={pictures.flagIcon} style={styles.flag} />,
          },
          {
            key: 'view',
            latitude: 39.706901,
            longitude: 116.397972,
            label: '自定义 View',
            content: (
              <View style={styles.box}>
                <Time model={model} color={color.white} />
              </View>
            ),
          },
        ]}
      />
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  flag: { width: 32, height: 32 },
  box: { paddingHorizontal: 8, paddingVertical: 5, borderRadius: 6, backgroundColor: '#33A7FE' },
});
