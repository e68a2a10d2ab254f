import { accountRoutes } from '../../account/routes';
import { checkoutRoutes } from '../../checkout/routes';
import { componentRoutes } from '../../components/routes';
import { goodsRoutes } from '../../goods/routes';
import { mallRoutes } from '../../mall/routes';
import { memberRoutes } from '../../member/routes';
import { ordersRoutes } from '../../orders/routes';
import { pendingRoutes } from '../navigation/pendingRoutes';
import { findScreen, type ScreenTable } from '../navigation/routeTable';
import type { ScreenComponent } from '../screen/defineScreen';
import { PendingScreen } from './pending/PendingScreen';
import { shellRoutes } from './shellRoutes';

/** Every route id with its screen. Subsystems list their own; what is still to come opens a plain page. */
const table: ScreenTable = {
  ...Object.fromEntries(pendingRoutes.map((id) => [id, () => PendingScreen])),
  ...shellRoutes,
  ...componentRoutes,
  ...accountRoutes,
  ...memberRoutes,
  ...mallRoutes,
  ...goodsRoutes,
  ...checkoutRoutes,
  ...ordersRoutes,
};

export function screenFor(id: string): ScreenComponent | undefined {
  return findScreen(table, id);
}

export function hasScreen(id: string): boolean {
  return Object.hasOwn(table, id);
}

export function routeIds(): string[] {
  return Object.keys(table);
}
