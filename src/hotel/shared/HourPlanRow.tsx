/*
 * Draws a plan for a room by the hour as a `PlanRow`, and the booking button that goes with it. A
 * press on the button runs `onBook`; the row itself keeps no state and does not know what booking
 * means.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color, corner } from '../../components/kit/theme';
import type { HourPlan } from './hourPlan';
import { MemberPrice } from './MemberPrice';
import { PlanRow } from './RoomCard';

/** A room by the hour, with the button that books it. */
export function HourPlanRow({ plan, onBook }: { plan: HourPlan; onBook: () => void }) {
  const { name, stayTime, duringTime, bedType, orgTotalRate, vipPrice } = plan;
  // A plan named A with a `stayTime` of 4 is headed "A(4小时)". `isMember` is set for everyone, so
  // `vipPrice` is the price shown, with `orgTotalRate` beside it as `was`.
  return (
    <PlanRow
      name={`${name}(${stayTime}小时)`}
      note={`${duringTime}可住 | ${bedType}`}
      price={<MemberPrice isMember price={vipPrice} was={orgTotalRate} />}
      button={<BookNow onPress={onBook} />}
    />
  );
}

/** "Book" over "pay online". */
export const BookNow = ({ onPress }: { onPress: () => void }) => (
  <Touch accessibilityLabel="订 在线付" style={styles.button} onPress={onPress}>
    <AppText size="body" tone="white" bold style={styles.book}>
      订
    </AppText>
    <AppText size="mini" tone="accentText" style={styles.pay}>
      在线付
    </AppText>
  </Touch>
);

/**
 * `overflow` cuts the filled upper half to the rounded corners. The two line heights, 26 and 18,
 * make up the inner height of 44.
 */
const styles = StyleSheet.create({
  button: { width: 56, borderRadius: corner.inner, borderWidth: 1, borderColor: color.buy, backgroundColor: color.tint, overflow: 'hidden' },
  book: { textAlign: 'center', lineHeight: 26, backgroundColor: color.buy },
  pay: { textAlign: 'center', lineHeight: 18 },
});
