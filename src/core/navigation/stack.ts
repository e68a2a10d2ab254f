/** How a screen comes in. */
export type Scene = 'right' | 'bottom' | 'rightNoSwipe';

export type StackRoute = {
  readonly key: string;
  readonly id: string;
  readonly params: Readonly<Record<string, unknown>>;
  readonly scene: Scene;
};

export type Routes = readonly StackRoute[];

const shell = 'mainPage';

export function lastIndexOf(routes: Routes, id: string): number {
  return routes.map((route) => route.id).lastIndexOf(id);
}

/** Takes screens off the top, but never the tab shell nor what lies under it. */
export function without(routes: Routes, count: number): Routes {
  const floor = Math.max(lastIndexOf(routes, shell), 0);
  return routes.slice(0, Math.max(routes.length - count, floor + 1));
}
