/*
 * Shows a gift order with its address, goods, parcel and facts, and a button to confirm the
 * receipt. `GiftOrderModel` owns both the loader and the claim, and the whole page hangs on
 * `isReceived`. Once the confirmation has made the order load again, heading and foot follow from
 * the new value without further state here.
 */
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { room } from '../../components/kit/theme';
import { AddressCard } from '../../components/orders/AddressCard';
import { CopyButton } from '../../components/orders/CopyButton';
import { ItemRow } from '../../components/orders/ItemRow';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { GiftOrderModel } from './GiftOrderModel';

/**
 * The number comes from the route as `orderSn` and goes on to the model, which sends it as
 * `orderNo`.
 */
export const GiftOrderScreen = defineScreen({
  params: { orderSn: param.text() },
  model: (context, { orderSn }) => new GiftOrderModel(context, orderSn),
  // `state` and `foot` look at the same flag, so the confirm button goes away together with the
  // waiting title. An order without a parcel number gets an empty value, not a copy button with
  // nothing to copy.
  view: ({ model: { order, receipt } }) => (
    <OrderPage
      loader={order}
      state={({ isReceived, remind }) =>
        isReceived ? { title: '已收货', picture: 'done' } : { title: '等待收货', note: remind, picture: 'way' }
      }
      foot={({ isReceived }) =>
        isReceived ? null : (
          <PageFoot>
            <PrimaryButton title="确认收货" busy={receipt.busy} style={styles.wide} onPress={() => void receipt.take()} />
          </PageFoot>
        )
      }
    >
      {({ receiver, mobile, address, picture, name, spec, price, carrier, parcel, orderNo, time }) => (
        <>
          <AddressCard receiverName={receiver} mobile={mobile} place={address} />
          <Card>
            <ItemRow picture={picture} name={name} price={price} />
            <SumLine label="已选规格" value={spec} />
          </Card>
          <Card title="物流信息">
            <SumLine label="物流公司：" value={carrier} />
            <SumLine label="物流单号：" value={parcel ? <Parcel number={parcel} /> : ''} />
          </Card>
          <OrderFacts
            title="订单信息"
            facts={[
              ['订单号：', orderNo],
              ['下单时间：', time],
            ]}
          />
        </>
      )}
    </OrderPage>
  ),
});

/**
 * Puts a copy button beside the number, which can also be selected by hand.
 */
function Parcel({ number }: { number: string }) {
  return (
    <View style={styles.parcel}>
      <AppText size="body" selectable style={styles.number}>
        {number}
      </AppText>
      <CopyButton text={number} />
    </View>
  );
}

/**
 * A long parcel number has to give way to the label and the button. In React Native views don't
 * shrink by default, hence `flexShrink` on both the row and the number; `minWidth: 0` lets the
 * text get narrower than its content, and `flexWrap` moves the button to a line below if it still
 * doesn't fit.
 */
const styles = StyleSheet.create({
  wide: { flex: 1 },
  number: { flexShrink: 1, minWidth: 0 },
  parcel: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    flexShrink: 1,
    gap: room.s,
  },
});
