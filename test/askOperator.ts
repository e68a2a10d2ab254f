import { fetchFrom } from '../operator/inProcess';
import type { Operator } from '../operator/operator';
import { AuthKind, authorization } from '../src/core/request/authorization';

/** Asks the stand-in server without the app: as a member, or signed by the app itself. */
export function askOperator(op: Operator, memberId?: number) {
  const member = memberId === undefined ? undefined : op.state.members.byId(memberId);
  const header = authorization(
    member ? { kind: AuthKind.member, memberId, key: op.state.members.issueToken(member) } : { kind: AuthKind.system },
    Date.now(),
  );
  return async (path: string, body?: object) => {
    const init = { method: body ? 'POST' : 'GET', headers: { authorization: header }, body: body && JSON.stringify(body) };
    return (await fetchFrom(op)(`http://localhost:8090/${path}`, init)).json();
  };
}
