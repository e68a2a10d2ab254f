import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Pager } from '../../core/screen/Pager';
import { color, corner, room } from '../kit/theme';
import { NoDataView } from '../states/NoDataView';
import { PagedList } from './PagedList';

type Props<Row> = {
  pager: Pager<Row>;
  /** For a `Row`, a `PersonRow` and their like. */
  renderRow: (row: Row) => ReactElement;
  /** Above the card; scrolls with it. */
  header?: ReactNode;
  /** The first thing on the card: its title or tabs. */
  head?: ReactNode;
  empty?: ReactNode;
  /** Where the line between two rows begins: at the words. */
  indent?: number;
};

function CardListView<Row>({ pager, renderRow, header, head, empty = <NoDataView />, indent = 68 }: Props<Row>) {
  const { length } = pager.rows;
  return (
    <PagedList
      pager={pager}
      header={
        <>
          {header}
          {head ? <View style={[styles.part, styles.first, length === 0 && styles.last]}>{head}</View> : null}
        </>
      }
      empty={empty}
      renderRow={(row, index) => (
        <View style={[styles.part, index === 0 && !head && styles.first, index === length - 1 && styles.last]}>
          {index > 0 ? <View style={[styles.line, { marginLeft: indent }]} /> : null}
          {renderRow(row)}
        </View>
      )}
      contentContainerStyle={[styles.content, !header && styles.apart]}
    />
  );
}

/** A list of any length whose rows share one card. */
export const CardList = observer(CardListView) as typeof CardListView;

const styles = StyleSheet.create({
  content: { paddingBottom: room.l },
  apart: { paddingTop: room.m },
  part: { marginHorizontal: room.m, backgroundColor: color.card, overflow: 'hidden' },
  first: { borderTopLeftRadius: corner.card, borderTopRightRadius: corner.card },
  last: { borderBottomLeftRadius: corner.card, borderBottomRightRadius: corner.card },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: color.line },
});
