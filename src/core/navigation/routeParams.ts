import type { Part, routeIds } from './routeIds';

/**
 * What each screen is opened with. Every part of the app adds its own screens beside its route list:
 * `declare module '.../core/navigation/routeParams' { interface RouteParams { ... } }`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

export type RouteId = (typeof routeIds)[Part][number];

export type ParamsOf<Id extends RouteId> = Id extends keyof RouteParams ? RouteParams[Id] : Record<string, unknown>;

/** A screen with what it is opened with, for tables of entries. */
export type Destination = { [Id in RouteId]: { id: Id; params?: ParamsOf<Id> } }[RouteId];

/** For screens that take nothing. */
export type NoParams = Record<never, never>;
