import type { ScreenComponent } from '../screen/defineScreen';
import type { ParamsOf, RouteId } from './routeParams';

type NameIn<Params> = Params extends unknown ? keyof Params & string : never;

/**
 * Route id to screen. The function keeps a screen's code asleep until it is first opened. A screen may read only
 * what `RouteParams` says that it is opened with.
 */
export type ScreenTable = { [Id in RouteId]?: () => ScreenComponent<NameIn<ParamsOf<Id>>> };
