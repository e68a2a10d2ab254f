import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';

/** Which tour, and when. */
export function TripCard({ departDate, title, way }: { departDate: string; title: string; way?: string }) {
  return (
    <Card>
      <AppText size="note" tone="soft">{`出行时间：${departDate}`}</AppText>
      <AppText size="title" numberOfLines={2}>
        {title}
      </AppText>
      {way ? <AppText size="note" tone="soft">{`行程：${way}`}</AppText> : null}
    </Card>
  );
}
