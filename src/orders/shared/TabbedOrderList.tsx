/*
 * Puts a title bar, tabs and a paged list on one screen, all fed by a single `OrderTabs`. A tap on
 * a tab goes to `onTabPress`, which sets `currentIndex` and then loads; the observer redraws from
 * there, so the view keeps no tab state of its own.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { color } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { TabBar, type TabLook } from '../../components/tabs/TabBar';
import type { OrderTabs } from './OrderTabs';

type Props<Row> = {
  title: string;
  tabs: OrderTabs<Row>;
  renderRow: (row: Row) => ReactElement;
  empty?: ReactNode;
};

/**
 * Kept apart from the export because `observer` loses the type parameter `Row`; the cast there
 * restores it, so `renderRow` stays tied to the rows of `tabs`.
 */
function TabbedOrderListView<Row>({ title, tabs, renderRow, empty }: Props<Row>) {
  return (
    <View style={styles.screen}>
      <NavBar title={title} lineColor={color.white} />
      <TabBar
        activeTab={tabs.currentIndex}
        goToPage={(tab) => void tabs.onTabPress(tab)}
        labels={tabs.labels}
        look={look}
      />
      <PagedList pager={tabs.orders} renderRow={renderRow} empty={empty} gap={10} contentContainerStyle={styles.list} />
    </View>
  );
}

/** The frame of every order list: title, tabs, and the orders of the open one. */
export const TabbedOrderList = observer(TabbedOrderListView) as typeof TabbedOrderListView;

/**
 * Made once outside the component, so `TabBar` gets the same object at every draw.
 */
const look: TabLook = {
  height: 44,
  text: { fontSize: 14, color: color.soft },
  activeText: { fontSize: 15, fontWeight: '600', color: color.accentText },
  underline: 'label',
  row: { backgroundColor: color.card },
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.page },
  list: { padding: 10 },
});
