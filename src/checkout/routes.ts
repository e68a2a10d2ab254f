import type { ScreenTable } from '../core/navigation/routeTable';

export const checkoutRoutes = {} satisfies ScreenTable;
