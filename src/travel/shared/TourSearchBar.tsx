import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '../../components/bars/BarFrame';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import { MessageButton } from '../../community/shared/MessageButton';

type Props = {
  city: string;
  keyword: string;
  /** What stands in place of a missing keyword. */
  hint: string;
  onCity: () => void;
  onKeyword: () => void;
};

/** The head of tour lists: where from, where to, and the messages. */
export function TourSearchBar({ city, keyword, hint, onCity, onKeyword }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <BackButton />
      <View style={styles.box}>
        <Touch accessibilityLabel={`出发地 ${city}`} hitSlop={6} style={styles.city} onPress={onCity}>
          <Icon name="map-pin" size={16} tone="accent" />
          <AppText size="note" bold tone="accentText" numberOfLines={1} style={styles.cityName}>
            {city || '出发地'}
          </AppText>
          <Icon name="chevron-down" size={14} tone="accentText" />
        </Touch>
        <View style={styles.divider} />
        <Touch accessibilityLabel={`搜索 ${keyword}`} hitSlop={6} style={styles.keyword} onPress={onKeyword}>
          <Icon name="search" size={16} />
          <AppText size="note" tone={keyword ? 'text' : 'hint'} numberOfLines={1} style={styles.word}>
            {keyword || hint}
          </AppText>
        </Touch>
      </View>
      <MessageButton />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingRight: room.xs, flexDirection: 'row', alignItems: 'center', backgroundColor: color.card },
  box: {
    flex: 1,
    height: 32,
    marginVertical: 6,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: corner.round,
    backgroundColor: color.page,
  },
  city: { maxWidth: '45%', height: 32, flexDirection: 'row', alignItems: 'center', gap: 4 },
  cityName: { flexShrink: 1 },
  divider: { width: 1, height: 16, marginHorizontal: 10, backgroundColor: color.mark },
  keyword: { flex: 1, height: 32, flexDirection: 'row', alignItems: 'center', gap: 6 },
  word: { flex: 1 },
});
