import type { ScreenComponent } from '../screen/defineScreen';
import type { RouteId } from './routeParams';

/** Route id to screen. The function keeps a screen's code asleep until it is first opened. */
export type ScreenTable = Partial<Record<RouteId, () => ScreenComponent>>;
