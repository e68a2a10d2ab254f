import { StyleSheet, View } from 'react-native';

import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tag } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { room as space, type } from '../../components/kit/theme';
import { VerticalTicker } from '../../components/motion/VerticalTicker';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { AddressRow, ScoreRow } from '../../hotel/shared/detail/HotelFacts';
import { AboutHotel, HotelPageFrame, StayCard } from '../../hotel/shared/detail/HotelPageFrame';
import { PlanRow } from '../../hotel/shared/detail/RoomCard';
import { stayParam } from '../../hotel/shared/stay/stayParams';
import { RoomAccordion } from '../shared/RoomAccordion';
import { NightPrice } from './NightPrice';
import { ThreeStarDetailModel } from './ThreeStarDetailModel';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';

export const ThreeStarDetailScreen = defineScreen({
  params: { hotelId: asId, arrivalDate: param.text(), departureDate: param.text() },
  model: (context, { hotelId, arrivalDate, departureDate }) =>
    new ThreeStarDetailModel(context, hotelId, stayParam(arrivalDate, departureDate, bookableDays.threeStar.usual())),
  view: ({ model }) => {
    const { page, share, notices } = model;
    return (
      <HotelPageFrame
        page={page}
        share={share}
        sections={({ base }) => [
          <AboutHotel page={page} banner={base.centerBanner.url}>
            <ScoreRow {...base} onCall={page.call} />
            <AddressRow {...base} onPress={page.openMap} />
          </AboutHotel>,
          notices.value?.length ? (
            <Card style={styles.bought}>
              <Icon name="volume-2" size={18} tone="accent" />
              <View style={styles.ticker}>
                <VerticalTicker data={notices.value} scrollHeight={40} delay={2000} textStyle={type.note} />
              </View>
            </Card>
          ) : null,
          <StayCard page={page} week="周" />,
        ]}
        rooms={({ rooms, service }) => (
          <>
            {service ? (
              <View style={styles.service}>
                <Tag look="green">{service}</Tag>
              </View>
            ) : null}
            <RoomAccordion
              rooms={rooms}
              about={({ name, desc, image, lowRate, vipPrice }) => ({
                name,
                desc,
                picture: image,
                price: <NightPrice price={lowRate} vipPrice={vipPrice} />,
              })}
              plans={(room) =>
                room.plans.map((plan) => (
                  <PlanRow
                    key={plan.ratePlanId}
                    name={plan.name}
                    note={[plan.breakFast, plan.sourceName].filter(Boolean).join(' | ')}
                    tags={plan.tags}
                    price={<NightPrice name="艺龙每晚" price={plan.orgTotalRate} vipPrice={plan.orgVipPrice} />}
                    button={<PrimaryButton small title="预订" onPress={() => model.book(room, plan)} />}
                  />
                ))
              }
            />
          </>
        )}
      />
    );
  },
});

const styles = StyleSheet.create({
  bought: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingVertical: space.xs },
  ticker: { flex: 1 },
  service: { paddingHorizontal: space.l, paddingBottom: space.s },
});
