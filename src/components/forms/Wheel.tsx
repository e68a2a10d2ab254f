import { useLayoutEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { Scroll, type ScrollHandle } from '../base/Scroll';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { color } from '../kit/theme';

export const wheelRow = 44;
const rowsAround = 2;
export const wheelHeight = wheelRow * (2 * rowsAround + 1);

type Props = { options: readonly string[]; index: number; onTurn: (index: number) => void };

/** One column of choices; the one in the middle counts. */
export function Wheel({ options, index, onTurn }: Props) {
  const scroller = useRef<ScrollHandle>(null);
  const known = useRef<number>(undefined);
  // Phones move the wheel whenever this changes.
  const [start] = useState({ x: 0, y: index * wheelRow });

  // Only a choice from outside moves the wheel; its own turning may already be on its way to the next row.
  useLayoutEffect(() => {
    if (known.current === index) return;
    known.current = index;
    scroller.current?.scrollTo({ y: index * wheelRow, animated: false });
  }, [index]);

  return (
    <Scroll
      ref={scroller}
      style={[styles.wheel, web({ scrollSnapType: 'y mandatory' })]}
      contentContainerStyle={styles.content}
      contentOffset={start}
      showsVerticalScrollIndicator={false}
      snapToInterval={wheelRow}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        const row = Math.round(nativeEvent.contentOffset.y / wheelRow);
        const next = Math.min(Math.max(row, 0), options.length - 1);
        if (next === known.current || next < 0) return;
        known.current = next;
        onTurn(next);
      }}
    >
      {options.map((option, place) => (
        <View key={place} style={web({ scrollSnapAlign: 'center' })}>
          <Touch style={styles.row} onPress={() => scroller.current?.scrollTo({ y: place * wheelRow, animated: true })}>
            <AppText numberOfLines={1} style={[styles.text, place === index ? styles.current : null]}>
              {option}
            </AppText>
          </Touch>
        </View>
      ))}
    </Scroll>
  );
}

/** Browsers snap by style. */
const web = (style: Record<string, string>): ViewStyle => (Platform.OS === 'web' ? (style as ViewStyle) : {});

const styles = StyleSheet.create({
  wheel: { flex: 1, height: wheelHeight },
  content: { paddingVertical: rowsAround * wheelRow },
  row: { height: wheelRow, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  text: { fontSize: 15, color: color.hint },
  current: { fontSize: 17, fontWeight: '600', color: color.text },
});
