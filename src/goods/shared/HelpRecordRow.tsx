import { PersonRow } from '../../components/cards/PersonRow';
import type { HelpRecord } from './helpRecord';

/** A friend who helped, and what it may earn. */
export const HelpRecordRow = ({ help: { avatar, name, amount, commission } }: { help: HelpRecord }) => (
  <PersonRow
    avatar={avatar}
    name={name}
    notes={[`已砍${amount}元`]}
    aside={commission > 0 ? `占位佣金${commission}元` : undefined}
  />
);
