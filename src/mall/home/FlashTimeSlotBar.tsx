import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll, type ScrollHandle } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, room as space, type } from '../../components/kit/theme';
import type { FlashSale } from './FlashSale';

/** The sales of the day as tabs. The selected one stands in the middle, as far as the row allows. */
export const FlashTimeSlotBar = observer(function FlashTimeSlotBar({ sale }: { sale: FlashSale }) {
  const scroll = useRef<ScrollHandle>(null);
  const [room, setRoom] = useState(0);
  // "20:00", or with a day before it.
  const tabWidth = sale.slots.some(({ timeHour }) => timeHour.length > 5) ? 100 : 76;
  const selected = sale.slots.findIndex(({ id }) => id === sale.selected?.id);
  useEffect(() => {
    if (selected >= 0 && room > 0) scroll.current?.scrollTo({ x: (selected + 0.5) * tabWidth - room / 2 });
  }, [selected, room, tabWidth]);

  return (
    <View style={styles.area}>
      <View style={styles.heading}>
        <Icon name="clock" size={18} tone="accent" />
        <AppText style={styles.title}>限时特卖</AppText>
      </View>
      {sale.slots.length > 0 ? (
        <Scroll
          ref={scroll}
          horizontal
          showsHorizontalScrollIndicator={false}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
        >
          {sale.slots.map((slot, index) => {
            const isSelected = index === selected;
            return (
              <Touch
                key={index}
                role="tab"
                aria-selected={isSelected}
                style={[styles.tab, { width: tabWidth }]}
                onPress={() => void sale.press(slot)}
              >
                <AppText numberOfLines={1} style={[styles.time, isSelected && styles.highlighted]}>
                  {slot.timeHour}
                </AppText>
                <AppText style={[styles.state, isSelected && styles.highlighted]}>{slot.statusName}</AppText>
                <View style={[styles.bar, isSelected && styles.selectedBar]} />
              </Touch>
            );
          })}
        </Scroll>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  area: { paddingBottom: space.s },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.xs, paddingHorizontal: space.m, paddingVertical: space.xs },
  title: { ...type.title, color: color.text },
  tab: { alignItems: 'center', paddingTop: 6 },
  time: { fontSize: 16, fontWeight: '600', color: color.text },
  state: { marginTop: 2, fontSize: 11, color: color.hint },
  highlighted: { color: color.accentText },
  bar: { width: 22, height: 3, borderRadius: 2, marginTop: 5 },
  selectedBar: { backgroundColor: color.buy },
});
