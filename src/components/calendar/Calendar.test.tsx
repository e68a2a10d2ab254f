/*
 * Renders ten years of days with a stay already chosen, then checks how few buttons exist and
 * which taps reach `onPress`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Calendar } from './Calendar';

test('ten years of days: only the months in sight are made, and only days that can be had are pressed', () => {
  const onPress = jest.fn();
  render(
    <Calendar
      first="2026-12-31"
      last="2036-12-31"
      from="2026-12-31"
      to="2027-01-03"
      endWords={['入住', '离店']}
      noteOf={() => '¥468'}
      isOff={(day) => day === '2027-01-04'}
      onPress={onPress}
    />,
  );
  expect(screen.getAllByRole('button').length).toBeLessThan(10 * 31);
  // The first label lies before `first` and the second is refused by `isOff`, so neither press may
  // leave a call.
  for (const label of ['12月30日', '01月04日', '12月31日 入住', '01月02日 ¥468', '01月03日 离店']) {
    fireEvent.press(screen.getAllByLabelText(label)[0]!);
  }
  expect(onPress.mock.calls.flat()).toEqual(['2026-12-31', '2027-01-02', '2027-01-03']);
});
