/*
 * Puts AppInput in a small form with a limit of four characters and compares what the field shows
 * with what the form is told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';

import { AppInput } from './AppInput';

const told = jest.fn();

function Guest() {
  const [name, setName] = useState('');
  const type = (text: string) => {
    told(text);
    setName(text);
  };
  return <AppInput aria-label="姓名" maxLength={4} value={name} onChangeText={type} />;
}

/** What the phone itself would cut off, it cuts while the letters of a word are still being put together. */
const field = () => screen.getByLabelText('姓名').props as { value: string; maxLength?: number };

test('a name may be longer while it is put together, but not for the form, nor once the field is left', () => {
  render(<Guest />);
  // Elsewhere the limit stays on the input itself and the phone does the cutting, so the test ends
  // here.
  if (Platform.OS !== 'ios') return expect(field().maxLength).toBe(4);
  expect(field().maxLength).toBeUndefined();
  // For 李小明先生 the field shows all five characters while the form hears 李小明先.
  for (const text of ['李xiaoming', '李小明先生', '李小明']) {
    fireEvent.changeText(screen.getByLabelText('姓名'), text);
    expect([field().value, told.mock.lastCall]).toEqual([text, [text.slice(0, 4)]]);
  }
  fireEvent.changeText(screen.getByLabelText('姓名'), '李小明先生');
  fireEvent(screen.getByLabelText('姓名'), 'blur');
  expect(field().value).toBe('李小明先');
});
