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

/** The lowest screen that can be gone back to: the tab shell, once there is one. */
export function floorOf(routes: Routes): number {
  return Math.max(lastIndexOf(routes, shell), 0);
}

/** Takes screens off the top, but never the tab shell nor what lies under it. */
export function without(routes: Routes, count: number): Routes {
  return routes.slice(0, Math.max(routes.length - count, floorOf(routes) + 1));
}

const orderNumbers = ['orderSn', 'ordersn', 'orderNo', 'orderId'];

/** Nobody but its own member may see it. */
export const isAboutOrder = ({ params }: StackRoute): boolean => orderNumbers.some((name) => name in params);

/** Opened with a record, without which it has nothing to show. */
export const wasHandedOver = ({ params }: StackRoute): boolean =>
  Object.values(params).some((value) => typeof value === 'object' && value !== null);

const personal = ['idNumber', 'userName', 'mobile'];

/** What a link could have brought: no callbacks, and nothing about a person. */
export function withoutPerson(params: StackRoute['params']): StackRoute['params'] {
  const plain = Object.entries(params).filter(([name, value]) => typeof value !== 'function' && !personal.includes(name));
  return Object.fromEntries(plain);
}
