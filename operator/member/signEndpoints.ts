import { SignInfoUrl, SignRankUrl, SignUrl } from '../../src/core/api/mainPaths';
import { SignShareImageUrl } from '../../src/core/api/mainRootPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import type { Operator } from '../operator';
import { ranking, signIn, signInRecord } from './signIns';

export function signEndpoints(op: Operator): void {
  op.onMember('POST', at.main + SignInfoUrl, ({ member }, state) => ok({ data: signInRecord(state, member) }));
  op.onMember('POST', at.main + SignUrl, ({ member }, state) => ok({ score: signIn(state, member) }));
  op.onMember('POST', at.main + SignRankUrl, ({ member }, state) => ok({ data: ranking(state, member) }));
  op.onMember('GET', at.mainRoot + SignShareImageUrl, () =>
    ok({ img: '/pictures/banner/sign.svg?text=和我一起挖矿|每天签到领Dovi币&size=558x897' }),
  );
}
