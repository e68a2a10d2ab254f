import type { PendingRouteId } from './pendingRoutes';

/**
 * What each screen is opened with. Every subsystem adds its own screens beside its route list:
 * `declare module '.../core/navigation/routeParams' { interface RouteParams { ... } }`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

export type RouteId = keyof RouteParams | PendingRouteId;

export type ParamsOf<Id extends RouteId> = Id extends keyof RouteParams ? RouteParams[Id] : Record<string, unknown>;

/** For screens that take nothing. */
export type NoParams = Record<never, never>;
