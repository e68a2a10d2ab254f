/*
 * Shows cities in one long list under their letters, with groups of city buttons as its header and
 * a bar of letters over it. The sections are first flattened into rows that carry their own height
 * and offset. The list takes its layout from these, and a tapped letter is turned into a scroll
 * position from the same numbers, so both rest on the measured height of the header.
 */
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { List, type ListHandle } from '../base/List';
import { Touch } from '../base/Touch';
import { room, useColors } from '../kit/theme';
import { CityButtons, type CityGroup } from './CityButtons';
import { LetterBar } from './LetterBar';

type Props<City> = {
  /** Above the list, as buttons. */
  groups: readonly CityGroup<City>[];
  /**
   * Their order is that of the rows and of the letter bar; a letter given twice would lead to its
   * first place.
   */
  sections: readonly { letter: string; cities: readonly City[] }[];
  nameOf: (city: City) => string;
  onPick: (city: City) => void;
};

/**
 * A row holds either a letter or a city, and a missing `city` is what makes it a letter when
 * drawn. `offset` counts from the first row, without the header.
 */
type Row<City> = { letter?: string; city?: City; length: number; offset: number };

const letterHeight = 24;
const cityHeight = 46;

/** Heights are fixed, so that a letter is reached without making the rows before it. */
function layOut<City>(sections: Props<City>['sections']): Row<City>[] {
  let offset = 0;
  // Adds to the running sum, so rows must be placed in the order in which they are shown. With two
  // cities under A, the rows start at 0, 24 and 70, and B follows at 116.
  const place = (row: Omit<Row<City>, 'offset'>) => {
    offset += row.length;
    return { ...row, offset: offset - row.length };
  };
  return sections.flatMap(({ letter, cities }) => [
    place({ letter, length: letterHeight }),
    ...cities.map((city) => place({ city, length: cityHeight })),
  ]);
}

/** All cities by their letter, below the few that are wanted most. */
export function CityIndex<City>({ groups, sections, nameOf, onPick }: Props<City>) {
  const colors = useColors();
  const list = useRef<ListHandle<Row<City>>>(null);
  // Height of the header, 0 until it is laid out; offsets in the list are short by that much
  // before then.
  const [above, setAbove] = useState(0);
  const rows = useMemo(() => layOut(sections), [sections]);

  // Index 0 is the "#" put before the letters and leads to the very top, so letter n belongs to
  // section n - 1. With a header of 300 and B at 116, a tap on B scrolls to 416.
  const jump = (index: number) => {
    const letter = sections[index - 1]?.letter;
    const offset = index === 0 ? 0 : above + (rows.find((row) => row.letter === letter)?.offset ?? 0);
    list.current?.scrollToOffset({ offset, animated: true });
  };
  // Offsets can serve as keys because each row has a height above zero, so no two rows start at
  // the same place.
  return (
    <View style={styles.index}>
      <List<Row<City>>
        ref={list}
        data={rows}
        initialNumToRender={12}
        keyExtractor={({ offset }) => String(offset)}
        getItemLayout={(_, index) => ({ length: rows[index]?.length ?? 0, offset: above + (rows[index]?.offset ?? 0), index })}
        ListHeaderComponent={
          <View style={styles.groups} onLayout={({ nativeEvent }) => setAbove(nativeEvent.layout.height)}>
            {groups.map((group) => (
              <CityButtons key={group.title} group={group} nameOf={nameOf} onPick={onPick} />
            ))}
          </View>
        }
        renderItem={({ item: { letter, city } }) =>
          city === undefined ? (
            <AppText size="note" tone="hint" style={[styles.letter, { backgroundColor: colors.page }]}>
              {letter}
            </AppText>
          ) : (
            <Touch style={[styles.city, { borderColor: colors.line }]} onPress={() => onPick(city)}>
              <AppText size="body" numberOfLines={1}>
                {nameOf(city)}
              </AppText>
            </Touch>
          )
        }
      />
      <LetterBar letters={['#', ...sections.map(({ letter }) => letter)]} onLetter={jump} />
    </View>
  );
}

/**
 * Letters and cities take their heights from the constants that `layOut` adds up; a height changed
 * here alone would make jumps miss.
 */
const styles = StyleSheet.create({
  index: { flex: 1 },
  groups: { paddingBottom: room.m },
  letter: { height: letterHeight, lineHeight: letterHeight, paddingHorizontal: room.l },
  city: {
    height: cityHeight,
    marginLeft: room.l,
    marginRight: room.xxl,
    borderBottomWidth: StyleSheet.hairlineWidth,
    justifyContent: 'center',
  },
});
