import { StyleSheet } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Touch } from '../../../components/base/Touch';
import { color, corner } from '../../../components/kit/theme';
import { unbroken } from '../search/HotelRow';
import type { HourPlan } from './hourPlan';
import { MemberPrice } from './MemberPrice';
import { PlanRow } from './RoomCard';

/** A room by the hour, with the button that books it. */
export function HourPlanRow({ plan, picture, onBook }: { plan: HourPlan; picture?: string; onBook: () => void }) {
  const { name, stayTime, duringTime, bedType, orgTotalRate, vipPrice } = plan;
  return (
    <PlanRow
      picture={picture}
      name={name + unbroken(`(${stayTime}小时)`)}
      note={`${duringTime}可住\n${bedType}`}
      price={<MemberPrice price={vipPrice} was={orgTotalRate} />}
      button={<BookNow onPress={onBook} />}
    />
  );
}

/** "Book" over "pay online". */
export const BookNow = ({ below = '在线付', disabled, onPress }: { below?: string; disabled?: boolean; onPress: () => void }) => (
  <Touch accessibilityLabel={`订 ${below}`} disabled={disabled} style={styles.button} onPress={onPress}>
    <AppText size="body" tone="white" bold style={styles.book}>
      订
    </AppText>
    <AppText size="mini" tone="accentText" style={styles.pay}>
      {below}
    </AppText>
  </Touch>
);

const styles = StyleSheet.create({
  button: {
    width: 56,
    borderRadius: corner.inner,
    borderWidth: 1,
    borderColor: color.buy,
    backgroundColor: color.tint,
    overflow: 'hidden',
  },
  book: { textAlign: 'center', lineHeight: 26, backgroundColor: color.buy },
  pay: { textAlign: 'center', lineHeight: 18 },
});
