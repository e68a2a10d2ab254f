/*
 * Runs the real network library over a made-up native module, to show that watching and reading
 * the connection sends no request of its own.
 */
import type * as ReactNative from 'react-native';

import { isConnected, onConnectionChange } from './network';

jest.mock('@react-native-community/netinfo', () => {
  const { NativeModules } = jest.requireActual<typeof ReactNative>('react-native');
  // As iPhones tell it: whether the internet is behind the line, they do not know.
  const value = {
    configure: () => undefined,
    getCurrentState: async () => ({ type: 'wifi', isConnected: true }),
    addListener: () => undefined,
    removeListeners: () => undefined,
  };
  // Must be in place before the library is loaded in the next line, since it looks up its native
  // module then.
  Object.defineProperty(NativeModules, 'RNCNetInfo', { value });
  return jest.requireActual<object>('@react-native-community/netinfo');
});

test('the line is looked at without a request to anybody', async () => {
  // Stands in for the network and records whether the library tries to reach an address.
  const request = jest.spyOn(global, 'fetch').mockRejectedValue(new Error('offline'));
  const stop = onConnectionChange(() => undefined);
  expect(await isConnected()).toBe(true);
  stop();
  expect(request).not.toHaveBeenCalled();
});
