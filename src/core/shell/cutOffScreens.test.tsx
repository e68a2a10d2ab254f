import { act, screen } from '@testing-library/react-native';

import { createOperator } from '../../../operator/createOperator';
import { openings } from '../../../test/openings';
import { openPage, pageIds, stopTimers } from '../../../test/openPage';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';

const mockLines = new Set<(connected: boolean) => void>();
jest.mock('../../platform/network/network', () => ({
  isConnected: async () => true,
  onConnectionChange: (handler: (connected: boolean) => void) => {
    mockLines.add(handler);
    return () => mockLines.delete(handler);
  },
}));

const operator = createOperator();
const usual: Record<string, object> = openings(createTestApp({ operator }));

beforeEach(stopTimers);

type Drawn = ReturnType<typeof screen.toJSON> | string | Drawn[];

/** All words on the page; numbers may have moved on. */
function words(drawn: Drawn = screen.toJSON()): string[] {
  if (typeof drawn === 'string') return [drawn.replace(/\d+/g, '#')];
  return (Array.isArray(drawn) ? drawn : (drawn?.children ?? [])).flatMap(words);
}

/** The splash screen leads on by itself. */
test.each(pageIds.filter((id) => id !== 'splash'))('%s becomes whole without a tap when the line is back', async (id) => {
  const params = usual[id] ?? {};
  await openPage(operator, id, params, true);
  const whole = words();
  await screen.unmount();

  operator.switches.set('/', { offline: true });
  await openPage(operator, id, params, true);
  operator.switches.clear();
  await act(async () => {
    [...mockLines].forEach((tell) => tell(true));
    await settled();
  });
  for (let turn = 0; turn < 12; turn++) {
    await act(async () => {
      jest.advanceTimersByTime(100);
      await settled();
    });
  }
  const healed = words();
  expect(whole.filter((word) => !healed.includes(word))).toEqual([]);
});
