import type { ScreenTable } from '../core/navigation/routeTable';

export const ordersRoutes = {} satisfies ScreenTable;
