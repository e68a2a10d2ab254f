/*
 * Shows a discount hotel's page and starts the booking of its one room. The shared frame draws the
 * page and the share; this screen fills in its sections and rooms from what the model has loaded.
 */
import { Card } from '../../components/cards/Card';
import { defineScreen } from '../../core/screen/defineScreen';
import { asId } from '../../core/util/read';
import { HotelPageFrame } from '../../hotel/shared/detail/HotelPageFrame';
import { BookNow } from '../../hotel/shared/detail/HourPlanRow';
import { MemberPrice } from '../../hotel/shared/detail/MemberPrice';
import { PlanRow } from '../../hotel/shared/detail/RoomCard';
import { SoldOutNote } from '../../hotel/shared/detail/SoldOutNote';
import { OneDayAbout } from '../shared/OneDayAbout';
import { DiscountDetailModel } from './DiscountDetailModel';

export const DiscountDetailScreen = defineScreen({
  params: { hotelId: asId, typeId: asId },
  // Both ids have passed through asId by now; the model derives its kind from typeId.
  model: (context, { hotelId, typeId }) => new DiscountDetailModel(context, hotelId, typeId),
  view: ({ model }) => {
    // The kind supplies the fixed wording, notice and price name, while pictures and prices come
    // from the loaded plan. When the plan is undefined, the sold-out note takes the place of the
    // card. Reading booking.busy in the view disables the button while a booking runs.
    const { page, share, kind, booking } = model;
    return (
      <HotelPageFrame
        page={page}
        share={share}
        sections={({ base }) => [<OneDayAbout page={page} base={base} notice={kind.notice} />]}
        rooms={({ plan }) =>
          plan ? (
            <Card flush>
              <PlanRow
                picture={plan.image}
                name={plan.name}
                note={plan.desc}
                tags={plan.tags}
                price={<MemberPrice name={kind.priceName} price={plan.vipPrice} was={plan.orgTotalRate} />}
                button={<BookNow below="预订" disabled={booking.busy} onPress={() => void model.book()} />}
              />
            </Card>
          ) : (
            <SoldOutNote />
          )
        }
      />
    );
  },
});
