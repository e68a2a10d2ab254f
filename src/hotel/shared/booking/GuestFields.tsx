/*
 * Draws the editable rows of a booking and writes what is typed straight into the `GuestForm` it
 * is given, keeping no state of its own. Room count and arrival time are only displayed here;
 * choosing them is left to the callbacks.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { Card } from '../../../components/cards/Card';
import { ChoiceRow, FormRow } from '../../../components/forms/FormRow';
import type { GuestForm } from './GuestForm';

type Props = {
  guests: GuestForm;
  /** Absent where the number of rooms is fixed. */
  onRooms?: () => void;
  /** Absent where nobody asks until when the room is held. */
  onTime?: () => void;
  /** More rows. */
  children?: ReactNode;
};

const nameHint = '请输入入住人姓名';

/** Rooms, guests, arrival and phone of a booking. */
export const GuestFields = observer(function GuestFields({ guests, onRooms, onTime, children }: Props) {
  // `linkManList` leaves out the first guest, so its entry 0 is guest 2: the row is labelled
  // `index + 2` but writes to `index + 1`, because `changeName` takes 0 for the first guest. Three
  // rooms give two entries, labelled 2 and 3.
  const { linkManList, linkName, phone } = guests;
  return (
    <Card flush>
      <ChoiceRow wide label="房间数：" value={`${guests.roomCount}间`} onPress={onRooms} />
      <FormRow
        wide
        label="入住人:"
        maxLength={15}
        value={linkName}
        placeholder={nameHint}
        onChangeText={(name) => guests.changeName(name)}
      />
      {linkManList.map((name, index) => (
        <FormRow
          key={index}
          wide
          label=""
          accessibilityLabel={`入住人${index + 2}`}
          maxLength={15}
          value={name}
          placeholder={nameHint}
          onChangeText={(text) => guests.changeName(text, index + 1)}
        />
      ))}
      {onTime ? <ChoiceRow wide label="房间保留至:" value={guests.arriveTime} onPress={onTime} /> : null}
      <FormRow
        wide
        label="中国大陆（+86）："
        keyboardType="phone-pad"
        maxLength={11}
        value={phone}
        placeholder="请输入手机号"
        onChangeText={guests.changePhone}
      />
      {children}
    </Card>
  );
});
