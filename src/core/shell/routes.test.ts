import { screenTables } from '../../../test/screenTables';
import { routeIds } from '../navigation/routeIds';
import { PendingScreen } from './pending/PendingScreen';
import { hasScreen, screenFor } from './routes';

test.each(screenTables)('%s: its screens open by the ids that are listed for it', (part, table) => {
  expect(routeIds).toHaveProperty(part, expect.arrayContaining(Object.keys(table)));
  for (const [id, screen] of Object.entries(table)) expect(screenFor(id)).toBe(screen());
});

test('no id is listed twice', () => {
  const ids = Object.values(routeIds).flat();
  expect(ids).toHaveLength(new Set(ids).size);
});

test('screens still to come open a plain page', () => {
  const { start: _start, ...parts } = routeIds;
  const built = new Set(screenTables.flatMap(([, table]) => Object.keys(table)));
  const toCome = Object.values(parts).flat().filter((id) => !built.has(id));
  for (const id of toCome) expect(screenFor(id)).toBe(PendingScreen);
});

test.each(['', 'veskTravel', 'BuyCardResultPage', 'constructor', '__proto__', 'toString'])('%j is no screen', (id) => {
  expect(hasScreen(id)).toBe(false);
  expect(screenFor(id)).toBeUndefined();
});
