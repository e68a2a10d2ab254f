import { act, screen } from '@testing-library/react-native';

import { createOperator } from '../../operator/createOperator';
import { openings } from '../../test/openings';
import { openPage, pageIds, stopTimers } from '../../test/openPage';
import { settled } from '../../test/settle';
import { createTestApp } from '../../test/testApp';

const operator = createOperator();
const usual: Record<string, object> = openings(createTestApp({ operator }));

beforeEach(stopTimers);

type Drawn = ReturnType<typeof screen.toJSON> | string | Drawn[];

/** All words on the page; numbers may have moved on. */
function words(drawn: Drawn = screen.toJSON()): string[] {
  if (typeof drawn === 'string') return [drawn.replace(/\d+/g, '#')];
  return (Array.isArray(drawn) ? drawn : (drawn?.children ?? [])).flatMap(words);
}

async function wait(seconds: number): Promise<void> {
  for (let turn = 0; turn < seconds * 2; turn++) {
    await act(async () => {
      jest.advanceTimersByTime(500);
      await settled();
    });
  }
}

/** The splash screen leads on by itself. */
test.each(pageIds.filter((id) => id !== 'splash'))('%s becomes whole without a tap or a word after a weak line', async (id) => {
  const params = usual[id] ?? {};
  await openPage(operator, id, params, true);
  const whole = words();
  await screen.unmount();

  operator.switches.set('/', { offline: true });
  const { appStore } = await openPage(operator, id, params, true);
  await wait(2);
  appStore.netErrorVisible = false;
  await wait(3);
  operator.switches.clear();
  await wait(11);
  expect(appStore.netErrorVisible).toBe(false);
  const healed = words();
  expect(whole.filter((word) => !healed.includes(word))).toEqual([]);
});
