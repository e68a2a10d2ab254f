import { makeModel } from '../util/makeModel';
import type { Navigator } from './navigator';
import type { RouteId } from './routeParams';
import {
  floorOf,
  isAboutOrder,
  lastIndexOf,
  wasHandedOver,
  withoutPerson,
  without,
  type Routes,
  type Scene,
  type StackRoute,
} from './stackRoutes';

const moment = 100;

/** The one stack of the app. The frame draws `routes`; everything else goes through the operations. */
export class Stack {
  routes: Routes = [];
  /** What lay on top before the last change. */
  former = '';
  private movedAt = 0;
  private serial = 0;

  constructor() {
    makeModel(this);
    this.routes = [this.route('splash')];
  }

  get top(): StackRoute {
    return this.routes[this.routes.length - 1]!;
  }

  change(routes: Routes): void {
    if (routes.length === 0) return;
    this.former = this.top.id;
    this.movedAt = Date.now();
    this.routes = routes;
  }

  /** Whatever runs now may be what moved it. */
  hasJustMoved(): boolean {
    return Date.now() - this.movedAt < moment;
  }

  /** The back key: closes the screen on top, whichever it is. */
  back(): void {
    this.change(without(this.routes, 1));
  }

  /** The phone took a screen off by itself, by a swipe. */
  removed(key: string): void {
    this.change(this.routes.filter((route) => route.key !== key));
  }

  /**
   * Somebody else has logged in: the screens that they come back to begin anew, as if a link had opened them.
   * What was typed there was another member's. A screen about something that was handed to it closes, and one about
   * an order leads back to the tabs with all that was opened on the way to it.
   */
  beginAnew(): void {
    const { routes } = this;
    const floor = floorOf(routes);
    const login = lastIndexOf(routes, 'login');
    const end = login > floor ? login : routes.length - 1;
    const open = routes.slice(floor + 1, end);
    const mayStay = open.some(isAboutOrder) ? [] : open.filter((route) => !wasHandedOver(route));
    const anew = mayStay.map(({ id, params, scene }) => this.route(id, withoutPerson(params), scene));
    this.routes = [...routes.slice(0, floor + 1), ...anew, ...routes.slice(Math.max(end, floor + 1))];
  }

  route(id: string, params: object = {}, scene: Scene = 'right'): StackRoute {
    return { key: `${id}-${++this.serial}`, id, params: params as StackRoute['params'], scene };
  }

  /**
   * The navigator of one screen. It moves only while that screen is in front: a second tap, a late
   * reply or a timer of a screen that was left cannot open or close another.
   */
  navigatorFor(inFront: () => boolean): Navigator {
    const move = (next: () => Routes) => {
      if (inFront()) this.change(next());
    };
    const popToRouteId = async (id: RouteId) => {
      const index = lastIndexOf(this.routes, id);
      if (index < floorOf(this.routes)) throw new Error(`no ${id} on the stack`);
      move(() => this.routes.slice(0, index + 1));
    };
    return {
      push: (id, ...[params, scene]) => move(() => [...this.routes, this.route(id, params, scene)]),
      replace: (id, ...[params, scene]) =>
        move(() => {
          const below = without(this.routes, 1);
          return [...below, this.route(id, params, scene)];
        }),
      pop: () => move(() => without(this.routes, 1)),
      popN: (count) => move(() => without(this.routes, count)),
      popToRouteId,
      backToShell: () => void popToRouteId('mainPage' as RouteId).catch(() => undefined),
      resetTo: (id, ...[params, scene]) => move(() => [this.route(id, params, scene)]),
      getCurrentRoutes: () => this.routes,
      isTop: inFront,
    };
  }
}
