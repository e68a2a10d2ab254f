/*
 * Draws one marker at the position its map worked out and, if the marker allows it, lets a finger
 * move it. During a drag only a local offset changes; on release the distance is turned into a
 * coordinate and handed to the marker's owner.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { PanResponder, Pressable, StyleSheet, View } from 'react-native';

import { toCoordinate, toWorld, type Coordinate } from './projection';

export type MapMarker = Coordinate & {
  key: string;
  /** Stands on its place with the middle of its lower edge. */
  content: ReactNode;
  label?: string;
  onPress?: () => void;
  /** Makes the marker one that can be moved. */
  onDragEnd?: (place: Coordinate) => void;
};

type Props = { marker: MapMarker; left: number; top: number; world: number };

export function MapMarkerView({ marker, left, top, world }: Props) {
  const [offset, setOffset] = useState({ x: 0, y: 0 });
  // The responder is created once and would keep the first props for good, so it reads the latest
  // ones from here.
  const now = useRef({ marker, world });
  useEffect(() => {
    now.current = { marker, world };
  });
  const [drag] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: () => now.current.marker.onDragEnd !== undefined,
      onPanResponderMove: (_event, { dx, dy }) => setOffset({ x: dx, y: dy }),
      // Keeps the map from taking over a drag that is under way.
      onPanResponderTerminationRequest: () => false,
      onPanResponderRelease: (_event, { dx, dy }) => {
        const { marker: moved, world: width } = now.current;
        const start = toWorld(moved);
        // The marker springs back unless the owner answers `onDragEnd` with a new coordinate in
        // its props.
        setOffset({ x: 0, y: 0 });
        // Points become parts of the world's width: at zoom 12 that is 1,048,576 points, so 100
        // points add about 0.000095 to x.
        moved.onDragEnd?.(toCoordinate({ x: start.x + dx / width, y: start.y + dy / width }));
      },
    }),
  );
  const { content, label, onPress } = marker;
  return (
    <View pointerEvents="box-none" style={[styles.place, { left: left + offset.x, top: top + offset.y }]} {...drag.panHandlers}>
      {onPress ? (
        <Pressable role="button" aria-label={label} onPress={onPress}>
          {content}
        </Pressable>
      ) : (
        content
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Without a width of its own, it would be squeezed at the map's right edge.
  place: {
    position: 'absolute',
    width: 240,
    alignItems: 'center',
    transform: [{ translateX: '-50%' }, { translateY: '-100%' }],
  },
});
