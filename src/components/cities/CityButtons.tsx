import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Chips } from '../forms/Chips';
import { room } from '../kit/theme';

export type CityGroup<City> = { title: string; cities: readonly City[]; chosen?: boolean };

type Props<City> = { group: CityGroup<City>; nameOf: (city: City) => string; onPick: (city: City) => void };

/** A few cities as buttons, four to a row: the current one, those of before, the most wanted. */
export const CityButtons = <City,>({ group: { title, cities, chosen = false }, nameOf, onPick }: Props<City>) => (
  <View style={styles.group}>
    <AppText size="note" tone="hint">
      {title}
    </AppText>
    <Chips
      columns={4}
      options={cities.map((city, index) => ({ value: index, name: nameOf(city) }))}
      isChosen={() => chosen}
      onPress={(index) => onPick(cities[index]!)}
    />
  </View>
);

// The letters stand at the right edge.
const styles = StyleSheet.create({ group: { paddingTop: room.m, paddingLeft: room.l, paddingRight: room.xxl, gap: room.s } });
