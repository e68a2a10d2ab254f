import type { Outcome } from '../../core/request/reply';
import { createTestApp } from '../../../test/testApp';
import { LiveSearch } from './LiveSearch';

test('late answers to an older text are dropped, and so are those after the field was emptied', async () => {
  const answers: Record<string, () => void> = {};
  const search = new LiveSearch<string>(createTestApp().openScreen('helpDetail').life, {
    ask: (text) =>
      new Promise((resolve) => {
        answers[text] = () => resolve({ kind: 'reply', reply: { code: 200, data: text } } as unknown as Outcome);
      }),
    read: (reply) => [String((reply as { data: string }).data)],
  });
  const [first, second] = [search.type('杭'), search.type('杭州')];
  answers['杭州']?.();
  await second;
  answers['杭']?.();
  await first;
  expect(search.rows).toEqual(['杭州']);

  const third = search.type('上');
  expect(search.rows).toEqual(['杭州']);
  search.clear();
  answers['上']?.();
  await third;
  expect(search).toMatchObject({ text: '', rows: [] });
});
