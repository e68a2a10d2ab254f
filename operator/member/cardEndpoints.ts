/*
 * Lets a member bind a plastic card and look up the elite and expert cards, with the rules left to
 * the cards module.
 */
import { BindCardUrl, MangerCardUrl, MemberBuyCardInfoUrl } from '../../src/core/api/mainPaths';
import { proveNumber } from '../account/logins';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import { memberRecord } from '../people/memberRecord';
import type { Operator } from '../operator';
import { bindCard, eliteCard, expertCard } from './cards';

export function cardEndpoints(op: Operator): void {
  op.onMember('POST', at.main + BindCardUrl, (call, state) => {
    // Has to come before the binding: if the code is refused, the throw leaves card and member
    // untouched.
    proveNumber(call, state, 'verifyCode');
    bindCard(state, call.member, call.text('number'));
    return ok({ msg: '绑定成功' });
  });

  op.onMember('POST', at.main + MangerCardUrl, ({ member }, state) => {
    const record = memberRecord(member, state);
    // `levelText` is lifted out of the nested data to the top level. The card's fields are spread
    // last, so they win over equal names in the record.
    return ok({ ...record, levelText: record.data.levelText, ...eliteCard(state, member) });
  });

  op.onMember('POST', at.main + MemberBuyCardInfoUrl, ({ member }, state) => ok(expertCard(state, member)));
}
