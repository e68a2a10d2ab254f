/*
 * Shows the order of a group buy or a bargain, found by its ordersn. jointOrder builds a Loader
 * that posts for the record and has readJointOrder shape it. OrderPage takes that loader, and the
 * functions for the heading, the foot and the body work from the loaded order. News, team and
 * waybill bring a card only where the order has them.
 */
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { TeamAvatars } from '../../components/goods/TeamAvatars';
import { room } from '../../components/kit/theme';
import { AddressCard } from '../../components/orders/AddressCard';
import { CopyButton } from '../../components/orders/CopyButton';
import { ItemRow } from '../../components/orders/ItemRow';
import { OrderFacts } from '../../components/orders/OrderFacts';
import { OrderPage } from '../../components/orders/OrderPage';
import { ShopBaseUrl } from '../../core/api/hosts';
import { PartnerOrderDetailURL } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { ActivityOrderState, activityOrderWords } from '../shared/activityOrderState';
import { readJointOrder } from './jointOrder';

/**
 * The states this screen itself tells apart: unpaid brings the foot with the pay button, shipped
 * adds a note to the heading. The words and picture for each state come from activityOrderWords.
 */
const { shipped, unpaid } = ActivityOrderState;

export function jointOrder(context: ScreenContext, { ordersn }: { ordersn: string }) {
  const { navigator } = context;
  const order = new Loader(context, {
    // The number is fixed when the model is built, so each load asks for the same order.
    ask: (api) => api.post(ShopBaseUrl + PartnerOrderDetailURL, { ordersn, fromType: 2 }),
    read: readJointOrder,
    member: true,
    renews: true,
  });
  // The paying screen takes the number under the name orderNo, so it is renamed here.
  return { order, load: order.load, pay: () => navigator.push('ShopOrderConfirm', { orderNo: ordersn }) };
}

/** The order of a group buy or a bargain. */
export const JointOrderScreen = defineScreen({
  params: { ordersn: param.text() },
  model: jointOrder,
  // The waybill has three cases. Undefined leaves its card out, an empty text shows the card
  // without a copy button, and a number shows both. The goods lines are keyed by index, which
  // holds as long as the lines keep their order and no row has state of its own.
  view: ({ model }) => (
    <OrderPage
      loader={model.order}
      state={({ state, steps }) => {
        // A state without a title yields undefined instead of a heading with a blank title. For a
        // shipped order the note is added to the words and steps.
        const { title, picture } = activityOrderWords(state);
        if (!title) return undefined;
        return { title, picture, steps, note: state === shipped ? '您的订单正在配送中，请耐心等候' : undefined };
      }}
      foot={({ state }) =>
        state === unpaid ? (
          <PageFoot end>
            <PrimaryButton small title="去支付" onPress={model.pay} />
          </PageFoot>
        ) : null
      }
    >
      {({ news, waybill, team, isGroupBuy, goods, facts, receiverName, mobile, place }) => (
        <>
          {news ? (
            <Card style={styles.news}>
              <Icon name="truck" tone="accent" />
              <View style={styles.words}>
                <AppText size="body">{news.content}</AppText>
                <AppText size="note" tone="hint">
                  {news.time}
                </AppText>
              </View>
            </Card>
          ) : null}
          <AddressCard receiverName={receiverName} mobile={mobile} place={place} />
          {team ? (
            <Card title="拼单成功">
              <TeamAvatars team={team} />
            </Card>
          ) : null}
          <Card style={styles.goods}>
            {goods.map((line, index) => (
              <ItemRow key={index} {...line} tag={isGroupBuy ? '拼购' : undefined} />
            ))}
          </Card>
          <OrderFacts title="订单信息" facts={facts} />
          {waybill === undefined ? null : (
            <Card>
              <SumLine
                label="快递单号:"
                value={
                  <View style={styles.waybill}>
                    <AppText size="body">{waybill}</AppText>
                    {waybill ? <CopyButton text={waybill} /> : null}
                  </View>
                }
              />
            </Card>
          )}
        </>
      )}
    </OrderPage>
  ),
});

/**
 * The words take the width left beside the truck icon, so long news wraps inside the card instead
 * of running past its edge.
 */
const styles = StyleSheet.create({
  news: { flexDirection: 'row', gap: room.m },
  words: { flex: 1, gap: room.xs },
  goods: { gap: room.m },
  waybill: { flexDirection: 'row', alignItems: 'center', gap: room.s },
});
