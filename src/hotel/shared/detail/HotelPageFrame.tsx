/*
 * Lays out the page of one hotel around a `HotelPage`, whose loader decides when there is a hotel
 * to draw. Pictures come first, then the caller's sections, then the rooms, which sit in
 * `Outdated` because they may still belong to other days than the chosen ones. The calendar sheet
 * and `StayCard` work on the same `page.days`, and a change of days there makes `HotelPage` load
 * the rooms again. What differs between kinds of hotels comes in through `sections`, `rooms` and
 * `children`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Card } from '../../../components/cards/Card';
import { Rows } from '../../../components/cards/Row';
import { DetailFrame } from '../../../components/detail/DetailFrame';
import { DetailPage } from '../../../components/detail/DetailPage';
import { Gallery } from '../../../components/detail/Gallery';
import { gradients, room } from '../../../components/kit/theme';
import { Outdated } from '../../../components/lists/Outdated';
import type { PageShare } from '../../../components/share/PageShare';
import { ShareButton } from '../../../components/share/ShareButton';
import { ShareSheets } from '../../../components/share/ShareSheets';
import { dayWord } from '../../../components/stay/stayDays';
import { StayRow } from '../../../components/stay/StayRow';
import type { HotelBase } from './hotelDetail';
import type { HotelPage } from './HotelPage';
import { StaySheet } from '../stay/StaySheet';

/**
 * `Hotel` ties the parts together: `sections` and `rooms` receive the very type that the page's
 * loader reads, while the frame itself relies on `base` alone.
 */
type Props<Hotel extends { base: HotelBase }> = {
  page: HotelPage<Hotel>;
  /**
   * Without it, neither the share button nor its sheets are drawn.
   */
  share?: PageShare;
  onBack?: () => void;
  /** Below the pictures, one after another. */
  sections: (hotel: Hotel) => readonly ReactNode[];
  /** Below these: what can be booked for the chosen days. */
  rooms: (hotel: Hotel) => ReactNode;
  /** More sheets. */
  children?: ReactNode;
};

/**
 * The cast at the export below keeps the type parameter, so callers have their sections checked
 * against their own hotel type.
 */
function Frame<Hotel extends { base: HotelBase }>({ page, share, onBack, sections, rooms, children }: Props<Hotel>) {
  const actions = share ? <ShareButton share={share} /> : undefined;
  // Serves both the retry after a failure and the refresh of a page on show; it asks again for the
  // days chosen now.
  const load = () => void page.load();
  return (
    <DetailFrame loader={page.hotel} ratio={0.75} actions={actions} onBack={onBack} onRetry={load}>
      {(hotel) => (
        <>
          <DetailPage
            title={hotel.base.name}
            actions={actions}
            onBack={onBack}
            onRefresh={load}
            top={<Pictures {...hotel.base} />}
            sections={[
              <View style={styles.first} />,
              ...sections(hotel),
              <Outdated isOutdated={page.isOutdated}>{rooms(hotel)}</Outdated>,
            ].map((content) => ({ content }))}
          />
          {children}
          <StaySheet days={page.days} />
          {share ? <ShareSheets share={share} /> : null}
        </>
      )}
    </DetailFrame>
  );
}

/** What the pages of all hotels share: pictures with the name, the calendar, and the way to share them. */
export const HotelPageFrame = observer(Frame) as typeof Frame;

/**
 * An empty second name or star rating leaves no blank line. The text itself is the key, so the two
 * lines should differ.
 */
const Pictures = ({ banner, name, otherName, starRate }: HotelBase) => (
  <Gallery pictures={banner} ratio={0.75} isCountBeside>
    <LinearGradient colors={gradients.overPicture} style={styles.names}>
      <AppText size="figure" tone="white" numberOfLines={2}>
        {name}
      </AppText>
      {[otherName, starRate].map((line) =>
        line ? (
          <AppText key={line} size="note" tone="white" numberOfLines={1}>
            {line}
          </AppText>
        ) : null,
      )}
    </LinearGradient>
  </Gallery>
);

/**
 * Only the members used here are asked for, so these parts do not depend on which type of hotel
 * the page holds.
 */
type PartProps = { page: Pick<HotelPage<{ base: HotelBase }>, 'days' | 'openBanner'> };

/** What is known of the hotel, in rows, and below them its banner. */
export const AboutHotel = ({ page, banner, children }: PartProps & { banner: string; children: ReactNode }) => (
  <>
    <Card flush>
      <Rows>{children}</Rows>
    </Card>
    {banner ? (
      <Card flush onPress={page.openBanner}>
        <Picture source={banner} accessibilityLabel="广告" style={styles.banner} />
      </Card>
    ) : null}
  </>
);

/**
 * Observes the stay by itself, so newly chosen days show up here. Pressing it calls `days.open`;
 * the calendar is not drawn here but by the frame, so the card needs a `StaySheet` with the same
 * `days` on the page.
 */
export const StayCard = observer(function StayCard({ page: { days }, week }: PartProps & { week?: string }) {
  const { from, to } = days.stay;
  // Arrival first, departure second, in the order of `heads` below.
  const words = [dayWord(from, 'from', undefined, week), dayWord(to, 'to', undefined, week)] as const;
  return (
    <Card onPress={days.open}>
      <StayRow stay={days.stay} heads={['入住', '离店']} words={words} />
    </Card>
  );
});

/**
 * `first` is the gap between the pictures and the first section. The banner's height follows from
 * its width: 375 wide makes it 160 high.
 */
const styles = StyleSheet.create({
  first: { height: room.m },
  names: { paddingLeft: room.l, paddingRight: 64, paddingTop: 64, paddingBottom: 14 },
  banner: { width: '100%', aspectRatio: 750 / 320 },
});
