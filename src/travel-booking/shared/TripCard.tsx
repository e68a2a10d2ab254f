/*
 * Draws a card with the departure date and title of a tour and, if its length is known, a line
 * with the places and days.
 */
import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';

type Props = {
  departDate: string;
  title: string;
  /**
   * 0 hides the whole line of the journey, the places included.
   */
  days: number;
  /** From where to where; tours of experts name neither. */
  places?: readonly string[];
};

/** Which tour, and when. */
export function TripCard({ departDate, title, days, places = [] }: Props) {
  // Empty parts are dropped before joining: 上海 and 北京 with 5 days give '上海--北京  5天', and no places
  // give '5天'.
  const way = [places.filter(Boolean).join('--'), `${days}天`].filter(Boolean).join('  ');
  return (
    <Card>
      <AppText size="note" tone="soft">{`出行时间：${departDate}`}</AppText>
      <AppText size="title" numberOfLines={2}>
        {title}
      </AppText>
      {days ? <AppText size="note" tone="soft">{`行程：${way}`}</AppText> : null}
    </Card>
  );
}
