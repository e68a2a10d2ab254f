import type { NoParams } from '../navigation/routeParams';
import type { ScreenTable } from '../navigation/routeTable';
import { MainPage } from './mainPage/MainPage';
import { SplashScreen } from './splash/SplashScreen';

declare module '../navigation/routeParams' {
  interface RouteParams {
    mainPage: { personalCenterNum?: number };
    splash: NoParams;
  }
}

export const shellRoutes = {
  mainPage: () => MainPage,
  splash: () => SplashScreen,
} satisfies ScreenTable;
