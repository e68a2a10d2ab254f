/*
 * Shows one hotel order with its progress, stay, contact, payment and invoice, and the buttons
 * that fit its state. The model loads the record, and OrderPage passes it to the render functions
 * here; taps go back to the model, whose reload redraws the page. The pay sheet and the loading
 * view stand beside the page rather than inside it, and follow the model's payment state.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { SumLine } from '../../components/cards/Sums';
import { corner, room } from '../../components/kit/theme';
import { OrderFacts } from '../../components/orders/OrderFacts';
import type { OrderState } from '../../components/orders/OrderHead';
import { OrderPage } from '../../components/orders/OrderPage';
import { nativePayWays } from '../../components/pay/NativePayWays';
import { PaySheet } from '../../components/pay/PaySheet';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { HotelOrderDetailModel } from './HotelOrderDetailModel';
import type { HotelOrderRecord } from './hotelOrderRecord';

/**
 * Unpaid is tested first, so an order that is both unpaid and given up still gets the pay picture.
 * A given-up order that isn't unpaid gets no picture, and whatever remains counts as done.
 */
const headOf = ({ title, steps, isUnpaid, isGivenUp }: HotelOrderRecord): OrderState => ({
  title,
  steps,
  picture: isUnpaid ? 'pay' : isGivenUp ? undefined : 'done',
});

/** Rooms by the hour have no night. */
const stayWords = ({ nights }: HotelOrderRecord) => (Number(nights) > 0 ? `共${nights}晚` : '钟点房');

/**
 * The foot of the page. The first button is either paying or booking again, never both; asking for
 * a refund can stand next to it. Once the time for refunds has passed, that button turns quiet but
 * can still be pressed, and the model then explains why nothing happens.
 */
const Buttons = observer(function Buttons({ model, order }: { model: HotelOrderDetailModel; order: HotelOrderRecord }) {
  const { isUnpaid, isOverseas, canAskRefund, mayRefund, refundInfo } = order;
  // An overseas order that is no longer unpaid has no buttons: booking again does nothing for it,
  // and canAskRefund is false. An unpaid overseas order keeps the pay button.
  const hasButtons = isUnpaid || !isOverseas;
  // With neither a button nor a refund note the whole foot goes, so no empty bar is left at the
  // bottom.
  if (!hasButtons && !refundInfo) return null;
  return (
    <PageFoot>
      <View style={styles.foot}>
        {refundInfo ? <AppText size="note" tone="soft">{`说明: ${refundInfo}`}</AppText> : null}
        {hasButtons ? (
          <View style={styles.buttons}>
            {isUnpaid ? (
              <PrimaryButton
                title="去支付"
                busy={model.payment.busy}
                style={styles.button}
                onPress={() => model.showDialog(true)}
              />
            ) : (
              <PrimaryButton title="再次预订" style={styles.button} onPress={model.onBookAgainTap} />
            )}
            {canAskRefund ? (
              <PrimaryButton
                title="申请退款"
                kind={mayRefund ? 'second' : 'quiet'}
                style={styles.button}
                onPress={() => void model.onRefundTap()}
              />
            ) : null}
          </View>
        ) : null}
      </View>
    </PageFoot>
  );
});

/**
 * Needs just the order number from the route; everything else on the page comes from the server's
 * record.
 */
export const HotelOrderDetailScreen = defineScreen({
  params: { orderSn: param.text() },
  model: (context, { orderSn }) => new HotelOrderDetailModel(context, orderSn),
  // For an overseas order the hotel row is disabled and has no arrow, matching onBookAgainTap,
  // which ignores such orders. The invoice card has three cases: a row to press where an invoice
  // may still be requested, plain text where one exists, and no card when there is neither. The
  // pay sheet is drawn even before the order loads, so its amount is undefined until then.
  // Choosing a way in the sheet just stores it; the payment begins with onPay, which also closes
  // the sheet.
  view: ({ model }) => (
    <>
      <OrderPage loader={model.order} state={headOf} foot={(order) => <Buttons model={model} order={order} />}>
        {(order) => (
          <>
            <Card title="订单信息">
              <Touch disabled={order.isOverseas} style={styles.hotel} onPress={model.onBookAgainTap}>
                <Picture source={order.picture} style={styles.picture} />
                <AppText size="body" bold numberOfLines={2} style={styles.name}>
                  {order.hotelName}
                </AppText>
                {order.isOverseas ? null : <Icon name="chevron-right" size={16} tone="mark" />}
              </Touch>
              <SumLine label="房型：" value={order.roomName} />
              <SumLine
                label="入离时间："
                value={`${order.arrival}\n${order.departure}\n${stayWords(order)}（入离时间均为当地时间）`}
              />
              <SumLine label="订单号：" value={order.orderSn} />
              <SumLine label="下单时间：" value={order.createTime} />
            </Card>
            <OrderFacts
              title="联系人信息"
              facts={[
                ['联系人：', order.linkman],
                ['联系电话：', order.mobile],
                ...(order.email ? [['电子邮箱：', order.email] as [string, string]] : []),
              ]}
            />
            <Card title="支付方式" more={order.paySource}>
              <View style={styles.sums}>
                <AppText size="body">{`总额:￥${order.price}`}</AppText>
                <AppText size="body" bold>{`支付:￥${order.discountPrice}`}</AppText>
                <AppText
                  size="note"
                  tone={order.isUnpaid ? 'accentText' : order.isGivenUp ? 'soft' : 'success'}
                  style={styles.text}
                >
                  {order.orderText}
                </AppText>
              </View>
            </Card>
            {order.mayInvoice || order.invoice ? (
              <Card flush>
                <Row
                  title="发票："
                  value={order.mayInvoice ? '补开发票' : order.invoice}
                  onPress={order.mayInvoice ? model.onInvoiceTap : undefined}
                />
              </Card>
            ) : null}
          </>
        )}
      </OrderPage>
      <PaySheet
        title="选择支付方式"
        button="去支付"
        visible={model.isShowDialog}
        amount={model.order.value?.discountPrice}
        ways={nativePayWays(model.payment.hasWeChat)}
        selected={model.payment.currentPayWay}
        onSelect={model.payment.changePayWay}
        onPay={() => void model.onPayTap()}
        onClose={() => model.showDialog(false)}
      />
      <LoadingView isShow={model.payment.isRequesting} />
    </>
  ),
});

/**
 * The auto margin on text pushes the payment state to the right end of its line, away from the two
 * sums.
 */
const styles = StyleSheet.create({
  foot: { paddingVertical: 10, gap: 10 },
  buttons: { flexDirection: 'row', gap: room.m },
  button: { flex: 1 },
  hotel: { flexDirection: 'row', alignItems: 'center', gap: room.m, marginBottom: room.s },
  picture: { width: 64, height: 64, borderRadius: corner.inner },
  name: { flex: 1 },
  sums: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: room.l },
  text: { marginLeft: 'auto' },
});
