/*
 * Draws one titled block of places, either as covers with pictures or as chips with names,
 * followed by its groups, which are named chips in both cases. A tap hands the whole place to
 * onOpen, so the caller decides what opening means. Nothing here keeps state.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { Chips } from '../../components/forms/Chips';
import { color, corner, room } from '../../components/kit/theme';
import type { Place, PlaceBlock } from './destinationMenu';

type Open = { onOpen: (place: Place) => void };

/** Up to four places have room for pictures. */
const mostCovers = 4;

export function Places({ block, withCovers = false, onOpen }: Open & { block: PlaceBlock; withCovers?: boolean }) {
  const { title, icon, places, groups } = block;
  // Both lists count, so a block that has groups but no places of its own is still drawn, and one
  // with neither leaves no lonely title.
  if (places.length + groups.length === 0) return null;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <Picture source={icon} placeholder={null} style={styles.icon} />
        <AppText size="body" bold accessibilityRole="header">
          {title}
        </AppText>
      </View>
      {withCovers ? (
        <Covers places={places.length > mostCovers ? [] : places} onOpen={onOpen} />
      ) : (
        <Names places={places} onOpen={onOpen} />
      )}
      {groups.map((group, index) => (
        <View key={index} style={styles.block}>
          <AppText size="note" tone="hint">
            {group.title}
          </AppText>
          <Names places={group.places} onOpen={onOpen} />
        </View>
      ))}
    </View>
  );
}

function Covers({ places, onOpen }: Open & { places: Place[] }) {
  // An odd number would leave a gap at the end, so the first cover then takes a whole row. Three
  // places give one wide cover and a pair below it, four give two pairs, and a single place is
  // just the wide one.
  const hasWide = places.length % 2 === 1;
  return (
    <View style={styles.row}>
      {places.map((place, index) => {
        const isWide = hasWide && index === 0;
        return (
          <Touch key={index} style={[styles.cover, isWide ? styles.whole : styles.half]} onPress={() => onOpen(place)}>
            <Picture source={place.cover} style={isWide ? styles.wide : styles.picture} />
            <AppText size="note" numberOfLines={1} style={styles.caption}>
              {place.name}
            </AppText>
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * Chips answer with a position, not a name, so places that share a name stay apart. The position
 * comes from this same array, which is why the lookup cannot miss.
 */
const Names = ({ places, onOpen }: Open & { places: Place[] }) => (
  <Chips
    columns={2}
    options={places.map(({ name }, index) => ({ value: index, name }))}
    onPress={(index) => onOpen(places[index]!)}
  />
);

/**
 * Two halves of 48.5% fill 97% of a row, and space-between turns the other 3% into the gutter. A
 * wider half would wrap the second cover once the two passed 100%.
 */
const styles = StyleSheet.create({
  block: { gap: room.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 18, height: 18 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: room.s },
  half: { width: '48.5%' },
  whole: { width: '100%' },
  cover: { borderWidth: 1, borderColor: color.line, borderRadius: corner.inner, overflow: 'hidden' },
  picture: { width: '100%', height: 80 },
  wide: { width: '100%', height: 112 },
  caption: { paddingHorizontal: 6, paddingVertical: room.s, textAlign: 'center' },
});
