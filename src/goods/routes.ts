import type { ScreenTable } from '../core/navigation/routeTable';

export const goodsRoutes = {} satisfies ScreenTable;
