import { configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';

import { createOperator } from '../../operator/createOperator';
import { fetchFrom } from '../../operator/inProcess';
import { App } from './App';

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: { frame: { x: 0, y: 0, width: 375, height: 812 }, insets: { top: 44, right: 0, bottom: 34, left: 0 } },
}));

test('on a phone: the guide, the tabs, the login over them, and back by a swipe or the back key', async () => {
  configure({ asyncUtilTimeout: 4000 });
  // The whole app goes on by itself between the steps of this test.
  Object.assign(global, { IS_REACT_ACT_ENVIRONMENT: false });
  global.fetch = fetchFrom(createOperator());
  await render(<App />);
  fireEvent.press(await screen.findByText('立即体验'));
  fireEvent.press(await screen.findByLabelText('我的'));
  fireEvent.press(await screen.findByText('登录'));
  await screen.findByText('手机号登录');

  const screens = () => screen.UNSAFE_root.findAll(({ type }: { type: unknown }) => type === 'RNSScreen');
  const swipes = screens().map(({ props }: { props: { gestureEnabled: boolean } }) => props.gestureEnabled);
  if (Platform.OS === 'ios') {
    expect(swipes).toEqual([false, true]);
    // The phone has taken the screen off by itself, and tells so.
    fireEvent(screens()[1]!, 'dismissed', { nativeEvent: { dismissCount: 1 } });
  } else {
    // The splash screen stays below.
    expect(swipes).toEqual([false, false, false]);
    DeviceEventEmitter.emit('hardwareBackPress');
  }
  await waitFor(() => expect(screen.queryByText('手机号登录')).toBeNull());
  expect(screens()).toHaveLength(swipes.length - 1);
});
