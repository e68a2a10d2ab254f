import type { ParamsOf, RouteId } from './routeParams';
import type { Routes, Scene } from './stackRoutes';

type PushArgs<Id extends RouteId> =
  Partial<ParamsOf<Id>> extends ParamsOf<Id> ? [params?: ParamsOf<Id>, scene?: Scene] : [params: ParamsOf<Id>, scene?: Scene];

/** What a screen moves with. */
export type Navigator = {
  push<Id extends RouteId>(id: Id, ...args: PushArgs<Id>): void;
  replace<Id extends RouteId>(id: Id, ...args: PushArgs<Id>): void;
  pop(): void;
  popN(count: number): void;
  /** Back to the topmost screen of that id; rejects, and stays, when there is none. */
  popToRouteId(id: RouteId): Promise<void>;
  /** Back to the tab shell, from wherever this is. */
  backToShell(): void;
  resetTo<Id extends RouteId>(id: Id, ...args: PushArgs<Id>): void;
  getCurrentRoutes(): Routes;
  isTop(): boolean;
};
