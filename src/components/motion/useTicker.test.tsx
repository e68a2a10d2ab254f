import { act, renderHook } from '@testing-library/react-native';

import { useTicker } from './useTicker';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

function startTicker(count: number) {
  const onChange = jest.fn();
  const props = { count, rowHeight: 32, delay: 2000, duration: 500, enabled: true, onChange };
  const ticker = renderHook(useTicker, { initialProps: props });
  return { ...ticker, props, seen: () => onChange.mock.calls.map(([index]) => index as number) };
}

test('slides the notices in one after another, without end', () => {
  const { seen } = startTicker(3);
  wait(1990);
  expect(seen()).toEqual([]);
  wait(5 * 2520);
  expect(seen()).toEqual([1, 2, 0, 1, 2, 0]);
});

test('redraws do not make it faster; switched off, it takes one more step and rests', () => {
  const { seen, rerender, props } = startTicker(3);
  for (let time = 0; time < 5200; time += 100) {
    rerender({ ...props });
    wait(100);
  }
  expect(seen()).toEqual([1, 2]);
  rerender({ ...props, enabled: false });
  wait(20_000);
  expect(seen().length).toBeLessThanOrEqual(3);
  const rested = seen().length;
  rerender(props);
  wait(2100);
  expect(seen()).toHaveLength(rested + 1);
});

test('one notice steps too, none never does', () => {
  const one = startTicker(1);
  const none = startTicker(0);
  wait(2600);
  wait(2600);
  expect(one.seen()).toEqual([0, 0]);
  expect(none.seen()).toEqual([]);
});
