import { createTestApp } from '../../../test/testApp';
import { onTopOfHour } from './onTopOfHour';

test('acts once, a little after each full hour', () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 5, 9, 59, 57, 600) });
  const { life } = createTestApp().openScreen();
  const times: string[] = [];
  onTopOfHour(life, () => times.push(new Date().toTimeString().slice(0, 8)));
  jest.advanceTimersByTime(2 * 3_600_000);
  life.end();
  jest.useRealTimers();
  expect(times).toEqual(['10:00:02', '11:00:02']);
});
