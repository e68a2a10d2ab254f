import type { ScreenComponent } from '../screen/defineScreen';

/** Route id to screen. The function keeps a screen's code asleep until it is first opened. */
export type ScreenTable<Id extends string = string> = Record<Id, () => ScreenComponent>;

/** Ids are looked up as own keys only: a link may name anything. */
export function findScreen(table: ScreenTable, id: string): ScreenComponent | undefined {
  return Object.hasOwn(table, id) ? table[id]!() : undefined;
}
