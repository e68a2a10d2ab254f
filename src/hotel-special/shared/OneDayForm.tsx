import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { GuestFields } from '../../hotel/shared/booking/GuestFields';
import type { GuestForm } from '../../hotel/shared/booking/GuestForm';
import { OneDayRules } from '../../hotel/shared/booking/OneDayRoom';

type Props = {
  /** A `OneDayRoomCard`. */
  booked: ReactNode;
  guests: GuestForm;
  onRooms?: () => void;
  /** More rows below the guests. */
  children: ReactNode;
  /** A `PricedFoot`. */
  foot: ReactNode;
};

/** The order form of a room for one day. It shows the member's own name and number as hints. */
export const OneDayForm = observer(function OneDayForm({ booked, guests, onRooms, children, foot }: Props) {
  return (
    <View style={styles.page}>
      <KeyboardScroll>
        {booked}
        <GuestFields guests={guests} onRooms={onRooms}>
          {children}
        </GuestFields>
        <OneDayRules />
      </KeyboardScroll>
      {foot}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
