import { act, render, screen } from '@testing-library/react-native';

import { CountDownClock } from './CountDownClock';
import { CountdownTimer } from './CountdownTimer';
import { CronCountdown } from './CronCountdown';
import { Deadline } from './Deadline';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
const shown = () => (screen.getAllByText(/./) as { props: { children: string } }[]).map(({ props }) => props.children).join('');
const words = { days: { singular: '天 ', plural: '天 ' }, hours: ' : ', mins: ' : ', segs: '' };

test.each([
  [90_061, '1天01 : 01 : 01'],
  [100 * 86_400, '100天00 : 00 : 00'],
  [59, '00 : 00 : 59'],
  [-5, '00 : 00 : 00'],
  [NaN, '00 : 00 : 00'],
])('%d seconds read %s', (seconds, text) => {
  render(<CountdownTimer deadline={new Deadline(seconds)} />);
  expect(shown()).toBe(text);
});

test('tells the end once, and never of a time that was over before', () => {
  const onEnd = jest.fn();
  render(<CountdownTimer deadline={new Deadline(0)} onEnd={onEnd} />);
  wait(5);
  expect(onEnd).not.toHaveBeenCalled();

  screen.rerender(<CountdownTimer deadline={new Deadline(1)} onEnd={onEnd} />);
  wait(0.9);
  expect(onEnd).not.toHaveBeenCalled();
  wait(5);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('a redraw, a late start or a sleeping phone does not put the clock back', () => {
  const deadline = new Deadline(100);
  wait(5);
  render(<CountdownTimer deadline={deadline} />);
  expect(shown()).toBe('00 : 01 : 35');
  screen.rerender(<CountdownTimer deadline={deadline} />);
  expect(shown()).toBe('00 : 01 : 35');
  jest.setSystemTime(Date.now() + 60_000);
  wait(1);
  expect(shown()).toBe('00 : 00 : 34');
});

test('a clock between two moments waits until both are known', () => {
  const onEnd = jest.fn();
  const clock = (startDate: number, endDate: number) => (
    <CountDownClock startDate={startDate} endDate={endDate} onEnd={onEnd} {...words} />
  );
  render(clock(0, 0));
  wait(5);
  expect(onEnd).not.toHaveBeenCalled();

  screen.rerender(clock(1_000, 91_061));
  expect(shown()).toBe('01天 01 : 01 : 01');
  wait(90_061);
  expect(onEnd).toHaveBeenCalledTimes(1);
});

test('reports what is left each second, down to nothing', () => {
  const getTime = jest.fn();
  render(<CronCountdown time={3000} getTime={getTime} />);
  wait(10);
  expect(getTime.mock.calls).toEqual([[2000], [1000], [0]]);
});
