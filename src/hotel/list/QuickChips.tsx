import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import { promotions } from './filterTables';
import type { HotelListModel } from './HotelListModel';

type ChipProps = { title: string; chosen: boolean; open?: boolean; onPress: () => void };

function Chip({ title, chosen, open, onPress }: ChipProps) {
  return (
    <Touch
      aria-selected={chosen}
      aria-expanded={open}
      hitSlop={4}
      style={[styles.chip, chosen && styles.chosen]}
      onPress={onPress}
    >
      <AppText size="note" tone={chosen ? 'accentText' : 'text'} bold={chosen} numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      {open === undefined ? null : <Icon name={open ? 'chevron-up' : 'chevron-down'} size={14} tone="mark" />}
    </Touch>
  );
}

/** Below the tabs: the brands most asked for, and offers that count at once. */
export const QuickChips = observer(function QuickChips({ model }: { model: HotelListModel }) {
  const {
    hotBrands,
    search: { filters },
  } = model;
  const { brands, promotions: chosen } = filters.chosen;
  const names = (hotBrands.value ?? []).filter(({ id }) => brands.includes(id)).map(({ title }) => title);
  return (
    <View style={styles.row}>
      <Chip
        title={names.join(',') || '热门品牌'}
        chosen={names.length > 0}
        open={filters.open === 'hotBrands'}
        onPress={() => filters.toggle('hotBrands')}
      />
      {promotions.map(({ id, title }) => (
        <Chip key={id} title={title} chosen={chosen.includes(id)} onPress={() => model.onPromotionTap(id)} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.s, paddingHorizontal: room.m, paddingVertical: room.s, backgroundColor: color.card },
  chip: {
    // Who says more gets more room.
    flexGrow: 1,
    flexShrink: 1,
    height: 32,
    paddingHorizontal: room.xs,
    borderRadius: corner.round,
    borderWidth: 1,
    borderColor: color.page,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
  },
  chosen: { borderColor: color.accentText, backgroundColor: color.tint },
  title: { flexShrink: 1 },
});
