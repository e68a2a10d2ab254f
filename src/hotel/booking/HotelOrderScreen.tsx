import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tag } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { ChoiceSheet } from '../../components/filters/ChoiceSheet';
import { ChoiceRow } from '../../components/forms/FormRow';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { plainYuan } from '../../core/util/money';
import { asId, type Id } from '../../core/util/read';
import { CancelRules } from '../shared/booking/CancelRules';
import { BookedRoomCard } from '../shared/booking/BookedRoomCard';
import { GuestFields } from '../shared/booking/GuestFields';
import { arriveTimes } from '../shared/booking/GuestForm';
import { PayFoot } from '../../components/pay/PayFoot';
import { PriceDetailSheet } from '../shared/booking/PriceDetailSheet';
import { RoomCountSheet } from '../shared/booking/RoomCountSheet';
import { stayParam } from '../shared/stay/stayParams';
import { noCoupon } from './bookingQuote';
import { HotelOrderModel, noPrice } from './HotelOrderModel';
import { InvoiceField } from './InvoiceField';
import { SoldOutNotice } from './SoldOutNotice';

const asGiven = (value: unknown): Id | undefined => (value === undefined ? undefined : asId(value));

export const HotelOrderScreen = defineScreen({
  params: {
    hotelId: asId,
    arrivalDate: param.text(),
    departureDate: param.text(),
    isSam: param.flag(),
    roomId: asGiven,
    roomTypeId: asGiven,
    ratePlanId: asGiven,
    isFree: asGiven,
    sourceType: asGiven,
    rpType: asGiven,
    theme: asGiven,
  },
  model: (context, { hotelId, arrivalDate, departureDate, isSam, ...room }) =>
    new HotelOrderModel(context, { hotelId, stay: stayParam(arrivalDate, departureDate), isSam, room }),
  view: ({ model }) => {
    const { quote, guests, costs, params } = model;
    const { price, coupon, couponCount, reductions } = costs;
    return (
      <>
        <LoadFrame loader={quote} bar={<NavBar title="订单填写" />}>
          {(value) => (
            <View style={styles.page}>
              <KeyboardScroll>
                <BookedRoomCard {...value} stay={params.stay} />
                <GuestFields guests={guests} onRooms={() => model.show('rooms')} onTime={() => model.show('time')}>
                  <ChoiceRow
                    wide
                    label="优惠券："
                    value={<Tag look="line">{coupon?.name ?? `${couponCount}张可用`}</Tag>}
                    onPress={() => model.show('coupon')}
                  />
                </GuestFields>
                <Tips hasPrice={price !== undefined} hasAllowance={value.hasAllowance} />
                <Card flush>
                  <InvoiceField model={model} quote={value} />
                </Card>
                <CancelRules text={value.rule} />
              </KeyboardScroll>
              <PayFoot
                amount={price && plainYuan(price.total)}
                detail={(sheet) =>
                  price ? (
                    <PriceDetailSheet
                      {...sheet}
                      price={price}
                      nights={model.nights}
                      rooms={guests.roomCount}
                      dailyRates={value.dailyRates}
                      reductions={reductions}
                    />
                  ) : null
                }
              >
                <PrimaryButton title="去支付" busy={model.booking.busy} onPress={() => void model.submit()} />
              </PayFoot>
              <Choices model={model} />
            </View>
          )}
        </LoadFrame>
        <SoldOutNotice visible={model.isShowSellOut} onClose={model.leave} />
      </>
    );
  },
});

function Tips({ hasPrice, hasAllowance }: { hasPrice: boolean; hasAllowance: boolean }) {
  return (
    <Card>
      <AppText size="body" tone="warning" bold>
        温馨提示
      </AppText>
      {hasPrice && !hasAllowance ? (
        <AppText size="note" tone="soft">
          · 您当天会员立减特权已使用，邀请更多用户开卡，可增加立减特权
        </AppText>
      ) : null}
      <AppText size="note" tone="soft">
        · 本平台为会员制平台，只允许会员本人入住；如非会员入住，产生的问题，平台及酒店第三方不负责
      </AppText>
      {hasPrice ? null : (
        <AppText size="note" tone="danger">
          {noPrice}
        </AppText>
      )}
    </Card>
  );
}

/** What is chosen from sheets: rooms, the time of arrival, a coupon. */
const Choices = observer(function Choices({ model }: { model: HotelOrderModel }) {
  const { guests, costs, sheet } = model;
  const close = () => model.show(undefined);
  return (
    <>
      <RoomCountSheet visible={sheet === 'rooms'} count={guests.roomCount} onPick={model.pickRooms} onClose={close} />
      <ChoiceSheet
        title="房间保留至"
        visible={sheet === 'time'}
        options={arriveTimes}
        nameOf={(time) => time}
        isChosen={(time) => time === guests.arriveTime}
        onPick={model.pickTime}
        onClose={close}
      />
      <ChoiceSheet
        title="选择优惠券"
        visible={sheet === 'coupon'}
        options={costs.coupons}
        nameOf={(one) => (one === noCoupon ? one.name : `${one.name}  ${one.count}张`)}
        isChosen={({ cid }) => cid === costs.coupon?.cid}
        onPick={model.pickCoupon}
        onClose={close}
      />
    </>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
