/*
 * Serves the invitation campaign: whether it is over, how many friends a member brought, a list of
 * winners, the gift and the cash earned by invitations. The counts come from invitedBy, while the
 * shared slice holds just the end flag and the ids of members who took the gift.
 */
import {
  FriendsHelpWithCashUrl,
  memberAwardGifts,
  memberInvited,
  memberInvitedShareIndex,
  memberInvitedShareList,
  memberInvitedShareListHeader,
} from '../../src/core/api/mainPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import { slice } from '../kernel/state';
import type { Operator } from '../operator';
import { demo } from '../people/seeds';
import { invitedBy } from './team';

/** Whether the invitation campaign is over, and who has taken its gift. */
const campaign = slice(() => ({ isOver: false, claimed: new Set<number>() }));

/**
 * The tiers do not add up: 4 friends give 15, not 5 + 15, and 0 give nothing.
 */
const reward = (invited: number) => (invited >= 5 ? 30 : invited >= 3 ? 15 : invited >= 1 ? 5 : 0);

export function campaignEndpoints(op: Operator): void {
  op.on('GET', at.main + memberInvited, (_call, state) => ok({ data: { overTime: state.get(campaign).isOver ? 1 : 0 } }));

  op.on('GET', at.main + memberInvitedShareIndex, () => ok({ data: { url: '/pictures/invite/ground.svg', title: '邀请好友' } }));

  op.onMember('GET', at.main + memberInvitedShareListHeader, ({ member }, state) =>
    ok({
      data: {
        invitedNum: invitedBy(state, member.id).length,
        endTime: state.clock.day(20),
        hadReceive: state.get(campaign).claimed.has(member.id) ? 2 : 1,
        isMember: member.isCard,
      },
    }),
  );

  op.on('GET', at.main + memberInvitedShareList, (call, state) => {
    // Built from the demo inviter's friends, whoever asks, with falling counts: 168, 166, 164 and
    // so on, down to 122 for the 24th.
    const winners = invitedBy(state, demo.inviter.id).map(({ avatar, name }, index) => ({
      url: avatar,
      trueName: name,
      invitedNum: 168 - index * 2,
    }));
    return ok({ data: { list: call.pageOfPath(winners.slice(0, 24)).list } });
  });

  op.onMember('POST', at.main + memberAwardGifts, ({ member }, state) => {
    const { claimed } = state.get(campaign);
    // Too few friends or a second try is answered with status 0 in an ordinary reply, not with a
    // Refusal.
    if (claimed.has(member.id) || invitedBy(state, member.id).length < 100)
      return ok({ msg: '暂不符合领取条件', data: { status: 0 } });
    claimed.add(member.id);
    return ok({ msg: '领取成功，礼包将在7天内寄出', data: { status: 1 } });
  });

  op.onMember('GET', at.main + FriendsHelpWithCashUrl, ({ member }, state) => {
    const today = state.clock.moment(0).getTime();
    const joined = invitedBy(state, member.id).map(({ joinedAt }) => state.clock.dayOf(joinedAt));
    const numOfToDay = invitedBy(state, member.id).filter(({ joinedAt }) => joinedAt >= today).length;
    // One count for each day on which somebody joined, since the reward is worked out by day: 3
    // friends on one day and 1 on another give 15 + 5 = 20, where 4 on a single day give 15.
    const perDay = [...new Set(joined)].map((day) => joined.filter((one) => one === day).length);
    return ok({
      data: {
        numOfToDay,
        amountOfToday: reward(numOfToDay),
        amountOfAll: perDay.reduce((sum, count) => sum + reward(count), 0),
        startTime: Math.floor(state.clock.now() / 1000),
        endTime: Math.floor(state.clock.moment(2).getTime() / 1000),
      },
    });
  });

  /** The campaign ends: curl -d '{"over":1}' localhost:8090/control/campaign */
  op.onPage('POST', '/control/campaign', (call, state) => {
    // Any number but 1 opens the campaign again; gifts already claimed stay claimed.
    state.get(campaign).isOver = call.number('over', 1) === 1;
    return ok();
  });
}
