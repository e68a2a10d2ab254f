/*
 * Draws the upper part of a hotel page for stays of one day: address, score, year of renovation,
 * stars, phone, the day of arrival and an optional notice. The facts come from `base`, while the
 * day and the actions (map, call, choice of days) belong to `page`. A missing score, or one of 0,
 * reads 暂无, and the call button is left out when there is no phone.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Tag } from '../../components/base/Tag';
import { Touch } from '../../components/base/Touch';
import { Row } from '../../components/cards/Row';
import { room } from '../../components/kit/theme';
import { dayParts } from '../../core/util/days';
import { asText } from '../../core/util/read';
import type { HotelBase } from '../../hotel/shared/detail/hotelDetail';
import { AddressRow } from '../../hotel/shared/detail/HotelFacts';
import type { HotelPage } from '../../hotel/shared/detail/HotelPage';
import { AboutHotel } from '../../hotel/shared/detail/HotelPageFrame';

/**
 * `base` is required and given apart from `page`, so the caller can draw this only once it has the
 * hotel's facts in hand.
 */
type Props<Hotel extends { base: HotelBase }> = { page: HotelPage<Hotel>; base: HotelBase; notice?: string };

/** What is known of a hotel that sells rooms for one day, and the day. */
function About<Hotel extends { base: HotelBase }>({ page, base, notice }: Props<Hotel>) {
  // Read while drawing, inside the observer, so another chosen day redraws the row. The numbers go
  // into the label as they are: month 12 and date 25 read 12月25日.
  const { month, date } = dayParts(page.stay.from);
  return (
    <AboutHotel page={page} banner="">
      <AddressRow {...base} onPress={page.openMap} />
      <View style={styles.row}>
        <View style={styles.facts}>
          <AppText size="body">
            满意度{' '}
            <AppText tone="accentText" bold>
              {base.score || '暂无'}
            </AppText>
          </AppText>
          <View style={styles.built}>
            <AppText size="note" tone="hint">{`装修时间：${asText(base.intro.establishmentDate)}`}</AppText>
            <Tag look="grey">{base.starRate}</Tag>
          </View>
        </View>
        {base.phone ? (
          <Touch style={styles.call} hitSlop={12} onPress={page.call}>
            <Icon name="phone" size={16} tone="accent" />
            <AppText size="body" tone="accentText">
              电话
            </AppText>
          </Touch>
        ) : null}
      </View>
      <Row icon="calendar" title="入住" value={`${month}月${date}日`} onPress={page.days.open} />
      {notice ? (
        <AppText size="note" tone="warning" style={styles.notice}>
          {notice}
        </AppText>
      ) : null}
    </AboutHotel>
  );
}

/**
 * `observer` would lose the type parameter; the cast gives it back, so that `page` is still
 * checked against its own kind of hotel.
 */
export const OneDayAbout = observer(About) as typeof About;

/**
 * `facts` takes all the free width, which pushes the call button to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: room.l, paddingVertical: 10 },
  facts: { flex: 1, gap: 2 },
  built: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  call: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
  notice: { paddingHorizontal: room.l, paddingVertical: room.m },
});
