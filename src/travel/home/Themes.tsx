/*
 * Draws the tour themes as rows of icons with names, and passes the pressed theme to onOpen.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import type { TourTheme } from './tourHome';

/** What kinds of tours there are, on a card that reaches into the banners. */
export function Themes({ themes, onOpen }: { themes: TourTheme[]; onOpen: (theme: TourTheme) => void }) {
  // An empty card would still show its padding and background over the banners.
  if (themes.length === 0) return null;
  return (
    <View style={styles.card}>
      {themes.map((theme, index) => (
        <Touch key={index} style={styles.theme} onPress={() => onOpen(theme)}>
          <Picture source={theme.icon} style={styles.icon} />
          <AppText size="note" numberOfLines={1}>
            {theme.name}
          </AppText>
        </Touch>
      ))}
    </View>
  );
}

/**
 * The negative margin pulls the card 28 up over what stands before it. Each theme takes a quarter
 * of the width, so eight make two rows; there is only a row gap, as a gap between columns would
 * push the fourth theme to the next row.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: -28,
    marginHorizontal: room.m,
    paddingVertical: room.l,
    paddingHorizontal: room.xs,
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 14,
    borderRadius: corner.card,
    backgroundColor: color.card,
  },
  theme: { width: '25%', alignItems: 'center', gap: 6 },
  icon: { width: 46, height: 46, borderRadius: corner.round },
});
