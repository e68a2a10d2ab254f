import { AppState } from 'react-native';

import { untilReturn } from './untilReturn';

test('who comes back from another app without an answer is not left waiting', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const outcome = untilReturn(new Promise(() => undefined)).catch(() => 'given up');
  for (const state of ['background', 'active'] as const) listen.mock.calls.forEach(([, listener]) => listener(state));
  jest.runAllTimers();
  expect(await outcome).toBe('given up');
  jest.useRealTimers();
});
