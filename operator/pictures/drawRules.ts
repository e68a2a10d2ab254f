/*
 * Draws the rules of the draws as numbered cards below a title, one card for each entry of
 * `steps`.
 */
import { palettes } from './palette';
import { circle, paint, picture, rect, words } from './shapes';

const steps: [string, string][] = [
  ['消费即得码', '每完成一笔订单，得到一个抽奖码'],
  ['天天乐', '每天 20:00 开奖，当天的抽奖码参加'],
  ['周周乐', '每周日 20:00 开奖，一周的抽奖码都参加'],
  ['查看结果', '开奖后在“我的消费抽奖码”里查看'],
  ['领取奖品', '中奖后七天内领取，过期作废'],
];

/** How the draws work, as one long picture. */
export function drawRules(): string {
  const step = ([title, text]: [string, string], index: number) => {
    // Cards are 272 high and 320 apart, so the fifth runs from 1700 to 1972. The height of 2214 is
    // fixed: a sixth would end at 2292 and be cut off, so raise the height along with the list.
    const y = 420 + index * 320;
    return (
      rect(48, y, 654, 272, '#fff', 28) +
      circle(124, y + 100, 40, '#F0744A') +
      words(124, y + 116, String(index + 1), 44, '#fff', 'text-anchor="middle"') +
      words(196, y + 116, title, 44, '#333') +
      words(84, y + 206, text, 32, '#666')
    );
  };
  return picture(
    750,
    2214,
    palettes[0],
    rect(0, 0, 750, 2214, '#DB4A1E') +
      circle(640, 140, 260, '#fff', 'opacity=".1"') +
      circle(90, 330, 160, '#fff', 'opacity=".08"') +
      words(375, 220, '参与流程', 88, '#fff', 'text-anchor="middle"') +
      words(375, 310, '消费就能抽奖，天天有惊喜', 34, paint.white, 'text-anchor="middle"') +
      steps.map(step).join(''),
  );
}
