import { lotteryChances, lotteryDoing, lotteryIconUrl, lotteryListOfSelf, lotteryShare } from '../../../src/core/api/mainPaths';
import { at } from '../../kernel/addresses';
import { ok } from '../../kernel/replies';
import type { Operator } from '../../operator';
import { invitation } from '../../wallet/inviteEndpoints';
import { cells, grid } from './Grid';

const picture = (name: string) => `/pictures/lottery/${name}.svg`;

/** The prize grid: how it looks, who may draw, and the draw itself. */
export function gridEndpoints(op: Operator): void {
  op.on('GET', at.main + lotteryIconUrl, () =>
    ok({
      list: cells.map(({ name, icon }) => ({ name, image: icon })),
      bg1: picture('header'),
      bg2: picture('ground'),
      run_border: picture('frame'),
      click_bg: picture('click'),
      click_record: picture('prizes'),
      lottery_rule: picture('rules'),
      success_record: picture('winners'),
      times_over: picture('over'),
      success_bg: picture('win'),
      fail_bg: picture('miss'),
    }),
  );

  op.onMember('GET', at.main + lotteryChances, ({ member }, state) =>
    ok({ data: { changeNum: state.get(grid).chancesOf(member), tip: '机会用完了', tip2: '邀请好友注册，再送 1 次机会' } }),
  );

  op.onMember('GET', at.main + lotteryDoing, ({ member }, state) => {
    const result = state.get(grid).draw(member);
    const { name, coins, isPhysical } = cells[result - 1]!;
    return ok({
      result,
      chanceNum: state.get(grid).chancesOf(member),
      tip: coins || isPhysical ? `恭喜抽中${name}` : '差一点点',
      expireDate: coins ? '已存入您的账户' : isPhysical ? `请在 ${state.clock.day(7)} 前领取` : '再试一次，好运就来',
    });
  });

  op.onMember('GET', at.main + lotteryListOfSelf, (_call, state) => {
    const { winners } = state.get(grid);
    return ok({
      data: {
        comment: `今天已有 ${1278 + winners.length} 人抽中好礼`,
        list: winners.map(({ name, avatar, at: time, prize }) => ({
          litpic: avatar,
          nickname: name,
          created_at: state.clock.minute(time),
          result_name: prize,
        })),
        rule: [
          { title: '每天登录送 1 次机会', type: 0 },
          { title: '每邀请 1 位好友注册，再送 1 次', type: 1 },
          { title: '奖品请在 7 天内领取', type: 0 },
        ],
      },
    });
  });

  op.onMember('POST', at.main + lotteryShare, (call) => ok({ data: invitation(call, '送你一次抽奖机会，快来试试手气') }));
}
