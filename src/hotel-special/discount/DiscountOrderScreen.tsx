/*
 * Shows the order form for a discount room, with a coupon sheet over it and a foot that sums up
 * the price and submits. The route parameters are turned into typed values by their readers, and
 * the day, guest and plan among them go into the order model. The offered coupon stays outside
 * that model until it is picked, so the view compares the two.
 */
import { Page } from '../../components/bars/Page';
import { Tag } from '../../components/base/Tag';
import { ChoiceSheet } from '../../components/filters/ChoiceSheet';
import { ChoiceRow } from '../../components/forms/FormRow';
import { defineScreen } from '../../core/screen/defineScreen';
import { cents } from '../../core/util/money';
import { asId } from '../../core/util/read';
import { OneDayRoomCard } from '../../hotel/shared/booking/OneDayRoom';
import { dayParam } from '../../hotel/shared/stay/stayParams';
import { readGuest } from '../shared/guest';
import { OneDayForm } from '../shared/OneDayForm';
import { PricedFoot } from '../shared/PricedFoot';
import { discountKind } from './discountKinds';
import { DiscountOrderModel } from './DiscountOrderModel';
import { readCoupon, readPlan } from './readDiscount';

/**
 * Each parameter has its own reader, so the raw records that the detail page pushed arrive as
 * guest, plan and coupon.
 */
export const DiscountOrderScreen = defineScreen({
  params: { hotelId: asId, typeId: asId, arrivalDate: dayParam, member: readGuest, ratePlan: readPlan, coupon: readCoupon },
  model: (context, { hotelId, typeId, arrivalDate, member, ratePlan, coupon }) => {
    // When no arrival date could be read, the first day of the discount kind is used, so the model
    // has a day in any case.
    const day = arrivalDate ?? discountKind(typeId).days.first();
    return {
      plan: ratePlan,
      offered: coupon,
      order: new DiscountOrderModel(context, { hotelId, typeId, day, guest: member, plan: ratePlan }),
      /** A link brings no offer; the hotel's page gets one. */
      start() {
        // An empty hotelName is the sign of a missing offer. Replace is used and not push, so that
        // going back does not lead to the empty form.
        if (!ratePlan.hotelName) context.navigator.replace('discountHotelDetail', { hotelId, typeId });
      },
    };
  },
  view: ({ model: { plan, offered, order } }) => {
    // The coupon here is the picked one, offered the one available. The sheet lists the offer when
    // its count is above zero, then undefined for using none. Choices are compared by cid: with
    // nothing picked both sides are undefined, which marks the last option. Until a pick is made,
    // the row shows how many can be used, 0 without an offer.
    const { guests, coupon, price, booking } = order;
    return (
      <Page title="订单填写">
        <OneDayForm
          booked={<OneDayRoomCard {...order.date} hotelName={plan.hotelName} roomName={plan.name} />}
          guests={guests}
          foot={
            <PricedFoot
              total={price.total}
              lines={[
                ['1间*1夜', cents(plan.orgTotalRate)],
                ['优惠券抵扣', price.coupon],
              ]}
              button="提交订单"
              busy={booking.busy}
              onPress={() => void order.submit()}
            />
          }
        >
          <ChoiceRow wide label="房间保留至:" value={guests.arriveTime} />
          {order.hasCoupons ? (
            <ChoiceRow
              wide
              label="优惠券:"
              value={<Tag look="line">{coupon?.name ?? `${offered?.count ?? 0}张可用`}</Tag>}
              onPress={() => order.chooseCoupon(true)}
            />
          ) : null}
        </OneDayForm>
        <ChoiceSheet
          title="选择优惠券"
          visible={order.isChoosingCoupon}
          options={[...(offered?.count ? [offered] : []), undefined]}
          nameOf={(one) => (one ? `${one.name}  ${one.count}张` : '不使用优惠券')}
          isChosen={(one) => one?.cid === coupon?.cid}
          onPick={order.pickCoupon}
          onClose={() => order.chooseCoupon(false)}
        />
      </Page>
    );
  },
});
