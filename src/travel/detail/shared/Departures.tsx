import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../../components/base/Scroll';
import { AppText } from '../../../components/base/AppText';
import { Icon } from '../../../components/base/Icon';
import { Touch } from '../../../components/base/Touch';
import { color, corner, room } from '../../../components/kit/theme';
import type { Id } from '../../../core/util/read';

type DepartureChip = { id: Id; day: string; price: number | string };

type Props = {
  chips: readonly DepartureChip[];
  chosen: Id | undefined;
  note?: string;
  /** By its place in the row. */
  onPick: (index: number) => void;
  onAll: () => void;
};

/** The next dates of a tour, each with its price. */
export function Departures({ chips, chosen, note, onPick, onAll }: Props) {
  return (
    <>
      <View style={styles.head}>
        <AppText size="title" accessibilityRole="header">
          出发日期
        </AppText>
        <AppText size="note" tone="hint" numberOfLines={1} style={styles.note}>
          {note}
        </AppText>
        <Touch style={styles.all} hitSlop={12} onPress={onAll}>
          <AppText size="note" tone="hint">
            全部团期
          </AppText>
          <Icon name="chevron-right" size={16} tone="mark" />
        </Touch>
      </View>
      <Scroll horizontal showsHorizontalScrollIndicator={false} style={styles.row} contentContainerStyle={styles.chips}>
        {chips.map(({ id, day, price }, index) => {
          const isChosen = id === chosen;
          const tone = isChosen ? 'onBuy' : 'soft';
          return (
            <Touch
              key={index}
              aria-selected={isChosen}
              style={[styles.chip, isChosen && styles.chosen]}
              onPress={() => onPick(index)}
            >
              <AppText size="note" bold={isChosen} tone={tone}>
                {day}
              </AppText>
              <AppText size="note" bold={isChosen} tone={tone}>{`¥${price}`}</AppText>
            </Touch>
          );
        })}
      </Scroll>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  note: { flex: 1 },
  all: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  row: { height: 46, marginTop: room.m, marginHorizontal: -room.l },
  chips: { paddingHorizontal: room.l, gap: room.s },
  chip: {
    minWidth: 65,
    paddingHorizontal: room.s,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: corner.inner,
    backgroundColor: color.page,
  },
  chosen: { backgroundColor: color.buy },
});
