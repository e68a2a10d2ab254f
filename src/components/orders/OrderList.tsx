import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode } from 'react';

import type { Pager } from '../../core/screen/Pager';
import { NavBar } from '../bars/NavBar';
import { Page } from '../bars/Page';
import { color } from '../kit/theme';
import { PagedList } from '../lists/PagedList';
import { NoDataView } from '../states/NoDataView';
import { TabBar, tabLook } from '../tabs/TabBar';
import type { OrderTabs } from './OrderTabs';

type Props<Row> = {
  title: string;
  /** Under tabs, or all in one list. */
  orders: OrderTabs<Row> | Pager<Row>;
  /** An `OrderCard`. */
  renderRow: (row: Row) => ReactElement;
  empty?: ReactNode;
  /** Takes the place of going back one screen. */
  onBackPress?: () => void;
};

function OrderListView<Row>({ title, orders, renderRow, empty = <NoDataView order={1} />, onBackPress }: Props<Row>) {
  const tabs = 'labels' in orders ? orders : undefined;
  const pager = 'labels' in orders ? orders.orders : orders;
  return (
    <Page bar={<NavBar title={title} lineColor={tabs && color.card} onBackPress={onBackPress} />}>
      {tabs ? (
        <TabBar activeTab={tabs.currentIndex} goToPage={(tab) => void tabs.onTabPress(tab)} labels={tabs.labels} look={tabLook} />
      ) : null}
      <PagedList pager={pager} renderRow={renderRow} empty={empty} />
    </Page>
  );
}

/** The screen of every order list: title, tabs, and the orders of the open one. */
export const OrderList = observer(OrderListView) as typeof OrderListView;
