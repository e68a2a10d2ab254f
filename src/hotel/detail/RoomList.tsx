/*
 * Lists a hotel's rooms as cards that unfold to show their rate plans. The model keeps which cards
 * are open and takes the taps: a room or a plan opens the sheet, and the button of a plan books
 * it. Plans is exported because the room sheet shows the same rows.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';
import type { RatePlan, RoomType } from '../shared/detail/hotelDetail';
import { FromPrice } from '../shared/search/HotelRow';
import { MemberPrice } from '../shared/detail/MemberPrice';
import { PlanRow, RoomCard } from '../shared/detail/RoomCard';
import { SoldOutNote } from '../shared/detail/SoldOutNote';
import type { HotelDetailModel } from './HotelDetailModel';

/** Some editions offer no member prices. */
const offered = (plans: readonly RatePlan[]) => plans.filter(({ isMemberPrice }) => !isMemberPrice || IS_SHOW_WX_MINI);

type PlansProps = { model: HotelDetailModel; room: RoomType };

export const Plans = observer(function Plans({ model, room }: PlansProps) {
  // The source is named only for plans without a member price. Empty parts are dropped before
  // joining, so a change rule that stands alone gets no leading space. The rooms left are
  // mentioned only above 0.
  return offered(room.plans).map((plan) => (
    <PlanRow
      key={plan.ratePlanId}
      name={plan.name}
      note={
        <>
          {[plan.isMemberPrice ? '' : plan.sourceName, plan.changeRule].filter(Boolean).join(' ')}
          {plan.left > 0 ? <AppText tone="danger">{` 仅剩 ${plan.left} 间`}</AppText> : null}
        </>
      }
      tags={plan.tags}
      price={<MemberPrice isMember={plan.isMemberPrice} price={plan.price} />}
      button={<PrimaryButton small title="预订" onPress={() => model.book(room, plan)} />}
      onPress={() => model.showRoom(room, plan)}
    />
  ));
});

export const RoomList = observer(function RoomList({ model, rooms }: { model: HotelDetailModel; rooms: readonly RoomType[] }) {
  // A loaded hotel without rooms counts as sold out for these days.
  if (rooms.length === 0) return <SoldOutNote />;
  // Cards are keyed by room, but openness goes by position: the model starts with [0], so the
  // first room is unfolded, whichever it is.
  return (
    <View>
      {rooms.map((room, position) => (
        <RoomCard
          key={room.roomId}
          {...room}
          picture={room.image}
          price={<FromPrice amount={room.vipPrice} />}
          isOpen={model.opened.includes(position)}
          onToggle={() => model.toggleRoom(position)}
          onPress={() => model.showRoom(room)}
        >
          <Plans model={model} room={room} />
        </RoomCard>
      ))}
    </View>
  );
});
