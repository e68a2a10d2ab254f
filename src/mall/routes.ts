import type { ScreenTable } from '../core/navigation/routeTable';

export const mallRoutes = {} satisfies ScreenTable;
