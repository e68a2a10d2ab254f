import { partOf, type Part } from '../core/navigation/routeIds';
import type { RouteId } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import type { ScreenComponent } from '../core/screen/defineScreen';
import { MainPage } from './mainPage/MainPage';
import { parts } from './parts';
import { SplashScreen } from './splash/SplashScreen';

/** What the app starts with is always there; the other parts come when they are first asked for. */
const tables: Partial<Record<Part, ScreenTable | Promise<ScreenTable>>> = {
  start: { splash: () => SplashScreen, mainPage: () => MainPage },
};

/** The screens of a part, or the promise of them. What fails is fetched again when it is next asked for. */
export function tableOf(part: Part): ScreenTable | Promise<ScreenTable> {
  const sources: Partial<Record<Part, () => ScreenTable | Promise<ScreenTable>>> = parts;
  const table = (tables[part] ??= sources[part]?.() ?? {});
  if (table instanceof Promise) {
    table.then(
      (fetched) => (tables[part] = fetched),
      () => delete tables[part],
    );
  }
  return table;
}

export function hasScreen(id: string): boolean {
  return partOf(id) !== undefined;
}

/** The screen of a route id, or the promise of one whose part is still on its way. */
export function screenFor(id: string): ScreenComponent | Promise<ScreenComponent> | undefined {
  const part = partOf(id);
  if (!part) return undefined;
  const screenIn = (table: ScreenTable) => table[id as RouteId]!();
  const table = tableOf(part);
  return table instanceof Promise ? table.then(screenIn) : screenIn(table);
}
