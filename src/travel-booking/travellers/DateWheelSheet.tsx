import { WheelSheet } from '../../components/forms/WheelSheet';
import { addMonths, dayOf, dayParts, nightsBetween, today } from '../../core/util/days';

type Props = {
  visible: boolean;
  firstYear: number;
  lastYear: number;
  /** "2031-3-7" */
  value: string;
  onPick: (date: string) => void;
  onClose: () => void;
};

const count = (from: number, to: number, unit: string) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index + unit);

/** A date by its year, month and day, without leading zeros. */
export function DateWheelSheet({ firstYear, lastYear, value, onPick, onClose, visible }: Props) {
  // Stored papers may also say "长期".
  const { year, month, date } = dayParts(/^\d+-\d+-\d+/.exec(value)?.[0] ?? today());
  const yearShown = Math.min(Math.max(year, firstYear), lastYear);
  return (
    <WheelSheet
      visible={visible}
      columns={([yearAt = 0, monthAt = 0]) => {
        const first = dayOf(firstYear + yearAt, monthAt + 1, 1);
        const days = nightsBetween(first, addMonths(first, 1));
        return [count(firstYear, lastYear, '年'), count(1, 12, '月'), count(1, days, '日')];
      }}
      selected={[yearShown - firstYear, month - 1, date - 1]}
      onConfirm={([yearAt = 0, monthAt = 0, dateAt = 0]) => {
        onPick([firstYear + yearAt, monthAt + 1, dateAt + 1].join('-'));
        onClose();
      }}
      onClose={onClose}
    />
  );
}
