/*
 * Shows a window onto a tiled world map, with markers and zoom buttons on top. The centre, the
 * zoom and the measured size decide which tiles are drawn and where the markers stand. Dragging
 * moves the centre, the buttons change the zoom, and a new place from the parent overrides the
 * dragged centre. Tiles that fail to load are tried again on their own.
 */
import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { PanResponder, Pressable, StyleSheet, Text, View } from 'react-native';

import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useRetries } from '../network/useRetries';
import { MapMarkerView, type MapMarker } from './MapMarkerView';
import { tileSize, tilesAround, toWorld, worldWidth, type Coordinate } from './projection';

type Props = {
  /** The map moves here whenever this becomes another place. */
  center: Coordinate;
  /**
   * Only the first value counts; afterwards the buttons own the zoom.
   */
  zoom?: number;
  markers?: readonly MapMarker[];
  /** Address of a map tile, with {z}, {x} and {y} in it. */
  tiles: string;
};

/** A thumb moves as far as this within a tap. */
const tapReach = 10;

/**
 * The zoom buttons stop at these levels; a first zoom from the props is not held to them.
 */
const nearest = 18;
const farthest = 3;

/**
 * A map of tiles that runs wherever the app does. It is moved by finger or mouse; its markers are
 * drawn by the screen.
 */
export function MapView({ center, zoom: firstZoom = 12, markers = [], tiles }: Props) {
  const { latitude, longitude } = center;
  // Kept as a part of the world, not in points, so the same place stays in the middle when the
  // zoom changes.
  const [centre, setCentre] = useState(() => toWorld(center));
  const [zoom, setZoom] = useState(firstZoom);
  // Zero until the first layout, so at most one tile is asked for before the real size is known.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const world = worldWidth(zoom);
  const { bottom } = useSafeAreaInsets();

  // Depends on the two numbers, not on the object: a parent that renders again with an equal place
  // does not undo the user's dragging.
  useEffect(() => setCentre(toWorld({ latitude, longitude })), [latitude, longitude]);

  const now = useRef({ centre, world });
  useEffect(() => {
    now.current = { centre, world };
  });
  const [pan] = useState(() => {
    let start = now.current.centre;
    return PanResponder.create({
      // Shorter moves are left to the buttons and markers, so a slightly unsteady tap still counts
      // as one.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.hypot(dx, dy) > tapReach,
      onPanResponderGrant: () => {
        start = now.current.centre;
      },
      // dx and dy are totals since the grant, so they are taken from the centre noted there;
      // taking them from the current centre would add them up again with each event. The minus
      // sign makes the map follow the finger.
      onPanResponderMove: (_event, { dx, dy }) =>
        setCentre({ x: start.x - dx / now.current.world, y: start.y - dy / now.current.world }),
      onPanResponderTerminationRequest: () => false,
    });
  });

  return (
    <View style={styles.map} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)} {...pan.panHandlers}>
      {tilesAround(centre, zoom, size.width, size.height).map(({ key, z, x, y, left, top }) => (
        <Tile
          key={key}
          address={tiles.replace('{z}', `${z}`).replace('{x}', `${x}`).replace('{y}', `${y}`)}
          left={left}
          top={top}
        />
      ))}
      {markers.map((marker) => {
        const at = toWorld(marker);
        // Distance from the centre in points, counted from the middle of the window: at zoom 3 the
        // world is 2048 wide, so a marker 0.1 to the right in a window of 400 stands at 204.8 +
        // 200 = 404.8.
        const left = (at.x - centre.x) * world + size.width / 2;
        const top = (at.y - centre.y) * world + size.height / 2;
        return <MapMarkerView key={marker.key} marker={marker} left={left} top={top} world={world} />;
      })}
      <View style={[styles.zoom, { bottom: 24 + bottom }]}>
        <ZoomButton label="放大" sign="+" onPress={() => setZoom(Math.min(zoom + 1, nearest))} />
        <ZoomButton label="缩小" sign="−" onPress={() => setZoom(Math.max(zoom - 1, farthest))} />
      </View>
    </View>
  );
}

function Tile({ address, left, top }: { address: string; left: number; top: number }) {
  // Each new attempt changes the image's key, which mounts it afresh and so requests the same
  // address again.
  const { attempt, setLost } = useRetries();
  return (
    <Image
      key={attempt}
      source={{ uri: address }}
      style={[styles.tile, { left, top }]}
      onLoad={() => setLost(false)}
      onError={() => setLost(true)}
    />
  );
}

function ZoomButton({ label, sign, onPress }: { label: string; sign: string; onPress: () => void }) {
  return (
    <Pressable role="button" aria-label={label} style={styles.button} onPress={onPress}>
      <Text allowFontScaling={false} style={styles.sign}>
        {sign}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, overflow: 'hidden', backgroundColor: '#F4F1EA', userSelect: 'none' },
  tile: { position: 'absolute', width: tileSize, height: tileSize },
  zoom: {
    position: 'absolute',
    right: 12,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(0,0,0,0.15)',
  },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  sign: { fontSize: 22, lineHeight: 26, color: '#555555' },
});
