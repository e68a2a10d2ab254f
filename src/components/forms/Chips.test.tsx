import { act, render, screen } from '@testing-library/react-native';
import { observable, runInAction } from 'mobx';

import { AppText } from '../base/AppText';
import { MonthGrid } from '../calendar/MonthGrid';
import { Chips } from './Chips';

test('what is chosen follows the model, also where the screen itself does not read it', () => {
  const chosen = observable.box('2027-01-04');
  const options = ['2027-01-04', '2027-01-05'].map((day) => ({ value: day, name: day }));
  render(
    <>
      <Chips options={options} isChosen={(day) => day === chosen.get()} onPress={() => undefined} />
      <MonthGrid month="2027-01" renderDay={(day) => (day === chosen.get() ? <AppText>{`出发 ${day}`}</AppText> : null)} />
    </>,
  );
  act(() => runInAction(() => chosen.set('2027-01-05')));
  screen.getByText('出发 2027-01-05');
  screen.getByRole('button', { name: '2027-01-05', selected: true });
});
