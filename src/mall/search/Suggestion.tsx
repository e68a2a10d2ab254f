/*
 * Draws one suggestion as a name with a row of chips beneath it. Tapping the name searches for the
 * brand, or for the typed text if the suggestion has no brand id; tapping a chip searches for that
 * category. Both go to the panel's model, which also records the search.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color, room, type } from '../../components/kit/theme';
import type { SearchPanelModel } from './SearchPanelModel';
import type { SearchSuggestion } from './searchParams';

/** A brand, and the categories that it has goods in: the widest at the right edge. */
export const Suggestion = observer(function Suggestion({
  suggestion,
  model,
}: {
  suggestion: SearchSuggestion;
  model: SearchPanelModel;
}) {
  return (
    <View style={styles.row}>
      <Touch style={styles.brand} onPress={() => model.searchSuggestion(suggestion)}>
        <AppText numberOfLines={1} style={styles.name}>
          {suggestion.brandName}
        </AppText>
      </Touch>
      <View style={styles.categories}>
        {suggestion.categories.map((category) => (
          <Touch key={category.key} style={styles.chip} onPress={() => model.searchCategory(suggestion, category)}>
            <AppText style={styles.category}>{category.name}</AppText>
          </Touch>
        ))}
      </View>
    </View>
  );
});

/**
 * `row-reverse` puts the first category at the right edge and the next ones to its left, so the
 * order of the list matters; chips that don't fit wrap onto another line. The radius of 13 is half
 * the chip's height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: room.l, paddingBottom: room.m, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  brand: { height: 42, justifyContent: 'center' },
  name: { ...type.body, color: color.text },
  categories: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 8 },
  chip: { height: 26, paddingHorizontal: 11, borderRadius: 13, justifyContent: 'center', backgroundColor: color.page },
  category: { ...type.note, color: color.accentText },
});
