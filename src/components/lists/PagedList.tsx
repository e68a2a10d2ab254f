import { observer } from 'mobx-react-lite';
import { useEffect, useRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type ViewToken } from 'react-native';

import type { Pager } from '../../core/screen/Pager';
import { AppText } from '../base/AppText';
import { List, type ListHandle, type ListProps } from '../base/List';
import { Touch } from '../base/Touch';
import { color, room } from '../kit/theme';
import { FooterIndicator } from '../states/Indicators';
import { LoadingView } from '../states/LoadingView';
import { FailedView, NoDataView } from '../states/NoDataView';
import { Outdated } from './Outdated';

export type PagedListProps<Row> = Pick<
  ListProps<Row>,
  'style' | 'contentContainerStyle' | 'columnWrapperStyle' | 'onScroll' | 'stickyHeaderIndices' | 'keyboardShouldPersistTaps'
> & {
  pager: Pager<Row>;
  /** A row that reads observables is a component wrapped in `observer`. */
  renderRow: (row: Row, index: number) => ReactElement | null;
  columns?: 1 | 2;
  /** Between rows, and between two columns. */
  gap?: number;
  header?: ReactElement | null;
  empty?: ReactNode;
  /** Below the last row, or below `empty`. */
  after?: ReactNode;
  /** In place of asking for the same list again. */
  onRefresh?: () => void;
};

function PagedListView<Row>({
  pager,
  renderRow,
  columns = 1,
  gap = 0,
  header,
  empty = <NoDataView />,
  after,
  onRefresh = () => void pager.refresh(),
  contentContainerStyle = header ? null : styles.cards,
  columnWrapperStyle,
  ...props
}: PagedListProps<Row>) {
  const { isOutdated, rows, state, refreshing, loadingMore, moreFailed, hasMore, refusal, options } = pager;

  const list = useRef<ListHandle<Row>>(null);
  const tellSight = ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const indices = viewableItems.map(({ index }) => index ?? 0);
    if (indices.length > 0) pager.look(Math.min(...indices), Math.max(...indices));
  };
  const height = useRef<number>(undefined);
  const mustRise = useRef(false);
  const rise = () => {
    // Browsers scroll no list that another screen covers.
    mustRise.current = height.current === 0;
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  const wasOutdated = useRef(false);
  useEffect(() => {
    // The answer to a new question is read from its beginning.
    if (wasOutdated.current) rise();
    wasOutdated.current = isOutdated;
  }, [isOutdated]);

  return (
    <List<Row>
      ref={list}
      {...props}
      data={rows}
      renderItem={({ item, index }) => (
        <Cell
          row={item}
          index={index}
          renderRow={renderRow as CellProps['renderRow']}
          isHalf={columns === 2}
          isAlone={columns === 2 && index % 2 === 0 && index === rows.length - 1}
          isOutdated={isOutdated}
        />
      )}
      keyExtractor={(row, index) => String(options.keyOf?.(row) ?? index)}
      columns={columns}
      columnWrapperStyle={columns === 2 ? [{ gap }, columnWrapperStyle] : undefined}
      contentContainerStyle={[{ rowGap: gap }, contentContainerStyle]}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <View style={styles.whole}>
          <LoadingView isShow={state === 'loading'} />
          {state === 'failed' ? <FailedView refusal={refusal} onRetry={() => void pager.load()} /> : null}
          {state === 'ready' ? empty : null}
        </View>
      }
      ListFooterComponent={
        rows.length === 0 ? (
          state === 'ready' ? (
            <>{after}</>
          ) : null
        ) : moreFailed ? (
          <Touch style={styles.retry} onPress={() => void pager.loadMore()}>
            <AppText style={styles.retryText}>点击刷新</AppText>
          </Touch>
        ) : (
          <>
            <FooterIndicator loading={loadingMore} hasMore={hasMore} />
            {hasMore ? null : after}
          </>
        )
      }
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        if (mustRise.current) rise();
      }}
      onViewableItemsChanged={tellSight}
      refreshing={refreshing && state === 'ready'}
      onRefresh={onRefresh}
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        if (rows.length > 0 && !moreFailed) void pager.loadMore();
      }}
    />
  );
}

type CellProps = {
  row: unknown;
  index: number;
  renderRow: (row: unknown, index: number) => ReactElement | null;
  isHalf: boolean;
  /** The last row of two columns has nothing beside it. */
  isAlone: boolean;
  isOutdated: boolean;
};

/** Drawn again for a change of its own row, not whenever the list moves on. */
const Cell = observer(function Cell({ row, index, renderRow, isHalf, isAlone, isOutdated }: CellProps) {
  return (
    <>
      <Outdated isOutdated={isOutdated} style={isHalf && styles.half}>
        {renderRow(row, index)}
      </Outdated>
      {isAlone ? <View style={styles.half} /> : null}
    </>
  );
});

/** The one list view of the app: pull to refresh, more at the end, and a view for every state of it. */
export const PagedList = observer(PagedListView) as typeof PagedListView;

const styles = StyleSheet.create({
  cards: { paddingTop: room.m },
  half: { flex: 1 },
  whole: { flex: 1, minHeight: 320 },
  retry: { height: 40, alignItems: 'center', justifyContent: 'center' },
  retryText: { color: color.hint },
});
