import { AppText } from '../../components/base/AppText';
import { PersonRow } from '../../components/cards/PersonRow';
import type { HelpRecord } from '../../goods/shared/helpRecord';

/** A friend, and how much of the price they cut. */
export function HelpRow({ help: { avatar, name, amount } }: { help: HelpRecord }) {
  return (
    <PersonRow
      avatar={avatar}
      name={name}
      aside={
        <AppText size="note" tone="soft">
          已砍
          <AppText bold>{amount}</AppText>元
        </AppText>
      }
    />
  );
}
