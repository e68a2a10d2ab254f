import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { RangeSheet } from '../../components/calendar/CalendarSheet';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { DetailFrame } from '../../components/detail/DetailFrame';
import { DetailPage } from '../../components/detail/DetailPage';
import { Gallery } from '../../components/detail/Gallery';
import { gradients, room } from '../../components/kit/theme';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { dayWord, lastDay } from '../../components/stay/stayDays';
import { StayRow } from '../../components/stay/StayRow';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { AddressRow, ScoreRow } from '../shared/HotelFacts';
import { stayParam } from '../shared/stayParams';
import { HotelDetailModel } from './HotelDetailModel';
import type { HotelDetail } from './readHotelDetail';
import { RecommendedCard } from './RecommendedCard';
import { RoomList } from './RoomList';
import { RoomSheet } from './RoomSheet';

function About({ model, hotel: { base } }: { model: HotelDetailModel; hotel: HotelDetail }) {
  const { phone, address, centerBanner } = base;
  return (
    <>
      <Card flush>
        <Rows>
          {phone ? <ScoreRow {...base} onCall={model.call} /> : null}
          {address ? <AddressRow {...base} onPress={model.openMap} /> : null}
          {phone ? <Row title="酒店详情" onPress={model.openIntro} /> : null}
        </Rows>
      </Card>
      {centerBanner.url ? (
        <Card flush onPress={model.openBanner}>
          <Picture source={centerBanner.url} style={styles.banner} />
        </Card>
      ) : null}
    </>
  );
}

export const HotelDetailScreen = defineScreen({
  params: {
    hotelId: asId,
    startDate: param.text(),
    endDate: param.text(),
    theme: (value: unknown) => asId(value) || 0,
    openType: param.number(),
    memberType: param.number(),
  },
  model: (context, { startDate, endDate, ...params }) =>
    new HotelDetailModel(context, { ...params, stay: stayParam(startDate, endDate) }),
  view: ({ model }) => {
    const { hotel, stay, share } = model;
    const actions = <ShareButton share={share} />;
    return (
      <DetailFrame loader={hotel} actions={actions} onBack={model.back} onRetry={() => void model.load()}>
        {(detail) => (
          <>
            <DetailPage
              title={detail.base.name}
              actions={actions}
              onBack={model.back}
              onRefresh={() => void model.load()}
              top={
                <Gallery pictures={detail.base.banner} ratio={0.75}>
                  <LinearGradient colors={gradients.overPicture} style={styles.names}>
                    <AppText size="figure" tone="white" numberOfLines={2}>
                      {detail.base.name}
                    </AppText>
                    <AppText size="note" tone="white">
                      {detail.base.starRate}
                    </AppText>
                  </LinearGradient>
                </Gallery>
              }
              sections={[
                { content: <View style={styles.first}><About model={model} hotel={detail} /></View> },
                {
                  content: (
                    <Card onPress={() => model.openStay(true)}>
                      <StayRow stay={stay} heads={['入住', '离店']} words={[dayWord(stay.from, 'from'), dayWord(stay.to, 'to')]} />
                    </Card>
                  ),
                },
                { content: detail.freeRoom ? <FreeRoom name={detail.freeRoom} onPress={() => void model.exchange()} /> : null },
                {
                  content:
                    detail.recommended && IS_SHOW_WX_MINI ? (
                      <RecommendedCard {...detail.recommended} onBook={model.bookRecommended} />
                    ) : null,
                },
                { content: <RoomList model={model} rooms={detail.rooms} /> },
              ]}
            />
            <RoomSheet model={model} />
            <RangeSheet
              visible={model.isChoosingStay}
              first={model.firstDay}
              last={lastDay(2)}
              {...stay}
              onClose={() => model.openStay(false)}
              onConfirm={model.confirmDate}
            />
            <ShareSheets share={share} />
          </>
        )}
      </DetailFrame>
    );
  },
});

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

const styles = StyleSheet.create({
  first: { paddingTop: room.m },
  banner: { width: '100%', aspectRatio: 750 / 320 },
  names: { paddingHorizontal: room.l, paddingTop: 64, paddingBottom: 14 },
  free: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  words: { flex: 1 },
});
