import { observer } from 'mobx-react-lite';

import { DaySheet, RangeSheet } from '../../../components/calendar/CalendarSheet';
import { lastDay, stayFrom } from '../../../components/stay/stayDays';
import type { StayChoice } from './StayChoice';

/** The calendar of a page; it lies beside what the page shows. */
export const StaySheet = observer(function StaySheet({ days }: { days: StayChoice }) {
  const { rule, stay, isOpen, close, confirmDate } = days;
  const calendar = { visible: isOpen, first: rule.first(), last: lastDay(rule.months), onClose: close };
  return rule.isOneDay ? (
    <DaySheet {...calendar} day={stay.from} onPick={(day) => confirmDate(stayFrom(day))} />
  ) : (
    <RangeSheet {...calendar} {...stay} onConfirm={confirmDate} />
  );
});
