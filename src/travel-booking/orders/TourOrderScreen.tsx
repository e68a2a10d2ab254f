import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { room } from '../../components/kit/theme';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { OrderStatus } from '../shared/tourOrders';
import { TripSpan } from '../shared/TripSpan';
import type { TourOrder } from './orderRecords';
import { Stamps } from './Stamps';
import { TourOrderModel } from './TourOrderModel';

export const TourOrderScreen = defineScreen({
  params: { orderSn: param.text() },
  model: (context, { orderSn }) => new TourOrderModel(context, orderSn),
  view: ({ model }) => (
    <OrderPage
      loader={model.order}
      onBackPress={model.back}
      state={({ status, statusName }) => ({
        title: statusName,
        picture: status === OrderStatus.unpaid ? 'pay' : status === OrderStatus.closed ? undefined : 'done',
        // What was never paid has nothing to refund.
        note: status === OrderStatus.unpaid || status === OrderStatus.closed ? '' : '退款提示:订单已支付成功，已不能进行退款操作',
      })}
      foot={(order) => <Foot order={order} onPay={model.pay} />}
    >
      {(order) => (
        <>
          <Card>
            <View style={styles.head}>
              <AppText size="title">订单信息</AppText>
              <Touch accessibilityLabel="咨询" hitSlop={12} onPress={model.call}>
                <Icon name="headset" />
              </Touch>
            </View>
            <AppText size="body">{order.name}</AppText>
            <TripSpan from={order.departDate} to={order.endDate} above={order.party} below={order.depart} />
          </Card>
          <Amounts order={order} />
          <OrderFacts
            title="联系人信息"
            facts={[
              ['姓名：', order.contact.name],
              ['联系电话:', order.contact.phone],
              ['电子邮箱:', order.contact.email],
            ]}
          />
          <Card title="出行人信息">
            {order.travellers.map(({ name, paper, number }, index) => (
              <View key={index} style={styles.person}>
                <SumLine label="姓名:" value={name} />
                <SumLine label="证件类型:" value={paper} />
                <SumLine label="身份证号:" value={number} />
              </View>
            ))}
          </Card>
        </>
      )}
    </OrderPage>
  ),
});

function Amounts({ order }: { order: TourOrder }) {
  const { stamps } = order;
  const paid = (part: number | undefined, amount: string) => (part === undefined ? `￥${amount}` : <Stamps count={part} />);
  return (
    <>
      <Card>
        <SumLine label="订单金额：" value={paid(stamps?.whole, order.total)} />
        <SumLine label="订单号：" value={order.orderSn} />
        <SumLine label="下单时间：" value={order.orderedAt} />
        {stamps ? null : <SumLine label="抵扣价格：" value={`￥${order.off}`} />}
        <SumLine label="成人价格：" value={paid(stamps?.adult, order.adultPrice)} />
        <SumLine label="儿童价格：" value={paid(stamps?.child, order.childPrice)} />
      </Card>
      <Card>
        <SumLine label="预付单房差" value={paid(stamps?.room, order.roomPrice)} />
        <AppText size="note" tone="hint">
          因旅游过程中的住宿一般是两个床位的标准间，而团费是根据一名成人占一张床计算的，所以当您的出游人数（成人）为奇数时，需要补足另一个床位的费用。
        </AppText>
      </Card>
    </>
  );
}

function Foot({ order, onPay }: { order: TourOrder; onPay: () => void }) {
  const { stamps, payable, status, statusName } = order;
  const isDue = status === OrderStatus.unpaid;
  const button = isDue ? <PrimaryButton title={statusName} onPress={onPay} /> : null;
  if (!stamps) {
    return (
      <PageFoot label="应付总额：" amount={payable} tone={isDue ? 'price' : 'text'}>
        {button}
      </PageFoot>
    );
  }
  return (
    <PageFoot>
      <AppText size="note">应付总额：</AppText>
      <Stamps count={stamps.whole} />
      <View style={styles.rest} />
      {button}
    </PageFoot>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: room.s },
  person: { paddingVertical: room.xs },
  rest: { flex: 1 },
});
