import { StyleSheet, View } from 'react-native';

import { AddressCard } from '../../checkout/shared/AddressCard';
import { Card } from '../../checkout/shared/Card';
import { PayWaySelector } from '../../checkout/shared/PayWaySelector';
import { FullIndicator } from '../../components/states/Indicators';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { LogisticsBlock } from '../logistics/LogisticsBlock';
import { OrderDetailFrame } from '../shared/OrderDetailFrame';
import { OrderedGoods } from '../shared/OrderedGoods';
import { OrderFacts } from '../shared/OrderFacts';
import { OrderActions } from './OrderActions';
import { OrderAmounts } from './OrderAmounts';
import { OrderStateBar, OrderStateHeader } from './OrderStateHeader';
import { ReceiptDialog } from './ReceiptDialog';
import { ShopOrderDetailModel, stateNotGiven } from './ShopOrderDetailModel';

export const ShopOrderDetailScreen = defineScreen({
  params: {
    orderSn: param.text(),
    orderState: param.number(stateNotGiven),
    orderType: param.number(0),
    isNew: param.flag(),
  },
  model: (context, params) => new ShopOrderDetailModel(context, params),
  view: ({ model }) => (
    <>
      <OrderDetailFrame loader={model.order} bar={<OrderStateBar />} footer={<OrderActions model={model} />}>
        {(order) => (
          <>
            <OrderStateHeader title={model.title} orderState={model.orderState} />
            <View style={styles.cards}>
              {order.hasAddress ? <AddressCard receiverName={order.linkName} mobile={order.linkTel} place={order.address} /> : null}
              {order.goods.map((goods, index) => (
                <Card key={index} supplier={goods.supplierName}>
                  <OrderedGoods goods={goods} />
                </Card>
              ))}
              <OrderAmounts order={order} />
              <OrderFacts
                title="订单信息"
                facts={[
                  ['订单编号：', order.orderNo],
                  ['创建时间：', order.createTime],
                ]}
              />
              {order.isShipped ? <LogisticsBlock parcel={order.parcel} /> : null}
            </View>
          </>
        )}
      </OrderDetailFrame>
      <ReceiptDialog visible={model.isShowAlert} onClose={model.closeAlert} onConfirm={() => void model.confirmReceipt()} />
      <PayWaySelector payment={model.unpaid.payment} />
      <FullIndicator isShow={model.unpaid.payment.paying.busy} />
    </>
  ),
});

const styles = StyleSheet.create({ cards: { marginTop: -24, paddingHorizontal: 10, gap: 10 } });
