/*
 * Answers the calls about won prizes, their collection and the results of the daily and weekly
 * draws. A member's prizes live in the prizes slice, which is read for the list and changed by a
 * claim. The result pages are fixed tables and pictures that depend on the clock only for a date.
 */
import {
  lotteryListOfSelfPrize,
  lotteryPrizeConsumer,
  lotteryPrizeResult,
  lotteryPrizeRules,
} from '../../../src/core/api/mainPaths';
import { lotteryReceive } from '../../../src/core/api/shopPaths';
import { at } from '../../kernel/addresses';
import { ok, Refusal } from '../../kernel/replies';
import type { Operator } from '../../operator';
import { prizes } from './prizes';

const winners = ['林*满', '陈*安', '苏*', '沈*夏', '许*诺', '何*', '杨*鸣', '朱*行', '秦*墨', '尤*满'];
/**
 * Handed out in turn by index, so with ten winners each of the five prizes appears twice.
 */
const won = ['陶瓷马克杯', '晴雨伞', '20 元优惠券', '随行保温杯', '88 Dovi币'];

/** Today's draw has ten winners; the week's has not been held yet. */
const results = (isDaily: boolean) =>
  isDaily
    ? winners.map((name, index) => ({ name, number: String(482_017 + index * 3_571), prize: won[index % won.length] }))
    : [];

export function prizeEndpoints(op: Operator): void {
  op.onMember('GET', at.main + lotteryListOfSelfPrize, (call, state) => {
    const list = call.pageOfPath(state.get(prizes).of(call.member.id)).list.map((prize) => ({
      lottery_id: prize.id,
      result_icon: prize.icon,
      result_name: prize.name,
      result_type: prize.isPhysical ? 1 : 2,
      expire_date: state.clock.dayOf(prize.expiresAt),
      receive_status: prize.isClaimed ? 1 : 0,
    }));
    return ok({ data: { list } });
  });

  op.onMember('POST', at.shop + lotteryReceive, (call, state) => {
    // All three fields must be filled before the claim is made, so a refused form leaves the prize
    // unclaimed.
    if (!call.text('receive_name') || !call.text('receive_mobile') || !call.text('receive_address'))
      throw new Refusal('请填写收货地址');
    state.get(prizes).claim(call.member.id, call.number('lottery_id'));
    return ok({ msg: '领取成功' });
  });

  op.onMember('GET', at.main + lotteryPrizeConsumer, () =>
    ok({
      data: { headImage: '/pictures/draw/banner.svg', dayImage: '/pictures/draw/day.svg', weekImage: '/pictures/draw/week.svg' },
    }),
  );
  op.onMember('GET', at.main + lotteryPrizeResult, (call, state) => {
    // Only "1" in the path means the daily draw. Any other value gets the weekly title with an
    // empty list of winners.
    const isDaily = call.segments[0] === '1';
    const held = isDaily ? `${state.clock.day(-1)} 开奖结果` : '本周日 20:00 开奖';
    return ok({ data: { bgImage: '/pictures/draw/banner.svg', resultTitle: held, list: results(isDaily) } });
  });
  op.onMember('GET', at.main + lotteryPrizeRules, () => ok({ data: { bgImage: '/pictures/draw/rules.svg' } }));
}
