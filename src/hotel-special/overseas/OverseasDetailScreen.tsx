import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { AddressRow, ScoreRow } from '../../hotel/shared/detail/HotelFacts';
import { AboutHotel, HotelPageFrame, StayCard } from '../../hotel/shared/detail/HotelPageFrame';
import { BookNow } from '../../hotel/shared/detail/HourPlanRow';
import { MemberPrice } from '../../hotel/shared/detail/MemberPrice';
import { PlanRow } from '../../hotel/shared/detail/RoomCard';
import { unbroken } from '../../hotel/shared/search/HotelRow';
import { stayParam } from '../../hotel/shared/stay/stayParams';
import { RoomAccordion } from '../shared/RoomAccordion';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';
import { OverseasDetailModel } from './OverseasDetailModel';
import type { OverseasPlan } from './overseasRooms';

const Plan = ({ plan, onBook }: { plan: OverseasPlan; onBook: () => void }) => (
  <PlanRow
    name={plan.productName}
    note={
      <>
        {`${plan.ratePlanName}\n不可取消 `}
        {plan.taxesAndFees ? `另付税￥${plan.taxesAndFees} ` : ''}
        <AppText tone="danger">{unbroken(`仅剩${plan.left}间`)}</AppText>
      </>
    }
    tags={['立即确认', plan.rpType === 1 ? 'Quilo会员专享' : plan.sourceName, plan.tag].filter(Boolean)}
    price={<MemberPrice name="日均" price={plan.averagePrice} />}
    button={<BookNow onPress={onBook} />}
  />
);

export const OverseasDetailScreen = defineScreen({
  params: { hotelId: asId, cityCode: asId, arrivalDate: param.text(), departureDate: param.text() },
  model: (context, { arrivalDate, departureDate, ...hotel }) =>
    new OverseasDetailModel(context, { ...hotel, stay: stayParam(arrivalDate, departureDate, bookableDays.abroad.usual()) }),
  view: ({ model }) => {
    const { page, party } = model;
    return (
      <HotelPageFrame
        page={page}
        sections={({ base, about }) => [
          <AboutHotel page={page} banner={base.centerBanner.url}>
            <ScoreRow score={base.score} />
            <AddressRow {...base} onPress={page.openMap} />
            {about.facility ? <Row title="详情/设施" onPress={model.openIntro} /> : null}
          </AboutHotel>,
          <StayCard page={page} />,
          <Card flush>
            <Row
              icon="users"
              title="每间入住"
              value={`${party.adults} 成人 ${party.childCount} 儿童 ${party.roomNum} 间房`}
              onPress={model.onAddChildrenTap}
            />
          </Card>,
        ]}
        rooms={({ rooms }) => (
          <RoomAccordion
            rooms={rooms}
            about={({ name, picture, lowRate }) => ({
              name,
              picture,
              desc: '',
              price: <MemberPrice name="日均" price={lowRate} unit="起" />,
            })}
            plans={({ plans }) => plans.map((plan) => <Plan key={plan.productId} plan={plan} onBook={() => model.book(plan)} />)}
          />
        )}
      />
    );
  },
});
