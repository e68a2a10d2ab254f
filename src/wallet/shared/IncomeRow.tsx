import { AppText } from '../../components/base/AppText';
import { Tag } from '../../components/base/Tag';
import { PersonRow } from '../../components/cards/PersonRow';
import type { Income } from './income';

export function IncomeRow({ income: { avatar, name, kind, amount, intro, time } }: { income: Income }) {
  const sum = (
    <AppText size="body" tone="text" bold>
      {amount}
    </AppText>
  );
  return <PersonRow avatar={avatar} name={name} tags={<Tag>{kind}</Tag>} aside={sum} notes={[intro, time]} />;
}
