import { Card } from '../cards/Card';
import { SumLine } from '../cards/Sums';

type Props = { title: string; facts: [label: string, value: string][] };

/** A block of an order's page: each fact on a line of its own. */
export function OrderFacts({ title, facts }: Props) {
  return (
    <Card title={title}>
      {facts.map(([label, value]) => (
        <SumLine key={label} label={label} value={value} />
      ))}
    </Card>
  );
}
