import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Group } from '../mall/groups';
import type { Operator } from '../operator';
import { mallOrder, type MallOrder } from '../orders/mallOrder';
import type { Order } from '../pay/orders';
import { allBargains, friendCuts, isRunning, type Bargain } from './bargains';
import { findGroup, friendJoins } from './teams';

type Invitation = { group: Group } | { bargain: Bargain };

/** By the number of an order in a group, or of the phone of who bargains: pages show no others. */
function invitation(call: Call, state: State): Invitation {
  const bargainer = state.members.byMobile(call.text('mobile'));
  const begun = allBargains(state).find((one) => one.memberId === bargainer?.id && isRunning(state, one));
  if (begun) return { bargain: begun };
  const order = state.orders.find(call.text('id'));
  const id = order?.kind === mallOrder ? ((order as Order<MallOrder>).detail.sale?.foundId ?? 0) : call.number('id');
  const bargain = allBargains(state).find((one) => one.id === id);
  const group = findGroup(state, id);
  if (bargain) return { bargain };
  if (group) return { group };
  throw new Refusal('Name a paid order in a group, or the mobile of a member who bargains.');
}

/**
 * What happens after an invitation:
 *   curl -d '{"mobile":"13800000001"}' localhost:8090/control/friend      a friend cuts the price of the newest bargain
 *   curl -d '{"id":"ORDER NUMBER"}' localhost:8090/control/friend         a friend joins the group of the order
 *   The same with /control/runOut: the time is over.
 */
export function friendControls(op: Operator): void {
  op.onPage('POST', '/control/friend', (call, state) => {
    const invited = invitation(call, state);
    if ('group' in invited) friendJoins(state, invited.group);
    else friendCuts(state, invited.bargain);
    return ok();
  });

  op.onPage('POST', '/control/runOut', (call, state) => {
    const invited = invitation(call, state);
    ('group' in invited ? invited.group : invited.bargain).until = state.clock.now();
    return ok();
  });
}
