import { screenTables } from '../../test/screenTables';
import { routeIds } from '../core/navigation/routeIds';
import { hasScreen, screenFor } from './routes';

test.each(screenTables)('%s: its screens open by the ids that are listed for it', (part, table) => {
  expect(routeIds).toHaveProperty(part, expect.arrayContaining(Object.keys(table)));
  for (const [id, screen] of Object.entries(table)) expect(screenFor(id)).toBe(screen());
});

test('no id is listed twice', () => {
  const ids = Object.values(routeIds).flat();
  expect(ids).toHaveLength(new Set(ids).size);
});

test('every id has its screen', () => {
  for (const id of Object.values(routeIds).flat()) expect(screenFor(id)).toBeInstanceOf(Function);
});

test.each(['', 'veskTravel', 'BuyCardResultPage', 'constructor', '__proto__', 'toString'])('%j is no screen', (id) => {
  expect(hasScreen(id)).toBe(false);
  expect(screenFor(id)).toBeUndefined();
});
