/*
 * Lists the made-to-order journey orders page by page and leads on to a single order or to a new
 * request. The Pager fetches the pages and turns each reply into rows through readCustomRow;
 * OrderList draws them as cards. Opening and creating are plain closures over the navigator.
 */
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { RowAction } from '../../components/goods/RowAction';
import { OrderCard } from '../../components/orders/OrderCard';
import { OrderList } from '../../components/orders/OrderList';
import { BaseUrl } from '../../core/api/hosts';
import { CustomizedOrderListUrl } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pageEnd } from '../../core/screen/pages';
import { Pager } from '../../core/screen/Pager';
import { asRecords } from '../../core/util/read';
import { readCustomRow } from './customOrders';

export const CustomOrdersScreen = defineScreen({
  model: (context) => {
    const { navigator } = context;
    const orders = new Pager(context, {
      // The page is joined to the path as text, with the fixed /10 behind it, so page 2 ends in
      // 2/10. No separator is added here.
      ask: (api, page) => api.get(`${BaseUrl + CustomizedOrderListUrl + page}/10`),
      end: pageEnd.empty,
      rows: ({ data }) => asRecords(data).map(readCustomRow),
      // The order number identifies a row, and it is also what open passes on to the detail
      // screen.
      keyOf: ({ orderSn }) => orderSn,
      member: true,
      renews: true,
    });
    // The load function is handed over without its Pager, so it must not depend on being called as
    // a method.
    return {
      orders,
      open: (orderSn: string) => navigator.push('customOrderDetail', { orderSn }),
      create: () => navigator.push('customTourFirst'),
      start: orders.load,
    };
  },
  // The whole card takes the press; the action shown in the place of the amount has no handler of
  // its own.
  view: ({ model: { orders, open, create } }) => (
    <View style={styles.page}>
      <OrderList
        title="定制游订单"
        orders={orders}
        renderRow={({ orderSn, name, type, state, start, party }) => (
          <OrderCard
            icon="sparkles"
            name={name}
            state={state}
            tone="done"
            summary=""
            amount={<RowAction title="查看详情" />}
            onPress={() => open(orderSn)}
          >
            <AppText size="note" tone="soft">{`${type}\n订单号:${orderSn}\n${start}出发  ${party}`}</AppText>
          </OrderCard>
        )}
      />
      <PageFoot>
        <PrimaryButton title="定制新的行程" onPress={create} />
      </PageFoot>
    </View>
  ),
});

const styles = StyleSheet.create({ page: { flex: 1 } });
