/*
 * Shows a window of equally high rows and moves it up by one row every two seconds, while a finger
 * can still drag it. Scroll events write the position into a ref, and the timer reads that ref to
 * work out its next target, so it goes on from wherever a drag has left the rows.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { Scroll, type ScrollHandle } from '../../components/base/Scroll';
import { useNavigator } from '../../core/screen/contexts';
import { every } from '../../core/screen/viewTimers';

type Props<Row> = {
  rows: readonly Row[];
  rowHeight: number;
  /** How many are seen at once. */
  visible: number;
  renderRow: (row: Row) => ReactNode;
};

/** The row that comes to the top next; after the last ones the second row begins anew. */
export function nextRow(top: number, count: number, visible: number): number {
  // With 5 rows and 3 visible, the last top is 2, so the tops run 0, 1, 2, 1, 2. With no more rows
  // than fit, it is 0 and the result stays 0.
  const last = Math.max(0, count - visible);
  return Math.min(top >= last ? 1 : top + 1, last);
}

/** Rows that move up by themselves, and by finger. */
export function AutoScrollBoard<Row>({ rows, rowHeight, visible, renderRow }: Props<Row>) {
  const navigator = useNavigator();
  const scroll = useRef<ScrollHandle>(null);
  const offset = useRef(0);
  useEffect(() => {
    // Without a row out of sight there is nothing to move to, so no timer is started.
    if (rows.length <= visible) return undefined;
    return every(2000, () => {
      // A board under another screen skips its turns and keeps its place.
      if (!navigator.isTop()) return;
      const y = nextRow(Math.round(offset.current / rowHeight), rows.length, visible) * rowHeight;
      scroll.current?.scrollTo({ y, animated: true });
    });
  }, [navigator, rowHeight, rows, visible]);
  return (
    <Scroll
      flush
      ref={scroll}
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      style={{ height: rowHeight * visible }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
    >
      {rows.map((row, index) => (
        <View key={index} style={{ height: rowHeight, justifyContent: 'center' }}>
          {renderRow(row)}
        </View>
      ))}
    </Scroll>
  );
}
