import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Tag } from '../../components/base/Tag';
import { OrderCard, type OrderTone } from '../../components/orders/OrderCard';
import { OrderList } from '../../components/orders/OrderList';
import { OrderTabs } from '../../components/orders/OrderTabs';
import { NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { askFuelOrders, type FuelOrder, fuelStatus, readFuelOrders } from './fuelOrder';

const states: Record<number, { name: string; tone: OrderTone }> = {
  [fuelStatus.unpaid]: { name: '待支付', tone: 'act' },
  [fuelStatus.paid]: { name: '已支付', tone: 'done' },
  [fuelStatus.cancelled]: { name: '已取消', tone: 'over' },
};

const fromResult = 1;

export const OrdersScreen = defineScreen({
  params: { type: param.number() },
  model: (context, { type }) => {
    const { navigator } = context;
    return {
      orders: new OrderTabs<FuelOrder>(context, {
        labels: ['全部', '已支付', '已取消'],
        ask: askFuelOrders,
        rows: readFuelOrders,
        keyOf: ({ orderNo }) => orderNo,
      }),
      /** After a payment the way back skips the pages that led to it. */
      goBack: type === fromResult ? () => void navigator.popToRouteId('gasStationPage').catch(navigator.pop) : undefined,
      load() {
        void this.orders.orders.load();
      },
    };
  },
  view: ({ model }) => (
    <OrderList
      title="加油订单"
      orders={model.orders}
      onBackPress={model.goBack}
      empty={<NoDataView order={1} text="您还没有相关订单" />}
      renderRow={(order) => <FuelOrderCard {...order} />}
    />
  ),
});

function FuelOrderCard({ gasName, litre, name, status, created_at: time, amountGun }: FuelOrder) {
  const isPaid = status === fuelStatus.paid;
  const { name: state, tone } = states[status] ?? { name: '', tone: 'over' };
  return (
    <OrderCard name={gasName} icon="fuel" state={state} tone={tone} summary={isPaid ? '实付' : '金额'} amount={amountGun}>
      <View style={styles.facts}>
        <Tag look={isPaid ? 'orange' : 'grey'}>{`${litre}升 ${name}`}</Tag>
        <AppText size="note" tone="hint">
          {time}
        </AppText>
      </View>
    </OrderCard>
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 4 },
});
