import { observer } from 'mobx-react-lite';

import { WheelSheet } from '../../components/forms/WheelSheet';
import { dayParts, today } from '../../core/util/days';
import { paperTypes } from '../shared/tourist';
import { DateWheelSheet } from './DateWheelSheet';
import type { TravellerEditorModel } from './TravellerEditorModel';

/** What is chosen by wheels: the kind of paper, and two dates. */
export const TravellerSheets = observer(function TravellerSheets({ model }: { model: TravellerEditorModel }) {
  const { sheet, tourist } = model;
  const { year } = dayParts(today());
  const close = () => model.show(undefined);
  return (
    <>
      <WheelSheet
        visible={sheet === 'paper'}
        columns={[paperTypes]}
        selected={[Math.max(0, tourist.paperType - 1)]}
        confirmTitle="完成"
        onChange={(_column, index) => model.set({ paperType: index + 1 })}
        onConfirm={close}
        onClose={close}
      />
      <DateWheelSheet
        visible={sheet === 'psptEndDate'}
        firstYear={1990}
        lastYear={year + 30}
        value={tourist.psptEndDate}
        onPick={(psptEndDate) => model.set({ psptEndDate })}
        onClose={close}
      />
      <DateWheelSheet
        visible={sheet === 'birthday'}
        firstYear={year - 110}
        lastYear={year}
        value={tourist.birthday || '1990-1-1'}
        onPick={(birthday) => model.set({ birthday })}
        onClose={close}
      />
    </>
  );
});
