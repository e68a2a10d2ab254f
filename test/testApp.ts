import { createOperator } from '../operator/createOperator';
import type { Operator } from '../operator/operator';
import { fetchFrom } from '../operator/inProcess';
import { createScreenContext, type ScreenContext } from '../src/core/screen/screenContext';
import { createServices, type Services } from '../src/core/services';
import { memoryStore, type DeviceStore } from '../src/core/storage/deviceStore';

type Options = {
  device?: DeviceStore;
  now?: () => number;
  hasScreen?: (id: string) => boolean;
  /** With the `device` of another one, this is the same app after a restart. */
  operator?: Operator;
};

/**
 * The app's services against the stand-in server, without any view. `openScreen` puts a route on the
 * stack and gives what its model gets.
 */
export function createTestApp({
  device = memoryStore(),
  now,
  hasScreen = () => true,
  operator = createOperator(now ? { now } : undefined),
}: Options = {}) {
  const services: Services = createServices({ device, now, hasScreen, fetch: fetchFrom(operator) });
  services.stack.change([services.stack.route('mainPage')]);

  function openScreen(id = 'test'): ScreenContext {
    const route = services.stack.route(id);
    services.stack.change([...services.stack.routes, route]);
    return createScreenContext(
      services,
      services.stack.navigatorFor(() => services.stack.top.key === route.key),
    );
  }
  /** Logged in as one of the stand-in's members, without asking for it. */
  function logIn(mobile = '13800000001') {
    const member = operator.state.members.byMobile(mobile)!;
    const { id, ql_mid: qlMid, coins: coin } = member;
    services.session.finishLogin({ id, qlMid, coin, token: operator.state.members.issueToken(member) });
    return member;
  }
  return { ...services, device, logIn, operator, openScreen, routeIds: () => services.stack.routes.map((route) => route.id) };
}

export type TestApp = ReturnType<typeof createTestApp>;
