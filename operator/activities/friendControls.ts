import type { Call } from '../kernel/call';
import { ok, Refusal } from '../kernel/replies';
import type { State } from '../kernel/state';
import type { Group } from '../mall/groups';
import type { Operator } from '../operator';
import { mallOrder, type MallOrder } from '../orders/mallOrder';
import type { Order } from '../pay/orders';
import { allBargains, friendCuts, type Bargain } from './bargains';
import { findGroup, friendJoins } from './teams';

type Invitation = { group: Group } | { bargain: Bargain };

/** By the number of a group or a bargain, or of an order in one. */
function invitation(call: Call, state: State): Invitation {
  const order = state.orders.find(call.text('id'));
  const id = order?.kind === mallOrder ? ((order as Order<MallOrder>).detail.sale?.foundId ?? 0) : call.number('id');
  const bargain = allBargains(state).find((one) => one.id === id);
  const group = findGroup(state, id);
  if (bargain) return { bargain };
  if (group) return { group };
  throw new Refusal('Name a group, a bargain, or a paid order in one.');
}

/**
 * What happens after an invitation:
 *   curl -d '{"id":"70001"}' localhost:8090/control/friend      a friend joins the group, or cuts the price
 *   curl -d '{"id":"70001"}' localhost:8090/control/runOut      its time is over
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
