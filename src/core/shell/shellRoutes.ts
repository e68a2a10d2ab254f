import type { NoParams } from '../navigation/routeParams';
import type { ScreenTable } from '../navigation/routeTable';
import { MainPage } from './mainPage/MainPage';
import { MapPage } from './map/MapPage';
import { SplashScreen } from './splash/SplashScreen';
import { TestPage } from './update/TestPage';
import { WebPage } from './webPage/WebPage';

declare module '../navigation/routeParams' {
  interface RouteParams {
    mainPage: { personalCenterNum?: number };
    map: NoParams;
    splash: NoParams;
    test: NoParams;
    WebPage: { url?: string; name?: string };
  }
}

export const shellRoutes = {
  mainPage: () => MainPage,
  map: () => MapPage,
  splash: () => SplashScreen,
  test: () => TestPage,
  WebPage: () => WebPage,
} satisfies ScreenTable;
