import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';

/** What a room for oneself costs. */
export const SingleRoomCard = ({ price = 0 }: { price?: number }) => (
  <Card title="全程单房差">
    <SumLine label="预付单房差" value={`+￥${price}`} />
  </Card>
);
