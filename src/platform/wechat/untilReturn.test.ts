import { AppState, type AppStateStatus } from 'react-native';

import { untilReturn } from './untilReturn';

test('who comes back from another app without an answer is not left waiting', async () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const go = (...states: AppStateStatus[]) => {
    states.forEach((state) => listen.mock.calls.forEach(([, listener]) => listener(state)));
    jest.runAllTimers();
  };
  const givenUp = jest.fn();
  const outcome = untilReturn(new Promise(() => undefined)).catch(givenUp);
  // An iPhone first asks whether the other app may open.
  go('inactive', 'active');
  await Promise.resolve();
  expect(givenUp).not.toHaveBeenCalled();
  go('inactive', 'background', 'active');
  await outcome;
  expect(givenUp).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
