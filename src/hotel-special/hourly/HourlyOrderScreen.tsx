/*
 * Draws the order form for an hourly room once its quote has loaded: the room card, the guests,
 * the time until which the room is held, and a foot with the total and the submit button. Two
 * sheets, for the number of rooms and for the hold time, lie beside the form and open according to
 * the model's sheet field. Choices go to the model, and the new count, time and price come back
 * from it.
 */
import { AppText } from '../../components/base/AppText';
import { ChoiceSheet } from '../../components/filters/ChoiceSheet';
import { ChoiceRow } from '../../components/forms/FormRow';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { asId } from '../../core/util/read';
import { hoursOf, OneDayRoomCard } from '../../hotel/shared/booking/OneDayRoom';
import { RoomCountSheet } from '../../hotel/shared/booking/RoomCountSheet';
import { dayParam } from '../../hotel/shared/stay/stayParams';
import { OneDayForm } from '../shared/OneDayForm';
import { PricedFoot } from '../shared/PricedFoot';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';
import { HourlyOrderModel } from './HourlyOrderModel';

/**
 * The four ids name the room and plan to be quoted, and they go into the order unchanged.
 */
export const HourlyOrderScreen = defineScreen({
  params: {
    hotelId: asId,
    roomTypeId: asId,
    ratePlanId: asId,
    roomId: asId,
    arrivalDate: dayParam,
  },
  // Taking arrivalDate out leaves exactly the four ids that the model expects as its room. Without
  // a day the form falls back to the first day of the usual hourly stay.
  model: (context, { arrivalDate, ...room }) =>
    new HourlyOrderModel(context, room, arrivalDate ?? bookableDays.hourly.usual().from),
  view: ({ model }) => {
    // The price can still be undefined when the quote is there, so the foot below shows a charge
    // of 0 in that case. booking.busy is passed to the button while an order is under way.
    const { quote, guests, price, holdTime, sheet, booking } = model;
    // Closing either sheet goes through show(undefined), which leaves the guests and the hold time
    // as they are.
    const close = () => model.show(undefined);
    return (
      <LoadFrame loader={quote} title="订单填写">
        {({ hotelName, plan: { name, stayTime, duringTime, bedType }, times }) => (
          <>
            <OneDayForm
              booked={
                <OneDayRoomCard
                  {...model.date}
                  hotelName={hotelName}
                  hours={hoursOf(duringTime, stayTime)}
                  roomName={name}
                  bedType={bedType}
                />
              }
              guests={guests}
              onRooms={() => model.show('rooms')}
              foot={
                <PricedFoot
                  total={price?.total}
                  lines={[
                    [`${guests.roomCount}间(${stayTime}小时)`, price?.charge ?? 0],
                    ['优惠券抵扣', 0],
                    ['下单立减', 0],
                  ]}
                  button="提交订单"
                  busy={booking.busy}
                  onPress={() => void model.submit()}
                />
              }
            >
              <ChoiceRow
                wide
                label="房间保留至:"
                value={
                  <>
                    <AppText size="body">{guests.arriveTime}</AppText>
                    {holdTime?.msg ? (
                      <AppText size="mini" tone="hint">
                        {holdTime.msg}
                      </AppText>
                    ) : null}
                  </>
                }
                onPress={() => model.show('time')}
              />
            </OneDayForm>
            <RoomCountSheet visible={sheet === 'rooms'} count={guests.roomCount} onPick={model.pickRooms} onClose={close} />
            <ChoiceSheet
              title="房间保留至"
              visible={sheet === 'time'}
              options={times}
              nameOf={({ time }) => time}
              isChosen={({ time }) => time === guests.arriveTime}
              onPick={model.pickTime}
              onClose={close}
            />
          </>
        )}
      </LoadFrame>
    );
  },
});
