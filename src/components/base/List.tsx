import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { FlatList, Platform, StyleSheet, type FlatListProps } from 'react-native';

import { useLatest } from '../../core/screen/useLatest';
import { PageHold, useHolding } from './PageHold';
import { PullArea } from './PullArea';
import { useEdgeRoom } from './useEdgeRoom';

export type ListProps<Row> = Omit<FlatListProps<Row>, 'numColumns' | 'refreshControl' | 'data'> & {
  data: readonly Row[];
  /** Rows side by side. */
  columns?: number;
  ref?: Ref<ListHandle<Row>>;
};

/** For scrolling a list from outside. */
export type ListHandle<Row> = FlatList<Row>;

/**
 * Every list of the app. It scrolls inside the room its parent gives it and mounts only the rows near
 * the window, so ten thousand cost what a hundred do. Rows that read a store are observers themselves.
 */
export function List<Row>({
  ref,
  columns = 1,
  onRefresh,
  refreshing = false,
  onLayout,
  onScroll,
  onEndReached,
  onViewableItemsChanged,
  style,
  contentContainerStyle,
  ListFooterComponent: Footer,
  ...props
}: ListProps<Row>) {
  const offset = useRef(0);
  const view = useRef<ListHandle<Row>>(null);
  const { measure, room } = useEdgeRoom(view as never);
  const hold = useHolding(view as never);
  useImperativeHandle(ref, () => view.current!);
  const latest = useLatest({ data: props.data, onEndReached, onViewableItemsChanged });
  // A list keeps the first function it was given.
  const [see] = useState(() => (seen: Parameters<NonNullable<typeof onViewableItemsChanged>>[0]) => {
    const now = latest.current;
    now.onViewableItemsChanged?.(seen);
    // Rows that do not fill the window never scroll to their end: it is reached when the last of them is seen.
    if (seen.viewableItems.some(({ index }) => index === now.data.length - 1)) now.onEndReached?.({ distanceFromEnd: 0 });
  });
  // A refresh that the screen starts by itself shows no spinner.
  const [pulled, setPulled] = useState(false);
  useEffect(() => {
    if (!refreshing) setPulled(false);
  }, [refreshing]);
  const pull = {
    refreshing: pulled && Boolean(refreshing),
    onRefresh: () => {
      setPulled(true);
      onRefresh?.();
    },
  };
  const footer =
    room && !props.horizontal ? (
      <>
        {typeof Footer === 'function' ? <Footer /> : Footer}
        {room}
      </>
    ) : (
      Footer
    );
  const pullsItself = Platform.OS !== 'web';
  const list = (
    <FlatList<Row>
      // A list cannot change its columns, only be replaced by another.
      key={columns}
      initialNumToRender={10}
      windowSize={5}
      onEndReachedThreshold={0.3}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      {...props}
      ref={view}
      onEndReached={onEndReached}
      onViewableItemsChanged={see}
      numColumns={columns}
      style={[styles.list, style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      ListFooterComponent={footer}
      onLayout={(event) => {
        measure();
        onLayout?.(event);
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      {...(pullsItself && onRefresh ? pull : {})}
    />
  );
  const held = <PageHold value={hold}>{list}</PageHold>;
  if (!onRefresh) return held;
  return (
    <PullArea {...pull} atTop={() => offset.current <= 0}>
      {held}
    </PullArea>
  );
}

const styles = StyleSheet.create({
  /** What stands in an empty list has all its room. */
  content: { flexGrow: 1 },
  list: { flex: 1, ...Platform.select({ web: { overscrollBehavior: 'contain' }, default: {} }) },
});
