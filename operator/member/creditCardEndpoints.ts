import { CardRequestInfoUrl, SubmitCardRequestUrl, VerifyCodeUrl } from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';
import { appliedAt, apply } from './creditCard';

export function creditCardEndpoints(op: Operator): void {
  /** The code stays good, so that who goes back to the form may go on again. */
  op.on('POST', at.main + VerifyCodeUrl, (call, state) => {
    if (!call.text('code') || state.smsCodes.get(call.text('mobile')) !== call.text('code'))
      throw new Refusal('验证码错误，请重新输入');
    return ok();
  });

  op.onMember('POST', at.main + SubmitCardRequestUrl, (call, state) => {
    apply(state, call.member.id, call.body);
    return ok();
  });

  op.onMember('GET', at.main + CardRequestInfoUrl, (call, state) => ok({ appyDate: appliedAt(state, call.member.id) }));
}
