/*
 * Shows an order that still waits for its payment, with its address, goods, sums and ways to pay
 * above a foot that holds the amount and the button. The route gives only the order number; the
 * model's loader brings the rest, and `LoadFrame` hands it to the function that draws the body.
 * The button calls `model.pay`, whose latch also drives the loading view. The arrow of the bar
 * asks the member before it leaves.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { PageFoot } from '../../components/bars/PageFoot';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { PayWayRows } from '../../components/forms/PayWayRows';
import { room } from '../../components/kit/theme';
import { AddressCard } from '../../components/orders/AddressCard';
import { ItemRow } from '../../components/orders/ItemRow';
import { LoadingView } from '../../components/states/LoadingView';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { pagePayWays } from '../shared/mallPayWays';
import { useLeaveUnpaid } from '../shared/useLeaveUnpaid';
import { UnpaidOrderModel } from './UnpaidOrderModel';

export const UnpaidOrderScreen = defineScreen({
  params: { orderNo: param.text() },
  model: (context, { orderNo }) => new UnpaidOrderModel(context, orderNo),
  view: function UnpaidOrder({ model }) {
    const leave = useLeaveUnpaid();
    // `receiver` collects the fields not named in the destructuring: `receiverName`, `mobile` and
    // `place`. A field added to `UnpaidOrder` would reach `AddressCard` as well unless it is named
    // there. A goods number of "2" is drawn as "x2". `LoadingView` stands beside the frame, so it
    // does not depend on a loaded order.
    return (
      <>
        <LoadFrame loader={model.order} bar={<NavBar title="订单确认" onBackPress={leave} />}>
          {({ goods, total, freight, coupon, toPay, ...receiver }) => (
            <>
              <Scroll style={styles.page}>
                <AddressCard {...receiver} />
                <Card style={styles.goods}>
                  {goods.map(({ number, ...line }, index) => (
                    <ItemRow key={index} {...line} number={`x${number}`} />
                  ))}
                </Card>
                <Card>
                  <SumLine label="商品总额" value={`¥${total}`} />
                  <SumLine label="运费" value={`¥${freight}`} />
                  {coupon ? <SumLine label="优惠券" value={coupon} /> : null}
                </Card>
                <PayWays model={model} />
              </Scroll>
              <PageFoot label="合计:" amount={toPay}>
                <PrimaryButton title="支付" onPress={() => void model.pay()} />
              </PageFoot>
            </>
          )}
        </LoadFrame>
        <LoadingView isShow={model.paying.busy} />
      </>
    );
  },
});

/**
 * An observer of its own, so the reads of `hasWeChat` and `currentPayWay` are tracked here and a
 * tap on a way redraws this card.
 */
const PayWays = observer(function PayWays({ model }: { model: UnpaidOrderModel }) {
  return (
    <Card flush title="支付方式">
      <PayWayRows ways={pagePayWays(model.hasWeChat)} selected={model.currentPayWay} onSelect={model.changePayWay} />
    </Card>
  );
});

/**
 * `flex: 1` gives the scrolling part the height that the foot leaves.
 */
const styles = StyleSheet.create({ page: { flex: 1 }, goods: { gap: room.m } });
