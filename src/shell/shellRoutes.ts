import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import { MapPage } from './map/MapPage';
import { TestPage } from './update/TestPage';
import { WebPage } from './webPage/WebPage';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    mainPage: { personalCenterNum?: number };
    map: NoParams;
    splash: NoParams;
    test: NoParams;
    WebPage: { url?: string; name?: string };
  }
}

export const shellRoutes = {
  map: () => MapPage,
  test: () => TestPage,
  WebPage: () => WebPage,
} satisfies ScreenTable;
