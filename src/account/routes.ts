import type { NoParams } from '../core/navigation/routeParams';
import type { ScreenTable } from '../core/navigation/routeTable';
import { HelpDetailScreen } from './help/HelpDetailScreen';
import { HelpScreen } from './help/HelpScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    myHelp: NoParams;
    helpDetail: { id?: string | number };
  }
}

export const accountRoutes = {
  myHelp: () => HelpScreen,
  helpDetail: () => HelpDetailScreen,
} satisfies ScreenTable;
