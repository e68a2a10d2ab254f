import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { List } from '../base/List';
import { fill } from '../kit/fill';
import { useColors } from '../kit/theme';
import { FailedView, NoDataView } from '../states/NoDataView';
import type { LiveSearch } from './LiveSearch';

type Props<Row> = {
  search: LiveSearch<Row>;
  renderRow: (row: Row) => ReactElement;
  /** Said where nothing was found. */
  none?: string;
  /** What one chooses from without searching. */
  children: ReactNode;
};

function Layer<Row>({ search, renderRow, none = '没有找到相关结果', children }: Props<Row>) {
  const colors = useColors();
  return (
    <View style={{ flex: 1 }}>
      {children}
      {search.text ? (
        <View style={[fill, { backgroundColor: colors.card }]}>
          {search.state === 'failed' ? <FailedView refusal={search.refusal} onRetry={search.load} /> : null}
          {search.state === 'ready' && search.rows.length === 0 ? <NoDataView text={none} /> : null}
          {search.rows.length > 0 ? (
            <List data={search.rows} keyExtractor={(_, index) => String(index)} renderItem={({ item }) => renderRow(item)} />
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

/** What was found lies over the rest of the page while there is text in the field. */
export const SearchLayer = observer(Layer) as typeof Layer;
