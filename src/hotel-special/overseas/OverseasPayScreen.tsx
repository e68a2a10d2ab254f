import { PageFoot } from '../../components/bars/PageFoot';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { channelOf } from '../../components/pay/NativePayment';
import { BaseUrl } from '../../core/api/hosts';
import { overseaHotelPayUrl } from '../../core/api/mixedPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { BookedRoomCard } from '../../hotel/shared/booking/BookedRoomCard';
import { hotelPayment, toOrder, toPayStatus } from '../../hotel/shared/booking/hotelPayment';
import { PayPage } from '../../hotel/shared/booking/PayPage';
import { stayParam } from '../../hotel/shared/stay/stayParams';

export const overseasPayment = (context: ScreenContext) =>
  hotelPayment(context, {
    addressOf: (orderSn, way) => `${BaseUrl}${overseaHotelPayUrl}${pathSegment(orderSn)}/${channelOf(way)}`,
    onEnd: toPayStatus(context.navigator),
  });

export const OverseasPayScreen = defineScreen({
  params: {
    ordersn: param.text(),
    hotelName: param.text(),
    roomName: param.text(),
    arrivalDate: param.text(),
    departureDate: param.text(),
  },
  model: (context, params) => ({
    params,
    payment: overseasPayment(context),
    start() {
      if (!params.hotelName) toOrder(context, params.ordersn);
    },
  }),
  view: ({ model: { params, payment } }) => {
    const { ordersn, hotelName, roomName, arrivalDate, departureDate } = params;
    return (
      <PayPage
        title="支付订单"
        payment={payment}
        booked={
          <BookedRoomCard hotelName={hotelName} roomName={roomName} planName="" stay={stayParam(arrivalDate, departureDate)} />
        }
        foot={
          <PageFoot>
            <PrimaryButton title="去支付" busy={payment.busy} onPress={() => void payment.pay(ordersn)} />
          </PageFoot>
        }
      />
    );
  },
});
