import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, Platform, StyleSheet, Text, View, type KeyboardEvent } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { KeyboardRoom } from './KeyboardRoom';

const Edge = () => <Text>{useSafeAreaInsets().bottom}</Text>;

/** As Android and iPhones tell it: from the top of the window, with the phone's own buttons behind the keyboard. */
test('what stands below a bar ends where the keyboard begins, and reaches the edge again without it', () => {
  const listeners: Record<string, (event: KeyboardEvent) => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners[name] = listener;
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  render(
    <SafeAreaInsetsContext value={{ top: 24, bottom: 48, left: 0, right: 0 }}>
      <KeyboardRoom>
        <Edge />
      </KeyboardRoom>
    </SafeAreaInsetsContext>,
  );
  const room = screen.UNSAFE_getByType(View);
  (room.instance as View).measureInWindow = (told) => told(0, 68, 360, 732);
  const move = (name: string, screenY: number) =>
    act(() =>
      listeners[`keyboard${Platform.OS === 'ios' ? 'Will' : 'Did'}${name}`]!({ endCoordinates: { screenY } } as KeyboardEvent),
    );
  const padding = () => StyleSheet.flatten(screen.UNSAFE_getByType(View).props.style as object) as { paddingBottom: number };

  move('Show', 480);
  expect(padding().paddingBottom).toBe(320);
  screen.getByText('0');
  move('Hide', 800);
  expect(padding().paddingBottom).toBe(0);
  screen.getByText('48');
});
