/*
 * Registers the address selector as a route: the module augmentation types its parameters, and the
 * table maps the same key to a function that returns the screen.
 */
import type { ScreenTable } from '../core/navigation/routeTable';
import type { Region, Regions } from './regions/regionLevels';
import { AddressSelectorScreen } from './regions/AddressSelectorScreen';

declare module '../core/navigation/routeParams' {
  interface RouteParams {
    AddressSelector: {
      onAddressSelected?: (regions: Regions) => void;
      province?: Region;
      city?: Region;
      area?: Region;
      town?: Region;
      maxLevel?: number;
    };
  }
}

export const componentRoutes = {
  AddressSelector: () => AddressSelectorScreen,
} satisfies ScreenTable;
