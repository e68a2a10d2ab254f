import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { corner, room, useColors } from '../kit/theme';

export type CityGroup<City> = { title: string; cities: readonly City[]; chosen?: boolean };

type Props<City> = { group: CityGroup<City>; nameOf: (city: City) => string; onPick: (city: City) => void };

/** A few cities as buttons, four to a row: the current one, those of before, the most wanted. */
export function CityButtons<City>({ group: { title, cities, chosen }, nameOf, onPick }: Props<City>) {
  const colors = useColors();
  return (
    <View>
      <AppText size="note" tone="hint" style={styles.title}>
        {title}
      </AppText>
      <View style={styles.cities}>
        {cities.map((city, index) => (
          <View key={index} style={styles.place}>
            <Touch
              aria-selected={chosen}
              style={[
                styles.city,
                chosen ? { backgroundColor: colors.tint, borderColor: colors.accentText } : { borderColor: colors.line },
              ]}
              onPress={() => onPick(city)}
            >
              <AppText size="note" tone={chosen ? 'accentText' : 'text'} bold={chosen} numberOfLines={1}>
                {nameOf(city)}
              </AppText>
            </Touch>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: room.l, paddingTop: room.m, paddingBottom: room.s },
  cities: { flexDirection: 'row', flexWrap: 'wrap', paddingLeft: room.m, paddingRight: room.xxl },
  place: { width: '25%', padding: room.xs },
  city: {
    height: 36,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: corner.inner,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
