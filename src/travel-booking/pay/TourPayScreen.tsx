/*
 * Shows the cashier: the trip, the ways to pay and a foot with the amount and the pay button.
 * Date, title and days come from the route's params, while amount and status come from the order
 * that the model loads, so the sum shown does not depend on who opened the page. The back button
 * goes through model.leave, which may ask before it lets the member go.
 */
import { Scroll } from '../../components/base/Scroll';
import { NavBar } from '../../components/bars/NavBar';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tip } from '../../components/cards/Tip';
import { NativePayWays } from '../../components/pay/NativePayWays';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asRecord, asText } from '../../core/util/read';
import { OrderStatus } from '../shared/tourOrders';
import { TripCard } from '../shared/TripCard';
import { TourPayModel } from './TourPayModel';

export const TourPayScreen = defineScreen({
  params: {
    type: param.number(),
    outDate: param.text(),
    title: param.text(),
    dayNum: param.number(),
    orderSn: param.text(),
    isUseCoin: param.flag(),
    info: asRecord,
  },
  // The params are kept on the model as the route gave them, and the view reads them back from
  // there.
  model: (context, params) => new TourPayModel(context, params),
  // Three things in the foot hang on the status and must agree: the tone of the amount, the
  // button's title and whether it can be pressed. An unpaid order offers 立即支付; any other shows its
  // statusName on a disabled button.
  view: ({ model }) => {
    const { payment } = model;
    const { outDate, title, dayNum, info } = model.params;
    // Only these two names are used from `info`. TripCard drops an empty one, so a single known
    // place stands without the '--'.
    const places = [info.departName, info.destCityName].map((name) => asText(name));
    return (
      <>
        <LoadFrame loader={model.order} bar={<NavBar title="收银台" onBackPress={model.leave} />}>
          {(order) => (
            <>
              <Scroll>
                <TripCard departDate={outDate} title={title} days={dayNum} places={places} />
                <NativePayWays title="选择支付方式" payment={payment} />
                <Tip>
                  <AppText size="note" tone="warning" bold>
                    {'大额支付说明\n'}
                  </AppText>
                  超过5万的订单支付，请先在微信或支付宝的余额内充值后再进行订单支付。
                </Tip>
              </Scroll>
              <PageFoot amount={order.payable} tone={order.status === OrderStatus.unpaid ? 'price' : 'text'}>
                <PrimaryButton
                  title={order.status === OrderStatus.unpaid ? '立即支付' : order.statusName}
                  disabled={order.status !== OrderStatus.unpaid}
                  busy={payment.busy}
                  onPress={model.pay}
                />
              </PageFoot>
            </>
          )}
        </LoadFrame>
        <LoadingView isShow={payment.isRequesting} />
      </>
    );
  },
});
