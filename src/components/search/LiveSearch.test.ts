/*
 * Checks the timing of LiveSearch with a faked clock and with answers that the test releases by
 * hand, in the order it chooses.
 */
import type { Outcome } from '../../core/request/reply';
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { LiveSearch, typingRests } from './LiveSearch';

test('asks once the typing rests; answers to an older text are dropped, and so are those after the field was emptied', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const answers: Record<string, () => void> = {};
  const search = new LiveSearch<string>(createTestApp().openScreen('helpDetail').life, {
    ask: (text) =>
      new Promise((resolve) => {
        answers[text] = () => resolve({ kind: 'reply', reply: { code: 200, data: text } } as unknown as Outcome);
      }),
    read: (reply) => [String((reply as { data: string }).data)],
  });
  const type = async (...texts: string[]) => {
    // The texts follow one another with no time between them, so only the last one outlives the
    // pause and is asked for.
    for (const text of texts) void search.type(text);
    jest.advanceTimersByTime(typingRests);
    await settled();
  };
  await type('h', 'han', '杭');
  await type('杭州');
  expect(Object.keys(answers)).toEqual(['杭', '杭州']);
  // The newer answer comes first; the older one after it must not replace the rows.
  answers['杭州']?.();
  answers['杭']?.();
  await settled();
  expect(search.rows).toEqual(['杭州']);

  await type('上');
  expect(search.rows).toEqual(['杭州']);
  search.clear();
  answers['上']?.();
  // With no texts, this only moves the clock on and settles.
  await type();
  expect(search).toMatchObject({ text: '', rows: [] });
});
