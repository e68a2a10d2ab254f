import type { Operator } from '../operator';
import { ok, Refusal } from './replies';
import type { Fault } from './switches';

const faultNames = ['refuse', 'expire', 'status', 'notJson', 'silent', 'offline', 'lost', 'delay'] as const;

/** The switches by hand: curl -d '{"path":"mall/list","status":500,"times":1}' localhost:8090/control/switch */
export function controlEndpoints(op: Operator): void {
  op.onPage('POST', '/control/switch', (call) => {
    const name = faultNames.find((one) => one in call.body);
    if (!call.text('path') || !name) throw new Refusal(`Name a path and one of: ${faultNames.join(', ')}`);
    const times = call.number('times', Infinity);
    op.switches.set(call.text('path'), { [name]: call.body[name] } as unknown as Fault, { times });
    return ok();
  });

  /** What the app keeps of a login, for a browser that is to open as this member. */
  op.onPage('POST', '/control/login', (call, { members }) => {
    const member = members.byMobile(call.text('mobile'));
    if (!member) throw new Refusal('Name the mobile of a member.');
    const { id: userId, ql_mid: qlMid, coins: coin } = member;
    return ok({ login: { isLogin: true, userId, qlMid, coin, token: members.issueToken(member) } });
  });

  op.onPage('POST', '/control/clear', () => {
    op.switches.clear();
    return ok();
  });

  op.onPage('POST', '/control/reset', () => {
    op.reset();
    return ok();
  });
}
