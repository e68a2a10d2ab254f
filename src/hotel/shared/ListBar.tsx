/*
 * The bar above a list of hotels, with the city, the days and the keyword in one box and a button
 * that switches between list and map. It keeps nothing itself: the values come in as props and
 * each touch only calls its handler, so the page has to change the values and pass them back.
 */
import { StyleSheet, View } from 'react-native';

import { BarFrame } from '../../components/bars/BarFrame';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import type { Stay } from '../../components/stay/stayDays';

type Props = {
  city: string;
  /**
   * Only the part after the first five characters is shown, so a day written YYYY-MM-DD appears as
   * MM-DD. The accessibility label reads out both days in full.
   */
  stay: Stay;
  /**
   * When empty, `hint` stands in its place in a paler tone.
   */
  keyword: string;
  /**
   * The default applies only when this is left out; an empty text stays empty.
   */
  hint?: string;
  /**
   * Tells which side is showing now. The button offers the other one, so its icon and label are
   * those of the list while the map is open.
   */
  isMap: boolean;
  onCity: () => void;
  onStay: () => void;
  onKeyword: () => void;
  onTurn: () => void;
};

/** What a list of hotels shows: where, when and what for. Each part can be changed. */
export function ListBar({ city, stay, keyword, hint = '地点/品牌/酒店', isMap, onCity, onStay, onKeyword, onTurn }: Props) {
  return (
    <BarFrame stripColor={color.card} style={styles.bar} isWide rightElment={
      <Touch accessibilityLabel={isMap ? '列表' : '地图'} hitSlop={8} style={styles.turn} onPress={onTurn}>
        <Icon name={isMap ? 'list' : 'map'} />
      </Touch>
    }>
      <View style={styles.box}>
        <Touch style={styles.city} onPress={onCity}>
          <AppText size="note" bold numberOfLines={1}>
            {city}
          </AppText>
        </Touch>
        <Touch accessibilityLabel={`入住${stay.from}离店${stay.to}`} onPress={onStay}>
          <AppText size="mini" style={styles.day}>{`住 ${stay.from.slice(5)}`}</AppText>
          <AppText size="mini" style={styles.day}>{`离 ${stay.to.slice(5)}`}</AppText>
        </Touch>
        <View style={styles.line} />
        <Touch style={styles.word} onPress={onKeyword}>
          <Icon name="search" size={16} tone="hint" />
          <AppText size="note" tone={keyword ? 'text' : 'hint'} numberOfLines={1} style={styles.words}>
            {keyword || hint}
          </AppText>
        </Touch>
      </View>
    </BarFrame>
  );
}

/**
 * The city may take at most 66 and is cut beyond that, while the keyword gets the rest of the box.
 * A long city name therefore cannot push the days or the search away.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: color.card },
  box: {
    flex: 1,
    height: 36,
    paddingHorizontal: room.m,
    borderRadius: corner.round,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  city: { maxWidth: 66, height: '100%', justifyContent: 'center' },
  day: { lineHeight: 14 },
  line: { width: 1, height: 18, backgroundColor: color.mark, opacity: 0.5 },
  word: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flex: 1 },
  turn: { paddingHorizontal: room.m },
});
