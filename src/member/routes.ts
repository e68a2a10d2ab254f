import type { ScreenTable } from '../core/navigation/routeTable';

export const memberRoutes = {} satisfies ScreenTable;
