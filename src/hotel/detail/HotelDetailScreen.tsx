/*
 * Puts a hotel's detail page together from its route params, its model and the shared page frame.
 * The frame gets the model's page and share objects and calls back with the loaded hotel to draw
 * the facts and the rooms. Taps go to the page object or to the model, which moves on to other
 * screens. The room sheet is a child of the frame and appears once the model has a room to show.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { room } from '../../components/kit/theme';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { AddressRow, ScoreRow } from '../shared/detail/HotelFacts';
import { AboutHotel, HotelPageFrame, StayCard } from '../shared/detail/HotelPageFrame';
import { stayParam } from '../shared/stay/stayParams';
import { HotelDetailModel } from './HotelDetailModel';
import { RecommendedCard } from './RecommendedCard';
import { RoomList } from './RoomList';
import { RoomSheet } from './RoomSheet';

export const HotelDetailScreen = defineScreen({
  params: {
    hotelId: asId,
    startDate: param.text(),
    endDate: param.text(),
    // A missing or unreadable theme becomes 0, so the model has a value to send.
    theme: (value: unknown) => asId(value) || 0,
    openType: param.number(),
  },
  // The two dates from the route become one stay through stayParam. The other params already have
  // the names that the model expects and pass through unchanged.
  model: (context, { startDate, endDate, ...params }) =>
    new HotelDetailModel(context, { ...params, stay: stayParam(startDate, endDate) }),
  view: ({ model }) => {
    // Model methods are handed on below as bare functions, such as model.back, so they work only
    // as long as they stay bound to the model.
    const { page, share } = model;
    return (
      <HotelPageFrame
        page={page}
        share={share}
        onBack={model.back}
        sections={({ base }) => [
          <AboutHotel page={page} banner={base.centerBanner.url}>
            {base.phone ? <ScoreRow {...base} onCall={page.call} /> : null}
            {base.address ? <AddressRow {...base} onPress={page.openMap} /> : null}
            {base.phone ? <Row title="酒店详情" onPress={model.openIntro} /> : null}
          </AboutHotel>,
          <StayCard page={page} />,
        ]}
        rooms={({ rooms, recommended, freeRoom }) => (
          <>
            {freeRoom ? <FreeRoom name={freeRoom} onPress={model.exchange} /> : null}
            {recommended && IS_SHOW_WX_MINI ? <RecommendedCard {...recommended} onBook={model.bookRecommended} /> : null}
            <RoomList model={model} rooms={rooms} />
          </>
        )}
      >
        <RoomSheet model={model} />
      </HotelPageFrame>
    );
  },
});

/**
 * Shown only when freeRoom is not empty, that is when the server names a room type for vouchers.
 */
function FreeRoom({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <Card style={styles.free}>
      <Icon name="gift" tone="accent" />
      <AppText size="body" numberOfLines={1} style={styles.words}>
        {name}
      </AppText>
      <PrimaryButton small kind="second" title="免费兑换" onPress={onPress} />
    </Card>
  );
}

/**
 * The name takes the width that the icon and the button leave and is cut to one line, so a long
 * one can't push the button out.
 */
const styles = StyleSheet.create({
  free: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  words: { flex: 1 },
});
